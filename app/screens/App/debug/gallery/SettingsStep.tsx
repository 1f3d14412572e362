import type { StackScreenProps } from '@react-navigation/stack';
import { useSubmit } from '@/components/form/useSubmit';
import type { RootStackParamList } from '@/core/navigation/routes';
import { type FormKey, getStepCategory } from '@/domain/listing-settings/form/formKeys';
import { SpaceSettingsDynamicForm } from '@/domain/listing-settings/form/SpaceSettingsDynamicForm';
import { useSaveSettings } from '@/domain/listing-settings/form/useSaveSettings';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    GallerySettingsStep: { screen: FormKey; listingId: string };
  }
}

/** A form as a step of the onboarding mounts it, but for the way on: whoever continues is back in the gallery. */
export function SettingsStep({
  route,
  navigation,
}: StackScreenProps<RootStackParamList, 'GallerySettingsStep'>) {
  const { screen, listingId } = route.params;
  const category = getStepCategory(screen);
  const { save, hasAnswer } = useSaveSettings({ listingId, category });
  const [saveAndLeave, isSaving] = useSubmit(async () => {
    if (await save()) navigation.goBack();
  });

  return (
    <SpaceSettingsDynamicForm
      isOnboarding
      screen={screen}
      listingId={listingId}
      progressStep={7}
      footerProps={{ handleContinue: saveAndLeave, saving: isSaving }}
      screenProps={{
        onLeftPress: hasAnswer ? saveAndLeave : navigation.goBack,
        onRightPress: hasAnswer ? saveAndLeave : navigation.goBack,
      }}
    />
  );
}
