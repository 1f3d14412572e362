import {
  FilterDistanceKey,
  FilterInstantBookKey,
  FilterKeyDeal,
  FilterMustAllowsKey,
  FilterMustHavesKey,
  FilterPriceKey,
} from '@/domain/search/filters/filterKeys';
import type { QuickFilterKey } from '@/domain/search/quick-filters/quickFilterDefinitions';

type FilterKeys = Partial<Record<QuickFilterKey, readonly string[]>>;

/** The guests' sheet shares "must allow" with the must-haves': it asks there for pets and children. */
export const QUICK_FILTER_SHEET_FILTER_KEYS: FilterKeys = {
  guests: [FilterMustAllowsKey],
  price: [FilterPriceKey],
  distance: [FilterDistanceKey],
  mustHaves: [FilterMustHavesKey, FilterMustAllowsKey],
};

export const QUICK_FILTER_TOGGLE_KEYS: Partial<Record<QuickFilterKey, string>> = {
  instantBook: FilterInstantBookKey,
  deals: FilterKeyDeal,
};
