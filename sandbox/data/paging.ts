import { refuse } from '../context';

export interface PageArgs {
  first: number;
  page?: number | null;
}

/** A slice of a list, with what both of the API's kinds of paging say about it. Items count from 1. */
export function sliceOf<T>(items: T[], offset: number, size: number) {
  const data = items.slice(offset, offset + size);
  return {
    data,
    hasMore: offset + data.length < items.length,
    position: {
      count: data.length,
      total: items.length,
      firstItem: data.length ? offset + 1 : null,
      lastItem: data.length ? offset + data.length : null,
    },
  };
}

export function pageOf<T>(items: T[], { first: perPage, page }: PageArgs) {
  const currentPage = page ?? 1;
  if (perPage < 1 || currentPage < 1) refuse('The page and its size must be at least 1.');
  const { data, position, hasMore } = sliceOf(items, (currentPage - 1) * perPage, perPage);
  const lastPage = Math.max(1, Math.ceil(items.length / perPage));
  return { data, paginatorInfo: { ...position, currentPage, perPage, lastPage, hasMorePages: hasMore } };
}
