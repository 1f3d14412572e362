/*
 * Renders a setting with a few short options and picks the control to suit: a weekday picker for
 * the blocked days, icon tiles, or plain buttons. The draft is read into chosen, a string or a
 * list, and choose turns a press into the next draft by that shape. Two fields reach further:
 * "Everyday" also clears the blocked days in hostSettingsStore, and the pool's opening choice
 * brings a season card along.
 */
import { HorizontalButtonSelector, HorizontalScroll, type IconName, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { StatInfoBanner } from '@/components/banners/StatInfoBanner';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import { mouseDragProps } from '@/components/list/mouseDragProps';
import { moderateScale } from '@/components/theme/scaling';
import type { ListingType } from '@/core/enums/listing';
import { findField, hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { showError } from '@/core/toast/showError';
import type { ControlProps } from '@/domain/listing-settings/controls/ControlProps';
import { type Choice, getChoices } from '@/domain/listing-settings/controls/getChoices';
import { getRules } from '@/domain/listing-settings/controls/getRules';
import { readList } from '@/domain/listing-settings/controls/readList';
import { useIsAsked } from '@/domain/listing-settings/controls/useIsAsked';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import { useStoredAnswer } from '@/domain/listing-settings/controls/useStoredAnswer';
import { ChoiceTile } from './ChoiceTile';
import { SeasonInfoCard } from './SeasonInfoCard';
import { WeekdayPicker } from './WeekdayPicker';

/**
 * Looked up by fieldName; a field that is not listed gets no icon in its heading.
 */
const FIELD_ICONS: Partial<Record<string, IconName>> = {
  v2_will_you_be_home: 'home-filled',
  v2_are_there_cameras: 'security-camera',
};

type Props = ControlProps & {
  /**
   * Makes the answer a list that can't be emptied by pressing; the blocked days follow their own
   * rules instead.
   */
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
  const isAsked = useIsAsked(control, listingType);
  const stored = useStoredAnswer(control);

  // This has to stay below the hooks, since React needs the same hooks in the same order on every
  // render, asked or not.
  if (!isAsked) return null;

  const choices = getChoices(options);
  // A missing single answer becomes '', so no option with a non-empty value appears chosen.
  const chosen = isMulti ? readList(value) : String(value ?? '');

  function choose(option: string) {
    // Checking the array itself rather than isMulti lets TypeScript narrow chosen to a string or a
    // list in the branches.
    if (!Array.isArray(chosen)) {
      // Days blocked earlier would contradict being open every day, so they are dropped along with
      // this choice.
      if (fieldName === 'v2_booking_days' && option === 'Everyday') openEveryDay();
      setDraft(option);
    } else if (!chosen.includes(option)) setDraft([...chosen, option]);
    else if (chosen.length > 1) setDraft(chosen.filter((each) => each !== option));
    else showError('At least one option is required');
  }

  // The blocked days come first whatever the generation. Otherwise a single choice with an icon is
  // enough for tiles, but only in the first generation. The season card stays mounted under "All
  // year" and is merely told so, which lets its state survive a switch away and back.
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
      {fieldName === 'v2_pool_open' && (
        <SeasonInfoCard
          isSeasonal={chosen === 'Seasonally'}
          wasSeasonal={stored === 'Seasonally'}
          listingId={listingId}
          listingType={listingType}
        />
      )}
    </View>
  );
}

/**
 * Writes an empty list as the draft of the blocked days, under the field's id and not its name. It
 * reads the store directly because it runs from a press, where hooks can't be used. Settings
 * without that field are left alone.
 */
function openEveryDay() {
  const { lookup, updateSettings } = hostSettingsStore.getState();
  const blockedDays = findField(lookup, 'v2_pool_blocked_days');
  if (blockedDays) updateSettings({ [blockedDays.id]: [] });
}

type ChoiceTilesProps = {
  /** The question that the choices answer. */
  label?: string | null;
  choices: readonly Choice[];
  /** A list makes it a multiple choice. */
  chosen: string | string[];
  onChoose(value: string): void;
  isRound?: boolean | null;
};

/** Choices told apart by their icons, in a row that scrolls when it is full. */
function ChoiceTiles({ label, choices, chosen, onChoose, isRound }: ChoiceTilesProps) {
  // The two cases need different comparisons: includes on a string would also match a part of it,
  // as 'Some days' contains 'days'.
  const isMulti = Array.isArray(chosen);

  return (
    <HorizontalScroll {...mouseDragProps} bounces={false}>
      <View role={isMulti ? 'group' : 'radiogroup'} aria-label={label ?? undefined} style={styles.row}>
        {choices.map((choice) => (
          <ChoiceTile
            key={choice.value}
            role={isMulti ? 'checkbox' : 'radio'}
            choice={choice}
            isChosen={isMulti ? chosen.includes(choice.value) : chosen === choice.value}
            isRound={isRound}
            onPress={() => onChoose(choice.value)}
            style={styles.choice}
          />
        ))}
      </View>
    </HorizontalScroll>
  );
}

const BUSY_DAYS = ['FRIDAY', 'SATURDAY', 'SUNDAY'];
/**
 * Six of seven, so one day of the week is left to book.
 */
const MOST_BLOCKED = 6;

type BlockedDaysProps = { choices: Choice[]; value: unknown; onChange(days: string[]): void };

/** The days of the week on which nobody can book. */
function BlockedDays({ choices, value, onChange }: BlockedDaysProps) {
  // Stored days and option values may differ in case: 'tuesday' from the server and 'Tuesday' from
  // a press both become 'TUESDAY'. Without this a press would add the day a second time instead of
  // removing it.
  const blockedDays = readList(value).map((day) => day.toUpperCase());

  function toggle(option: string) {
    const day = option.toUpperCase();
    // The list is replaced, not changed in place, and is written back in capitals even if it was
    // stored otherwise.
    if (blockedDays.includes(day)) onChange(blockedDays.filter((each) => each !== day));
    else if (blockedDays.length < MOST_BLOCKED) onChange([...blockedDays, day]);
    else showError('At least one day must remain available');
  }

  return (
    <View>
      <WeekdayPicker options={choices} blockedDays={blockedDays} onToggleDay={toggle} />
      <StatInfoBanner
        variant={BUSY_DAYS.some((day) => blockedDays.includes(day)) ? 'warning' : 'info'}
        text="70% of bookings on Lagunex happen on the weekends."
      />
    </View>
  );
}

/**
 * The cap on the width makes a long label wrap inside its tile instead of stretching the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[3] },
  choice: { maxWidth: moderateScale(112) },
});
