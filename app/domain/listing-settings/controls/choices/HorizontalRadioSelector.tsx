import { HorizontalButtonSelector, type IconName } from 'korvane';
import { View } from 'react-native';
import { ControlHeading } from '@/components/form/ControlHeading';
import type { ListingType } from '@/core/enums/listing';
import {
  findField,
  hostSettingsStore,
  useShouldHideBlockedDaysField,
} from '@/core/onboarding/hostSettingsStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { showError } from '@/core/toast/showError';
import type { ControlProps } from '@/domain/listing-settings/controls/ControlProps';
import { BlockedDays } from '@/domain/listing-settings/controls/days/BlockedDays';
import { OpenSeason } from '@/domain/listing-settings/controls/days/OpenSeason';
import { getChoices } from '@/domain/listing-settings/controls/getChoices';
import { getRules } from '@/domain/listing-settings/controls/getRules';
import { readList } from '@/domain/listing-settings/controls/readList';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import { ChoiceTiles } from './ChoiceTiles';

const FIELD_ICONS: Partial<Record<string, IconName>> = {
  v2_will_you_be_home: 'home-filled',
  v2_are_there_cameras: 'security-camera',
};

type Props = ControlProps & {
  isMulti?: boolean;
  listingType?: ListingType;
  listingId?: string | number | null;
};

/** One of a few short options, or several of them, side by side. */
export function HorizontalRadioSelector({
  control,
  selector,
  options,
  rules,
  isMulti = false,
  listingType,
  listingId,
}: Props) {
  const { fieldName, label } = control;
  const { value, setDraft } = usePropertyDraft({ control, selector }, listingType);
  const isSecondGeneration = useOnboardingV2();
  const hidesBlockedDays = useShouldHideBlockedDaysField();

  // The hours are set with the days: this field only carries them.
  if (fieldName === 'v2_pool_open_hours') return null;
  if (fieldName === 'v2_pool_blocked_days' && hidesBlockedDays) return null;

  const choices = getChoices(options);
  const chosen = isMulti ? readList(value) : String(value ?? '');

  function choose(option: string) {
    if (!Array.isArray(chosen)) {
      if (fieldName === 'v2_booking_days' && option === 'Everyday') openEveryDay();
      setDraft(option);
    } else if (!chosen.includes(option)) setDraft([...chosen, option]);
    else if (chosen.length > 1) setDraft(chosen.filter((each) => each !== option));
    else showError('At least one option is required');
  }

  return (
    <View>
      <ControlHeading control={control} iconName={FIELD_ICONS[fieldName]} />
      {fieldName === 'v2_pool_blocked_days' ? (
        <BlockedDays choices={choices} value={value} onChange={setDraft} />
      ) : isSecondGeneration || !choices.some((choice) => choice.icon) ? (
        <HorizontalButtonSelector
          options={choices}
          selectedValue={chosen}
          onValueChange={choose}
          accessibilityLabel={label ?? undefined}
          testID={String(control[selector])}
        />
      ) : (
        <ChoiceTiles
          label={label}
          choices={choices}
          chosen={chosen}
          onChoose={choose}
          isRound={getRules(rules, 'HorizontalRadioSelectorRules')?.rounded}
        />
      )}
      {fieldName === 'v2_pool_open' && chosen === 'Seasonally' && <OpenSeason listingId={listingId} />}
    </View>
  );
}

function openEveryDay() {
  const { lookup, updateSettings } = hostSettingsStore.getState();
  const blockedDays = findField(lookup, 'v2_pool_blocked_days');
  if (blockedDays) updateSettings({ [blockedDays.id]: [] });
}
