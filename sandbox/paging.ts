type Pages = { page: number; pageSize: number };

/** Returns one page of a list, in the format of most paginated queries. Pages count from 1. */
export const paged = <Item>(all: Item[], { page, pageSize }: Pages) => ({
  page,
  records: all.length,
  items: all.slice((page - 1) * pageSize, page * pageSize),
});
