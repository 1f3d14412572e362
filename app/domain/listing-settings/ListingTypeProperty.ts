import type { HostSettingsListingPropertiesQuery } from '@/core/graphql/generated';

type Response = Extract<
  HostSettingsListingPropertiesQuery['listingProperties'],
  { __typename: 'GetListingTypePropertiesResponse' }
>;

/** A setting of a listing, as the server describes it: its control, its choices, its limits and its value. */
export type ListingTypeProperty = Response['properties'][number];

type AnyOptions = NonNullable<ListingTypeProperty['options']>[number];
type AnyRules = NonNullable<ListingTypeProperty['displayTypeRules']>;

/** One record of a property's options, by its type: `PropertyOptions<'StringOptions'>`. */
export type PropertyOptions<Type extends AnyOptions['__typename']> = Extract<
  AnyOptions,
  { __typename: Type }
>;
export type PropertyRules<Type extends AnyRules['__typename']> = Extract<AnyRules, { __typename: Type }>;

/** What every control of a listing's settings is given. */
export type PropertyControlProps = {
  control: ListingTypeProperty;
  /** The field of `control` under which its draft is kept. */
  selector: 'id';
};
