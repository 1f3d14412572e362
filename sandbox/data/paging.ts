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
