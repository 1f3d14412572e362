import type { StackScreenProps } from '@react-navigation/stack';
import type { RootStackParamList } from '@/core/navigation/routes';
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
 * one form to another.
 */
export function SpaceSettingDynamicFormForNavigation({
  route: { params },
}: StackScreenProps<RootStackParamList, 'DynamicForm'>) {
  return <SpaceSettingsDynamicForm key={`${params.listingId}/${params.screen}`} />;
}
