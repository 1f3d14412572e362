/*
 * Puts the settings form on the `DynamicForm` route and renders it without props.
 */
import {
  type SettingsFormParams,
  SpaceSettingsDynamicForm,
} from '@/domain/listing-settings/form/SpaceSettingsDynamicForm';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    /**
     * `screen` may not be null or undefined here, whatever the form's own parameters allow.
     */
    DynamicForm: SettingsFormParams & { screen: NonNullable<SettingsFormParams['screen']> };
  }
}

/** Takes everything from its route. */
export function SpaceSettingDynamicFormForNavigation() {
  return <SpaceSettingsDynamicForm />;
}
