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

/** Takes everything from its route. A link may lead from one form to another, which then begins anew. */
export function SpaceSettingDynamicFormForNavigation({
  route: { params },
}: StackScreenProps<RootStackParamList, 'DynamicForm'>) {
  return <SpaceSettingsDynamicForm key={`${params.listingId}/${params.screen}`} />;
}
