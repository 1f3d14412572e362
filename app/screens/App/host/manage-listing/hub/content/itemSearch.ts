import type { ManageItem } from '@/domain/hosting/manage/manageListingDocuments';

/** A search, and each of its words, counts from this length on. */
export const HOST_MANAGE_MINIMUM_SEARCH_LENGTH = 3;

const isLongEnough = (text: string) => text.length >= HOST_MANAGE_MINIMUM_SEARCH_LENGTH;

/** Whether the hub lists what was found, rather than the open tab. */
export const isManageSearch = isLongEnough;

/** One word of the search is enough, and it may stand inside a longer one. `search` is in lower case. */
export function itemSearch(item: ManageItem, search: string): boolean {
  if (!isLongEnough(search)) return false;
  const terms = item.searchTerms?.split(' ') ?? [];
  const text = [item.title, item.description ?? '', ...terms].join('_').toLowerCase();
  const words = search.split(' ').map((word) => word.trim());
  return words.some((word) => isLongEnough(word) && text.includes(word));
}
