/*
 * Shows a sheet with two facts about credits, a button to accept and one to back out. The outer
 * component owns the sheet and shares its handle with the content, which closes it on "Nevermind".
 * Accepting just calls the caller's `onConfirm`, so the caller decides when the sheet goes away.
 */
import { colors, presets, radius, Text } from 'korvane';
import { Fragment, type Ref, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, Divider, DoubleTapGuard, horizontalSpacing, type SheetHandle } from '@/components';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { joinLastWords } from '@/components/utils/text/joinLastWords';

type Props = {
  sheetRef: Ref<SheetHandle>;
  /** The sheet stays open. */
  onConfirm(): void;
};

/**
 * Each title is also the React key of its entry, so two facts must not share one.
 */
const FACTS = [
  {
    title: 'Lagunex Credits cannot be exchanged for cash',
    detail: 'Once you choose Lagunex Credits, you cannot be refunded to your original payment method',
  },
  {
    title: 'Lagunex Credits are available immediately',
    detail: 'Use your Lagunex Credits right away to book another location!',
  },
];

/** Asks once more before a refund in credits, which never turns back into money. */
export function CreditSelectionSheet({ sheetRef, onConfirm }: Props) {
  // The caller may pass any kind of ref, even a callback, which has no `current` to read. The
  // handle from here is a ref object that the sheet and its content can share.
  const sheet = useSheetHandle(sheetRef);
  return (
    <CustomSheet sheetRef={sheet} hideHandle backdropPressBehavior="close" accessibilityLabel="Are you sure?">
      <Content sheetRef={sheet} onConfirm={onConfirm} />
    </CustomSheet>
  );
}

/**
 * Narrows the ref to an object, because the content reads `current` to close the sheet.
 */
type ContentProps = Omit<Props, 'sheetRef'> & { sheetRef: RefObject<SheetHandle | null> };

/**
 * Holds no state of its own. Before the sheet has set its handle, `current` is null and
 * "Nevermind" does nothing.
 */
export function Content({ sheetRef, onConfirm }: ContentProps) {
  // Added to the bottom padding, so the last button stays clear of the system's area at the edge
  // of the screen.
  const { bottom } = useSafeAreaInsets();

  return (
    <ScreenLayout insideSheet title="Are you sure?" leftIcon="None">
      <View style={[styles.body, { paddingBottom: bottom + presets[3] }]}>
        <View style={styles.facts}>
          {FACTS.map(({ title, detail }) => (
            <Fragment key={title}>
              <Text preset="subheadline" weight="bold">
                {joinLastWords(title)}
              </Text>
              <Text preset="subheadline" color="secondary">
                {detail}
              </Text>
            </Fragment>
          ))}
        </View>
        <Divider />
        <DoubleTapGuard>
          <Button
            preset="fullWidthPrimary"
            text="Accept Lagunex Credits Refund"
            style={styles.accept}
            onPress={onConfirm}
          />
        </DoubleTapGuard>
        <Button preset="fullWidthGhost" text="Nevermind" onPress={() => sheetRef.current?.close()} />
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[3], paddingTop: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  // Takes two lines on a narrow phone.
  accept: { paddingVertical: presets[2] },
  facts: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
});
