import { useEffect, useRef } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SliderToggle } from '../../controls/choices/SliderToggle';
import { guestsFilter } from '../../copy/filters/guestsFilter';
import { ModePanels } from '../ModePanels';
import { GuestCountsPanel } from './GuestCountsPanel';
import { GuestTotalPanel } from './GuestTotalPanel';
import { type GuestsFilterValue, syncLessToMore, syncMoreToLess } from './guestsFilterValue';

type Mode = GuestsFilterValue['mode'];

const MODES = [
  { value: 'less', label: guestsFilter.toggle.less },
  { value: 'more', label: guestsFilter.toggle.more },
] as const;

const SYNC_TO = { less: syncMoreToLess, more: syncLessToMore };

export type GuestsFilterProps = {
  value: GuestsFilterValue;
  /** Always given a whole new record. */
  onChange(value: GuestsFilterValue): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function GuestsFilter({ value, onChange, style, testID }: GuestsFilterProps) {
  const shownMode = useRef(value.mode);

  // A press may leave a number box focused and its text unreported. It is let go of only after
  // the new mode has arrived, or its report and the toggle's would overwrite each other.
  useEffect(() => {
    if (shownMode.current !== value.mode) Keyboard.dismiss();
    shownMode.current = value.mode;
  }, [value.mode]);

  function changeMode(mode: Mode) {
    if (mode !== value.mode) onChange(SYNC_TO[mode](value));
  }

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
            <GuestTotalPanel value={value} onChange={(change) => report('more', change)} testID={testID} />
          ),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { width: '100%', gap: 16 },
});
