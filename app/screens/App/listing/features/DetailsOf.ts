import type { AdditionalDetails } from '@/domain/listing-detail/basicListingInfo';

/** What the page tells of one kind of space. */
export type DetailsOf<Kind extends AdditionalDetails['__typename']> = Extract<
  AdditionalDetails,
  { __typename: Kind }
>;
