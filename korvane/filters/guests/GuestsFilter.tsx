/*
 * Draws a controlled party-size filter with two panels, one for four separate counts and one for a
 * single total with its permissions. A panel reports only the fields it changed; the filter lays
 * them over the current record and passes a whole new one to the owner. Counts and total are
 * brought into step on a change of mode, or when a number from the panel just left arrives late.
 * The owner must hand the reported record back as the value, because the shown mode is read from
 * there.
 */
import { useEffect, useRef } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CheckboxWithIcon } from '../../controls/choices/CheckboxWithIcon';
import { SliderToggle } from '../../controls/choices/SliderToggle';
import { NumberInputRow } from '../../controls/fields/NumberInputRow';
import { Slider } from '../../controls/slider/Slider';
import { guestsFilter } from '../../copy/filters/guestsFilter';
import { interpolate } from '../../copy/interpolate';
import { presets } from '../../presets';
import { ModePanels, type PanelProps } from '../ModePanels';
import {
  GUEST_TYPES,
  type GuestsFilterValue,
  MAX_GUESTS,
  MIN_GUESTS,
  maxForGuestType,
  minForGuestType,
  syncLessToMore,
  syncMoreToLess,
} from './guestsFilterValue';

type Mode = GuestsFilterValue['mode'];

const MODES = [
  { value: 'less', label: guestsFilter.toggle.less },
  { value: 'more', label: guestsFilter.toggle.more },
] as const;

/**
 * Keyed by the mode being entered, not the one being left. Both functions return a record with the
 * new mode already set.
 */
const SYNC_TO = { less: syncMoreToLess, more: syncLessToMore };

/** What a large party can ask a space to allow. */
type Offers = { offersPets?: boolean; offersChildren?: boolean };

/**
 * Leaving out an offer shows its checkbox, as the total panel defaults both to true.
 */
export type GuestsFilterProps = Offers & {
  value: GuestsFilterValue;
  /** Always given a whole new record. */
  onChange(value: GuestsFilterValue): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * The two offers are gathered by the rest parameter and go to the total panel alone. An offer that
 * was not passed is absent there, so the panel's own default applies.
 */
export function GuestsFilter({ value, onChange, style, testID, ...offers }: GuestsFilterProps) {
  // The mode seen by the last run of the effect. A ref, because updating it must not cause another
  // render.
  const shownMode = useRef(value.mode);

  // A press may leave a number box focused and its text unreported. It is let go of only after
  // the new mode has arrived, or its report and the toggle's would overwrite each other.
  useEffect(() => {
    // On the first run both sides are equal, so mounting the filter leaves the keyboard of some
    // other field alone.
    if (shownMode.current !== value.mode) Keyboard.dismiss();
    shownMode.current = value.mode;
  }, [value.mode]);

  function changeMode(mode: Mode) {
    // Syncing to the mode already shown would do harm, because the hidden side may be stale:
    // counts of 4, 3, 2, 1 beside an old total of 1 would shrink to a single adult.
    if (mode !== value.mode) onChange(SYNC_TO[mode](value));
  }

  // The panel names itself so that a late report can be told from a current one. If 12 adults
  // arrive from "less" when the mode is already "more" and there are 2 children, the record gets
  // 12 adults and is then synced to a total of 14.
  function report(panel: Mode, change: Partial<GuestsFilterValue>) {
    const next = { ...value, ...change };
    // A number that arrives after its panel has gone is carried over to the one that shows.
    onChange(panel === value.mode ? next : SYNC_TO[value.mode](next));
  }

  return (
    <View testID={testID} style={[styles.filter, style]}>
      <SliderToggle
        options={MODES}
        selectedValue={value.mode}
        onValueChange={changeMode}
        accessibilityLabel="Party size"
        testID={testID && `${testID}-toggle`}
      />
      <ModePanels
        mode={value.mode}
        panels={{
          less: (
            <GuestCountsPanel value={value} onChange={(change) => report('less', change)} testID={testID} />
          ),
          more: (
            <GuestTotalPanel
              {...offers}
              value={value}
              onChange={(change) => report('more', change)}
              testID={testID}
            />
          ),
        }}
      />
    </View>
  );
}

/**
 * Each row's maximum depends on the other three: with 2 adults and 1 child, adults may reach 998
 * and children 997, so the sum cannot pass 999. An emptied box falls back to the present count,
 * and adults cannot go below 1.
 */
function GuestCountsPanel({ value, onChange, testID }: PanelProps<GuestsFilterValue>) {
  return (
    <View style={styles.counts}>
      {GUEST_TYPES.map((type) => (
        <NumberInputRow
          key={type}
          {...guestsFilter.guestTypes[type]}
          showPlusMinus
          value={value[type]}
          emptyValue={value[type]}
          min={minForGuestType(type)}
          max={maxForGuestType(value, type)}
          onChange={(count) => onChange({ [type]: count })}
          testID={testID && `${testID}-${type}`}
        />
      ))}
    </View>
  );
}

// Larger parties are typed: a longer track would put several guests on every point.
const SLIDER_END = 200;

/**
 * The number box and the slider edit the same total, but the slider ends at 200. A total of 500 is
 * drawn at the end of the track and stays 500 in the record until one of the two reports a change.
 * Hiding a checkbox does not clear its flag, so a permission that was already set stays in the
 * record.
 */
function GuestTotalPanel({
  value,
  onChange,
  testID,
  offersPets = true,
  offersChildren = true,
}: PanelProps<GuestsFilterValue> & Offers) {
  const copy = guestsFilter.more;
  const changeTotal = (totalGuests: number) => onChange({ totalGuests });

  return (
    <View style={styles.total}>
      <NumberInputRow
        title={copy.guests.title}
        subtitle={interpolate(copy.guests.subtitle, { max: MAX_GUESTS })}
        value={value.totalGuests}
        emptyValue={value.totalGuests}
        min={MIN_GUESTS}
        max={MAX_GUESTS}
        onChange={changeTotal}
        testID={testID && `${testID}-total-guests`}
      />
      <Slider
        minimumValue={MIN_GUESTS}
        maximumValue={SLIDER_END}
        step={1}
        value={Math.min(value.totalGuests, SLIDER_END)}
        onValueChange={changeTotal}
        accessibilityLabel={copy.guests.title}
        style={styles.slider}
        testID={testID && `${testID}-slider`}
      />
      <View style={styles.checkboxes}>
        {offersPets && (
          <CheckboxWithIcon
            label={copy.mustAllowPets}
            icon="dog"
            checked={value.mustAllowPets}
            onChange={(mustAllowPets) => onChange({ mustAllowPets })}
            testID={testID && `${testID}-must-allow-pets`}
          />
        )}
        {offersChildren && (
          <CheckboxWithIcon
            label={copy.mustAllowChildren}
            icon="baby"
            checked={value.mustAllowChildren}
            onChange={(mustAllowChildren) => onChange({ mustAllowChildren })}
            testID={testID && `${testID}-must-allow-children`}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { width: '100%', gap: 16 },
  counts: { gap: 16 },
  total: { gap: presets[3] },
  // In line with the rows above and below, which are padded.
  slider: { marginHorizontal: presets[2] },
  checkboxes: { gap: 8 },
});
