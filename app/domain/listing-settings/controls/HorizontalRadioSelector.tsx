/*
 * Offers short options side by side, for one answer or several, and writes the result to the
 * property's draft. Depending on the field, the onboarding generation and whether options have
 * icons, it draws blocked days, plain buttons or a row of icons. Buttons and icons share one press
 * handler, which holds the rules on what may be chosen. A few pool fields are tied together here:
 * one may be hidden, one clears another, and one reveals the season.
 */
import { HorizontalButtonSelector, Icon, type IconName } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { ListingType } from '@/core/enums/listing';
import { hostSettingsStore, useShouldHideBlockedDaysField } from '@/core/onboarding/hostSettingsStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { showError } from '@/core/toast/showError';
import { BlockedDays } from './BlockedDays';
import { ControlHeading } from './ControlHeading';
import type { ControlProps } from './ControlProps';
import { getChoices } from './getChoices';
import { getRules } from './getRules';
import { IconChoiceRow } from './IconChoiceRow';
import { OpenSeason } from './OpenSeason';
import { readList } from './readList';
import { usePropertyDraft } from './usePropertyDraft';

/**
 * Fields without an entry get no icon beside their heading.
 */
const FIELD_ICONS: Partial<Record<string, IconName>> = {
  v2_will_you_be_home: 'home-filled',
  v2_are_there_cameras: 'security-camera',
};

type Props = ControlProps & {
  isMulti?: boolean;
  listingType?: ListingType;
  /**
   * Needed only by the season control that a pool open 'Seasonally' shows.
   */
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
  // The hooks stand before the early returns, so that they run in the same order on each render
  // even when the field is hidden.
  const { value, setDraft } = usePropertyDraft({ control, selector }, listingType);
  const isSecondGeneration = useOnboardingV2();
  const hidesBlockedDays = useShouldHideBlockedDaysField();

  // The hours are set with the days: this field only carries them.
  if (fieldName === 'v2_pool_open_hours') return null;
  if (fieldName === 'v2_pool_blocked_days' && hidesBlockedDays) return null;

  const choices = getChoices(options);
  // The shape of this value carries the mode onwards: a list means several answers, a string means
  // one. The press handler and the icon row both test for the list rather than for isMulti.
  const chosen = isMulti ? readList(value) : String(value ?? '');
  const fieldIcon = FIELD_ICONS[fieldName];

  // A single choice replaces the draft. For several, a press adds or removes the option, but the
  // last one stays: with Mon and Tue chosen, pressing Mon leaves Tue, and pressing Tue then shows
  // the error and changes nothing. BlockedDays is given setDraft directly, so this minimum does
  // not apply there.
  function choose(option: string) {
    if (!Array.isArray(chosen)) {
      // Booking on every day contradicts blocked days, so those are emptied along with this
      // choice.
      if (fieldName === 'v2_booking_days' && option === 'Everyday') openEveryDay();
      setDraft(option);
    } else if (!chosen.includes(option)) setDraft([...chosen, option]);
    else if (chosen.length > 1) setDraft(chosen.filter((each) => each !== option));
    else showError('At least one option is required');
  }

  return (
    <View>
      <View style={styles.header}>
        <ControlHeading control={control} />
        {fieldIcon && <Icon name={fieldIcon} color="blackAlpha-full" />}
      </View>
      {fieldName === 'v2_pool_blocked_days' ? (
        <BlockedDays choices={choices} value={value} onChange={setDraft} />
      ) : isSecondGeneration || !choices.some((choice) => choice.icon) ? (
        <HorizontalButtonSelector
          options={choices.map((choice) => ({ value: choice.value, label: choice.label || choice.value }))}
          selectedValue={chosen}
          onValueChange={choose}
          accessibilityLabel={label ?? undefined}
          testID={String(control[selector])}
        />
      ) : (
        <IconChoiceRow
          choices={choices}
          chosen={chosen}
          onChoose={choose}
          isRound={getRules(rules, 'HorizontalRadioSelectorRules')?.rounded ?? false}
          label={label ?? undefined}
        />
      )}
      {fieldName === 'v2_pool_open' && chosen === 'Seasonally' && <OpenSeason listingId={listingId} />}
    </View>
  );
}

/**
 * Changes a different field from the one on screen, so it goes to the store directly instead of
 * through this property's draft.
 */
function openEveryDay() {
  const { lookup, updateSettings } = hostSettingsStore.getState();
  const blockedDays = Object.values(lookup).find((field) => field.fieldName === 'v2_pool_blocked_days');
  // Settings are updated by id, which is why the field is first looked up by name. A listing
  // without that field is left alone.
  if (blockedDays) updateSettings({ [blockedDays.id]: [] });
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between' },
});
