/*
 * Controls are drawn from the given settings first, and only then is the store filled with lookups
 * and drafts from those same properties. A test can press a control and read through `draft` what
 * the store holds for it.
 */
import { act } from '@testing-library/react-native';
import { Fragment } from 'react';
import { View } from 'react-native';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { renderPropertyControl } from '@/domain/listing-settings/form/renderPropertyControl';
import { toDrafts, toLookup } from '@/domain/listing-settings/form/settingsDrafts';
import { toSettingProps } from '@/screens/App/debug/gallery/toSettingProps';
import type { SandboxOptions } from './connectToSandbox';
import { renderWithApp } from './renderWithApp';

/** Draws settings with the controls that they ask for, in a form that has just begun with them. */
export async function renderSettings(
  settings: Parameters<typeof toSettingProps>[0][],
  context: Parameters<typeof renderPropertyControl>[1] = {},
  options?: SandboxOptions,
) {
  const properties = settings.map((setting) => toSettingProps(setting).control);
  const app = await renderWithApp(
    <View>
      {properties.map((property) => (
        <Fragment key={property.id}>{renderPropertyControl(property, context)}</Fragment>
      ))}
    </View>,
    options,
  );
  // Inside `act`, so that whatever the seeding redraws is drawn before the caller goes on.
  act(() => hostSettingsStore.getState().seedSettings('a test', toLookup(properties), toDrafts(properties)));
  // Reads the store at each call, so a draft asked for after a press is the present one.
  return { ...app, draft: (id: string) => hostSettingsStore.getState().draftSettings[id] };
}
