/*
 * Lets a guest filter by the size of the party and by whether pets and children must be allowed.
 * The total can be typed or dragged: the number row and the slider both read `totalGuests` and
 * report through `changeTotal`, so they move together once the parent passes the new value back.
 * The panel keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { CheckboxWithIcon } from '../../controls/choices/CheckboxWithIcon';
import { NumberInputRow } from '../../controls/fields/NumberInputRow';
import { Slider } from '../../controls/slider/Slider';
import { guestsFilter } from '../../copy/filters/guestsFilter';
import { interpolate } from '../../copy/interpolate';
import { presets } from '../../presets';
import type { PanelProps } from '../PanelProps';
import { type GuestsFilterValue, MAX_GUESTS, MIN_GUESTS } from './guestsFilterValue';

// Larger parties are typed: a longer track would put several guests on every point.
const SLIDER_END = 200;

export function GuestTotalPanel({ value, onChange, testID }: PanelProps<GuestsFilterValue>) {
  const copy = guestsFilter.more;
  // Reports only the total. The checkboxes likewise send just their own field, so no control here
  // can overwrite another's value with an old one.
  const changeTotal = (totalGuests: number) => onChange({ totalGuests });

  // The slider ends sooner than the number row, so its value is capped while the stored total is
  // not. With 350 typed, where `MAX_GUESTS` allows it, the row reads 350 and the thumb rests at
  // 200. Dragging the thumb then replaces the 350 with a number from the track. The slider has no
  // title on screen, so it borrows the row's as its accessibility label.
  return (
    <View style={styles.panel}>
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
        <CheckboxWithIcon
          label={copy.mustAllowPets}
          icon="dog"
          checked={value.mustAllowPets}
          onChange={(mustAllowPets) => onChange({ mustAllowPets })}
          testID={testID && `${testID}-must-allow-pets`}
        />
        <CheckboxWithIcon
          label={copy.mustAllowChildren}
          icon="baby"
          checked={value.mustAllowChildren}
          onChange={(mustAllowChildren) => onChange({ mustAllowChildren })}
          testID={testID && `${testID}-must-allow-children`}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: presets[3] },
  // In line with the rows above and below, which are padded.
  slider: { marginHorizontal: presets[2] },
  checkboxes: { gap: 8 },
});
