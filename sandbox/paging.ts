import { ApiError } from './errors';

type Pages = { page: number; pageSize: number };

/** Returns one page of a list, in the format of most paginated queries. Pages count from 1. */
export function paged<Item>(all: Item[], { page, pageSize }: Pages, maxPageSize = Infinity) {
  if (pageSize > maxPageSize) throw new ApiError(`Uma página tem no máximo ${maxPageSize} itens.`);
  return { page, records: all.length, items: all.slice((page - 1) * pageSize, page * pageSize) };
}
