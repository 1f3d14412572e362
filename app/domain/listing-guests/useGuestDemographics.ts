import {
  findField,
  lookupSetting,
  useGetDraftHostSettingByFieldName,
  useOwnHostSettings,
} from '@/core/onboarding/hostSettingsStore';
import { useDynamicInputRenderer } from '@/domain/listing-settings/form/useDynamicInputRenderer';
import { useSaveSettings } from '@/domain/listing-settings/form/useSaveSettings';
import { useSettingsForm } from '@/domain/listing-settings/form/useSettingsForm';
import { valueAsBoolean } from '@/domain/listing-settings/valueAsBoolean';

const useYes = (fieldName: string) => valueAsBoolean(useGetDraftHostSettingByFieldName(fieldName)) === true;

/** Who may come to a listing: a form of its settings, whose drafts are in `hostSettingsStore`. */
export function useGuestDemographics({ listingId }: { listingId: string | number | undefined }) {
  const hostSettings = useOwnHostSettings();
  const form = { listingId, category: 'V2GuestRules' } as const;
  const { loaded, status, retry } = useSettingsForm({
    ...form,
    listTypes: ['MultiRadioSelector', 'TagSelector'],
  });
  const { save, isSaving, hasAnswer } = useSaveSettings({
    ...form,
    failureText: 'Error saving guest rules, please try again',
    report: {
      name: 'Onboarding guest demographics',
      message: 'There was an issue saving guest demographics',
    },
  });

  const inputs = loaded?.properties ?? [];

  return {
    inputs,
    swimQuestion: inputs.find(({ fieldName }) => fieldName === 'v2_pets_can_swim'),
    petsAllowed: useYes('v2_pets'),
    petsCanSwim: useYes('v2_pets_can_swim'),
    renderDynamicInput: useDynamicInputRenderer({ listingType: loaded?.listingTypeName ?? 'other' }),
    updateSettings: hostSettings.getState().updateSettings,
    /** Whether it was saved; if not, the host has read why. */
    async save() {
      keepAbsentPetsDry(hostSettings.getState());
      return !!(await save());
    },
    hasAnswer,
    status,
    retry,
    saving: isSaving,
  };
}

/** The question whether pets may swim is hidden once none may come, and would keep its last answer. */
function keepAbsentPetsDry(settings: ReturnType<ReturnType<typeof useOwnHostSettings>['getState']>) {
  const swim = findField(settings.lookup, 'v2_pets_can_swim');
  if (swim && !valueAsBoolean(lookupSetting(settings, 'v2_pets')))
    settings.updateSettings({ [swim.id]: false });
}
