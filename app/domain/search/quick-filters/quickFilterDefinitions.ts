import type { ColorToken, IconName } from 'korvane';

export type QuickFilterKey =
  'guests' | 'price' | 'distance' | 'mustHaves' | 'vibes' | 'instantBook' | 'petFriendly' | 'deals';

export type QuickFilterDefinition = {
  key: QuickFilterKey;
  icon: IconName;
  unselectedLabel: string;
  sheetTitle?: string;
  /** Otherwise the pill is a toggle. */
  opensSheet: boolean;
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
