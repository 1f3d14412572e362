/*
 * Draws a number row for each guest type and reports a change as that one field, leaving the
 * filter to merge it into the whole record.
 */
import { StyleSheet, View } from 'react-native';
import { NumberInputRow } from '../../controls/fields/NumberInputRow';
import { guestsFilter } from '../../copy/filters/guestsFilter';
import type { PanelProps } from '../PanelProps';
import { GUEST_TYPES, type GuestsFilterValue, maxForGuestType, minForGuestType } from './guestsFilterValue';

export function GuestCountsPanel({ value, onChange, testID }: PanelProps<GuestsFilterValue>) {
  // The upper limit is worked out from the whole value, so it is taken afresh on every render and
  // one type's count may move another's limit. The lower limit depends on the type alone. Without
  // a `testID` the rows get none either, rather than one starting with 'undefined'.
  return (
    <View style={styles.panel}>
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

const styles = StyleSheet.create({
  panel: { gap: 16 },
});
