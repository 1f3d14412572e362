import { act } from '@testing-library/react-native';
import { Fragment } from 'react';
import { View } from 'react-native';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { renderPropertyControl } from '@/domain/listing-settings/form/renderPropertyControl';
import { toDrafts, toLookup } from '@/domain/listing-settings/form/settingsDrafts';
import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';
import type { SandboxOptions } from './connectToSandbox';
import { renderWithApp } from './renderWithApp';

type Setting = Pick<ListingTypeProperty, 'id' | 'displayType'> & Partial<ListingTypeProperty>;

const toProperty = (setting: Setting): ListingTypeProperty => ({
  __typename: 'ListingTypeProperty',
  listingTypeId: '1',
  category: null,
  fieldName: `field_${setting.id}`,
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
});

/** Draws settings with the controls that they ask for, in a form that has just begun with them. */
export async function renderSettings(
  settings: Setting[],
  context: Parameters<typeof renderPropertyControl>[1] = {},
  options?: SandboxOptions,
) {
  const properties = settings.map(toProperty);
  const app = await renderWithApp(
    <View>
      {properties.map((property) => (
        <Fragment key={property.id}>{renderPropertyControl(property, context)}</Fragment>
      ))}
    </View>,
    options,
  );
  act(() => hostSettingsStore.getState().seedSettings('a test', toLookup(properties), toDrafts(properties)));
  return { ...app, draft: (id: string) => hostSettingsStore.getState().draftSettings[id] };
}
