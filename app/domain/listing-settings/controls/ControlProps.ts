import type {
  ListingTypeProperty,
  PropertyControlProps,
} from '@/domain/listing-settings/ListingTypeProperty';

/** A property's controls are handed its options and rules as the server sent them. Any may be missing. */
export type ControlProps = PropertyControlProps & {
  options?: ListingTypeProperty['options'];
  rules?: ListingTypeProperty['displayTypeRules'];
};
