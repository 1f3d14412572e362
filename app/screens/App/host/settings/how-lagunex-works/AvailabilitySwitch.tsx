/*
 * Asks a host to acknowledge each drawback of reviewing requests by hand before the choice takes
 * effect. The caller opens the sheet through sheetRef and learns of the agreement through
 * onConfirmAgree. The ticks live in this component, and Confirm stays disabled until every
 * statement has one.
 */
import { presets, Text, Touchable } from 'korvane';
import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Checkbox } from '@/components/controls/Checkbox';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { CustomSheet } from '@/components/sheet/snapping/CustomSheet';

/**
 * Each entry becomes a row that must be ticked, so adding one also raises what Confirm requires. A
 * text may contain {arena} once, as replace with a string changes just the first occurrence.
 */
const CONSEQUENCES = {
  results: 'You will show up lower on search results',
  preference: '88% of guests prefer to find an instant book option before requesting a {arena}.',
  ranking:
    'Allowing bookings to expire can result in poor ranking in search results and an eventual pause on your listing.',
  cancel: 'Host who cancel after approving a booking may be penalized',
};
type Consequence = keyof typeof CONSEQUENCES;
/**
 * Object.keys is typed as string[], hence the cast. The rows follow the order of the entries
 * above.
 */
const KEYS = Object.keys(CONSEQUENCES) as Consequence[];

type Props = { sheetRef: RefObject<SheetHandle | null>; arena: string; onConfirmAgree(): void };

/** Has a host who wants to review every request confirm the disadvantages first. */
export function AvailabilitySwitch({ sheetRef, arena, onConfirmAgree }: Props) {
  const [ticked, setTicked] = useState<Consequence[]>([]);

  // Adds a missing key or removes a present one, so no key occurs twice and the number of ticks
  // can be compared with the number of rows.
  const toggle = (key: Consequence) =>
    setTicked(ticked.includes(key) ? ticked.filter((each) => each !== key) : [...ticked, key]);

  // The sheet is dismissed before the caller is told. Closing it in any other way doesn't call
  // onConfirmAgree.
  function confirm() {
    sheetRef.current?.dismiss();
    onConfirmAgree();
  }

  // Swiping down doesn't close the sheet. Any dismissal clears the ticks, so a host who opens it
  // again has to agree afresh. With four statements, three ticks still leave Confirm disabled.
  return (
    <CustomSheet
      isModal
      enableDynamicResize
      canClose
      addHorizontalSpacing
      useScrollView
      sheetRef={sheetRef}
      handleComponent={null}
      enablePanDownToClose={false}
      backdropBehavior="none"
      accessibilityLabel="Review every request"
      onDismiss={() => setTicked([])}
    >
      <View style={styles.content}>
        <Words>
          Host who opt for reviewing every booking earn 52% less on average. By opting in to review every
          booking you understand:
        </Words>
        {KEYS.map((key) => {
          const isTicked = ticked.includes(key);
          return (
            <Touchable
              key={key}
              role="checkbox"
              aria-checked={isTicked}
              onPress={() => toggle(key)}
              style={styles.row}
            >
              <Checkbox isSquare selected={isTicked} />
              <Words>{CONSEQUENCES[key].replace('{arena}', arena)}</Words>
            </Touchable>
          );
        })}
        <Button text="Confirm" disabled={ticked.length < KEYS.length} onPress={confirm} />
      </View>
    </CustomSheet>
  );
}

/**
 * Takes a plain string; shrinking lets a long statement wrap beside its checkbox instead of
 * running out of the row.
 */
const Words = ({ children }: { children: string }) => (
  <Text preset="subheadline" weight="semibold" color="secondary" style={styles.words}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  content: { gap: presets[3], paddingBottom: presets[3] },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  words: { flexShrink: 1 },
});
