import type { ListingTypeProperty, PropertyOptions } from '@/domain/listing-settings/ListingTypeProperty';

type Option = NonNullable<ListingTypeProperty['options']>[number];

/** The options that a control knows how to draw; none when the property came without them, or with another's. */
export const getOptions = <Type extends Option['__typename']>(
  options: ListingTypeProperty['options'] | undefined,
  type: Type,
) => (options ?? []).filter((option): option is PropertyOptions<Type> => option.__typename === type);
