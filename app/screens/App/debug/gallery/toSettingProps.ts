/*
 * Fills a partial setting up to a whole property and returns it with the props its control takes
 * beside it.
 */
import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';

type Setting = Pick<ListingTypeProperty, 'id' | 'displayType'> & Partial<ListingTypeProperty>;

/** A setting as a server would describe it, with what its control needs. */
export function toSettingProps(setting: Setting) {
  // The setting is spread last, so whatever it names wins over these defaults, even an explicit
  // undefined. Its id and displayType have no default here, hence both are required.
  const control: ListingTypeProperty = {
    __typename: 'ListingTypeProperty',
    listingTypeId: 'gallery',
    category: null,
    fieldName: setting.id,
    label: null,
    sublabel: null,
    dataType: 'String',
    options: null,
    isRequired: false,
    displayTypeRules: null,
    value: null,
    defaultValue: null,
    displayOrder: 0,
    ...setting,
  };
  return { control, selector: 'id', options: control.options, rules: control.displayTypeRules } as const;
}
