/*
 * Lets the host pick a number of guests with a slider that runs from 1 to the listing's largest
 * party. The choice lives in local state and reaches the caller only through the button, which
 * saves and then dismisses. Closing the sheet otherwise drops it.
 */
import { presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MultiSlider } from '@/components/form/MultiSlider';
import { EditSheet } from '@/components/sheet/EditSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { DEFAULT_MAX_GUESTS } from '@/domain/listing-pricing/priceDefaults';

type Props = {
  threshold: number;
  maxGuests?: number | null;
  onSave(threshold: number): void;
  /** When the sheet has gone. */
  close(): void;
};

const TITLE = 'Select your guests threshold';
const USUAL_THRESHOLD = 5;

/** How many guests the hourly price is for. Opens as it is drawn. */
export function ThresholdSheet({ threshold, maxGuests, onSave, close }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // Effects run after the ref is set, so the sheet can be presented at once. The empty list keeps
  // later drawings from presenting it again.
  useEffect(() => sheet.current?.present(), []);
  // Null, undefined and 0 all fall back to the default, so the slider has an upper end.
  const most = maxGuests || DEFAULT_MAX_GUESTS;
  // Keeps the start within the slider. A threshold of 0 becomes 5, or 3 where the largest party is
  // 3; a threshold of 12 with room for 8 starts at 8. Later prop changes don't move it.
  const [guests, setGuests] = useState(Math.min(threshold || USUAL_THRESHOLD, most));

  function save() {
    onSave(guests);
    sheet.current?.dismiss();
  }

  return (
    <EditSheet
      forwardRef={sheet}
      title={TITLE}
      height="85%"
      save={{ text: 'Set guests', onPress: save }}
      onClose={close}
    >
      <View style={styles.count}>
        <Text preset="title-1" style={styles.number}>
          {guests}
        </Text>
        <Text color="secondary">{pluralize('guest', guests)}</Text>
      </View>
      <MultiSlider
        hideLabel
        accessibilityLabel={TITLE}
        values={[guests]}
        min={1}
        max={most}
        formatter={(count) => pluralize('guest', count, true)}
        onValuesChange={([count = guests]) => setGuests(count)}
      />
    </EditSheet>
  );
}

const styles = StyleSheet.create({
  count: { alignItems: 'center', paddingVertical: presets[3] },
  number: { fontSize: 44, lineHeight: 52 },
});
