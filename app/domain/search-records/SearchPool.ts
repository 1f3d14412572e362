import type { SearchResultFragment } from '@/core/graphql/generated';

/** A listing as a search returns it. Other lists of listings leave out the badges. */
export type SearchPool = Omit<SearchResultFragment, 'badges'> & Partial<Pick<SearchResultFragment, 'badges'>>;
