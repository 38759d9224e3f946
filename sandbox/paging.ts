type Pages = { page: number; pageSize: number };

/** One page of a list, counted from 1, as most lists of the wire answer it. */
export const paged = <Item>(all: Item[], { page, pageSize }: Pages) => ({
  page,
  records: all.length,
  items: all.slice((page - 1) * pageSize, page * pageSize),
});
