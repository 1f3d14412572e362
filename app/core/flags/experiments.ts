/**
 * Fixes the names of experiments and their groups as literal texts.
 */
export const Experiments = {
  BOOKING_TIMESLOTS: 'booking_timeslots',
  SEARCH_V2: 'search_v2',
} as const;

export const ExperimentGroups = {
  SearchFiltersOn: 'search_v2_group',
  SearchV2CollectionsOn: 'search_v2_collections_group',
} as const;
