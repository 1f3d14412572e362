import type { ColorToken, IconName } from 'korvane';
import {
  FilterDistanceKey,
  FilterInstantBookKey,
  FilterKeyDeal,
  FilterMustAllowsKey,
  FilterMustHavesKey,
  FilterPriceKey,
} from '@/domain/search/filters/filterKeys';

/** Each edits one part of the search in a sheet. */
export type QuickFilterSheetKey = 'guests' | 'price' | 'distance' | 'mustHaves' | 'vibes';

/**
 * The server's filters among what a sheet edits. The guests' sheet shares "must allow" with the must-haves':
 * it asks there for pets and children.
 */
export const QUICK_FILTER_SHEET_FILTER_KEYS: Record<QuickFilterSheetKey, readonly string[]> = {
  guests: [FilterMustAllowsKey],
  price: [FilterPriceKey],
  distance: [FilterDistanceKey],
  mustHaves: [FilterMustHavesKey, FilterMustAllowsKey],
  vibes: [],
};

/** The server's filter that a toggle switches. */
export const QUICK_FILTER_TOGGLE_KEYS = { instantBook: FilterInstantBookKey, deals: FilterKeyDeal } as const;

/** "Pet friendly" switches no filter of its own, but a choice of "must allow". */
export type QuickFilterToggleKey = keyof typeof QUICK_FILTER_TOGGLE_KEYS | 'petFriendly';

export type QuickFilterKey = QuickFilterSheetKey | QuickFilterToggleKey;

type Behaviour =
  | { key: QuickFilterSheetKey; opensSheet: true; sheetTitle: string }
  | { key: QuickFilterToggleKey; opensSheet: false; sheetTitle?: never };

export type QuickFilterDefinition = Behaviour & {
  icon: IconName;
  unselectedLabel: string;
  /** Of the border and the icon while the pill is active. */
  accentColor?: ColorToken;
};

/** In the order of the pill row. */
export const QUICK_FILTER_DEFINITIONS: readonly QuickFilterDefinition[] = [
  {
    key: 'guests',
    icon: 'users',
    unselectedLabel: 'Guests',
    sheetTitle: 'How many guests are coming?',
    opensSheet: true,
  },
  {
    key: 'price',
    icon: 'piggy-bank',
    unselectedLabel: 'Price',
    sheetTitle: 'Price per hour',
    opensSheet: true,
  },
  {
    key: 'distance',
    icon: 'map-pin-area',
    unselectedLabel: 'Distance',
    sheetTitle: 'Distance',
    opensSheet: true,
  },
  {
    key: 'mustHaves',
    icon: 'hot-tub',
    unselectedLabel: 'Must haves',
    sheetTitle: 'Must haves',
    opensSheet: true,
  },
  { key: 'vibes', icon: 'confetti', unselectedLabel: 'Vibes', sheetTitle: 'Vibes', opensSheet: true },
  { key: 'instantBook', icon: 'timer', unselectedLabel: 'Instant book', opensSheet: false },
  {
    key: 'petFriendly',
    icon: 'pets-outlined',
    unselectedLabel: 'Pet friendly',
    opensSheet: false,
    accentColor: 'background-success',
  },
  {
    key: 'deals',
    icon: 'tag',
    unselectedLabel: 'Deals',
    opensSheet: false,
    accentColor: 'background-success',
  },
];
