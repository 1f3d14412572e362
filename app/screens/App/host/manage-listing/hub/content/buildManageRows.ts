import type { IconName } from 'korvane';
import { ManageCategory } from '@/core/enums/manage';
import type { GetManageListingQuery } from '@/core/graphql/generated';
import type { ManageItem } from '@/domain/hosting/manage/manageListingDocuments';
import { mapManageItemIcon } from '@/domain/hosting/manage/mapManageItemIcon';
import { isManageSearch, itemSearch } from './itemSearch';

/** One of the hub's rows, ready to draw. */
export type ManageRowItem = Omit<ManageItem, 'icon'> & { icon: IconName; onClick(): void };

type Request = {
  /** Absent until it is loaded. */
  listing: GetManageListingQuery['manageListing'] | undefined;
  searchQuery: string;
  activeTab: ManageCategory;
  onPress(item: ManageItem): void;
};

/** The open tab's rows or, once enough is typed, whatever matches the search in any of them. */
export function buildManageRows({ listing, searchQuery, activeTab, onPress }: Request): ManageRowItem[] {
  if (!listing) return [];
  const { todos, manageList } = listing;

  function pick() {
    if (isManageSearch(searchQuery)) {
      const search = searchQuery.toLowerCase();
      return firstOfEach([...todos, ...manageList]).filter((item) => itemSearch(item, search));
    }
    return activeTab === ManageCategory.Todos
      ? todos
      : manageList.filter(({ category }) => category === activeTab);
  }

  return pick().map((item) => ({
    ...item,
    icon: mapManageItemIcon(item.icon),
    onClick: () => onPress(item),
  }));
}

/** Lists a setting that is also a to-do once, as the to-do. */
const firstOfEach = (items: ManageItem[]) =>
  items.filter(({ id }, index) => items.findIndex((other) => other.id === id) === index);
