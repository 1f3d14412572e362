import type { ListingTypeProperty, PropertyRules } from '@/domain/listing-settings/ListingTypeProperty';

type Rules = NonNullable<ListingTypeProperty['displayTypeRules']>;

/** The rules that a control knows how to read; none when the property came without them, or with another's. */
export const getRules = <Type extends Rules['__typename']>(
  rules: ListingTypeProperty['displayTypeRules'] | undefined,
  type: Type,
) => (rules?.__typename === type ? (rules as PropertyRules<Type>) : undefined);
