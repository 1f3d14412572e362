import type { ScreenProps } from '@/core/navigation/routes';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import {
  type SettingsFormParams,
  SpaceSettingsDynamicForm,
} from '@/domain/listing-settings/form/SpaceSettingsDynamicForm';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    DynamicForm: SettingsFormParams & { screen: NonNullable<SettingsFormParams['screen']> };
  }
}

/**
 * The settings form as a screen, which takes its parameters from the route. The key restarts it when a link leads from
 * one form to another, and when the listing becomes known.
 */
export function SpaceSettingDynamicFormForNavigation({ route: { params } }: ScreenProps<'DynamicForm'>) {
  const listingId = useEditedListingId(params.listingId?.toString());
  return <SpaceSettingsDynamicForm key={`${listingId}/${params.screen}`} listingId={listingId} />;
}
