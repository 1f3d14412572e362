import type { GetListingBookabilityScoreQuery } from '@/core/graphql/generated';

export type ListingBookabilityScore = NonNullable<GetListingBookabilityScoreQuery['listingBookabilityScore']>;
export type BookabilityCategoryScore = ListingBookabilityScore['categories'][number];
export type BookabilityTodo = BookabilityCategoryScore['todos'][number];
export type BookabilityCta = NonNullable<BookabilityTodo['cta']>;
