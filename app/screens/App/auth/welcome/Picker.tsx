/*
 * Shows a list of texts in a bottom sheet and reports the one pressed. The parent owns the choice
 * through `selectedIndex`, while a press is also kept here so that the highlight moves at once.
 * When the sheet has opened, the list scrolls to the highlighted row, and tries again a little
 * later if that row is not laid out yet. Once the sheet closes, the local press is forgotten and
 * the parent's index rules again.
 */
import { BottomSheetFlatList, type BottomSheetFlatListMethods } from '@gorhom/bottom-sheet';
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { type Ref, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BottomSheet, LagunexSvg, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';

/**
 * One snap point only, so index 0 in `onChange` means open and any other index means closed.
 */
const SNAP_POINTS = ['95%'];
const SCROLL_RETRY_MS = 200;
/**
 * Rows rendered in the first batch, enough to fill the open sheet without a gap.
 */
const ROWS_IN_SIGHT = 14;

type Props = {
  forwardRef: Ref<SheetHandle>;
  /**
   * Rows are told apart by index, so the same text may occur twice.
   */
  data: readonly string[];
  /** A negative one highlights nothing. */
  selectedIndex?: number;
  /**
   * Called before the sheet starts to close, with the index into `data`.
   */
  selectedCallback(text: string, index: number): void;
  isModal?: boolean;
  title?: string;
};

/** A sheet with a list of texts, of which a press chooses one. */
export function Picker({
  forwardRef,
  data,
  selectedIndex = 0,
  selectedCallback,
  isModal = true,
  title,
}: Props) {
  // The parent opens the sheet through this handle, and the picker closes it through the same one.
  const sheet = useSheetHandle(forwardRef);
  const list = useRef<BottomSheetFlatListMethods>(null);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Kept only until the sheet has gone. A closed sheet follows `selectedIndex`.
  const [pressedIndex, setPressedIndex] = useState<number>();
  // `??` and not `||`, since a press on the first row is index 0 and must count.
  const highlighted = pressedIndex ?? selectedIndex;

  // A retry still waiting when the picker unmounts must not fire.
  useEffect(() => () => clearTimeout(retry.current), []);

  const resetHighlight = () => setPressedIndex(undefined);

  const showHighlighted = () => {
    // `in` tests whether the array has that index, so -1, an index past the end and an empty list
    // are skipped. `scrollToIndex` would throw on an index out of range.
    if (highlighted in data)
      list.current?.scrollToIndex({ index: highlighted, viewPosition: 0.5, animated: true });
  };

  const choose = (text: string, index: number) => {
    // Highlights the row while the sheet slides away, even if the parent does not take over the
    // new index.
    setPressedIndex(index);
    selectedCallback(text, index);
    sheet.current?.close();
  };

  const goBack = () => {
    // Leaves the parent's choice as it was and calls nothing back.
    resetHighlight();
    sheet.current?.close();
  };

  return (
    <BottomSheet
      forwardRef={sheet}
      isModal={isModal}
      snapPoints={SNAP_POINTS}
      accessibilityLabel={title}
      backdropBehavior="close"
      onChange={(snapIndex) => (snapIndex === 0 ? showHighlighted() : resetHighlight())}
      onDismiss={resetHighlight}
    >
      <Touchable aria-label="Back" onPress={goBack} style={styles.back}>
        <LagunexSvg icon="Back" width={35} height={35} color={colors['text-primary']} />
      </Touchable>
      <BottomSheetFlatList
        ref={list}
        data={data}
        extraData={highlighted}
        initialNumToRender={ROWS_IN_SIGHT}
        contentContainerStyle={styles.list}
        onScrollToIndexFailed={() => {
          // The list reports a failure when the target row has not been measured yet. The wait
          // gives it time to render more rows.
          retry.current = setTimeout(showHighlighted, SCROLL_RETRY_MS);
        }}
        ListHeaderComponent={
          title ? (
            <Text role="heading" preset="title-3" weight="bold" style={styles.title}>
              {title}
            </Text>
          ) : null
        }
        renderItem={({ item, index }) => (
          <Touchable
            role="radio"
            aria-checked={index === highlighted}
            onPress={() => choose(item, index)}
            style={[styles.row, index === highlighted ? styles.highlighted : styles.plain]}
          >
            <Text weight="semibold" color={index === highlighted ? 'white' : 'secondary'}>
              {item}
            </Text>
          </Touchable>
        )}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  back: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: presets[2],
    marginLeft: presets[2],
  },
  list: { gap: presets[2], paddingHorizontal: presets[4], paddingBottom: presets[4] },
  title: { marginBottom: presets[2], textAlign: 'center' },
  row: { minHeight: 52, justifyContent: 'center', paddingHorizontal: presets[3], borderRadius: radius.md },
  highlighted: { backgroundColor: colors['background-accent'] },
  plain: { borderWidth: 0.5, borderColor: colors['border-primary'] },
});
