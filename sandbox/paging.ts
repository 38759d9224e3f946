type Pages = { page: number; pageSize: number };

/** One page of a list, counted from 1, in the format of most paginated queries. */
export const paged = <Item>(all: Item[], { page, pageSize }: Pages) => ({
  page,
  records: all.length,
  items: all.slice((page - 1) * pageSize, page * pageSize),
});
