/*
 * Frames any deposit content in a tall modal sheet: an exit at the top, a heading and the children
 * in a scrolling part, and a footer that stays put if one is given. The parent presents the sheet
 * through its ref; the exit dismisses it, and onClose follows from the dismissal and not from the
 * press.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, Text, Touchable } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomSheet, horizontalSpacing, type SheetHandle } from '@/components';
import { GLYPHS, NavGlyph } from '@/components/frames/header-scaffold/NavGlyph';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';

const SNAP_POINTS = ['95%'];

type Props = {
  sheetRef: Ref<SheetHandle>;
  /**
   * Serves as the heading and as the sheet's accessibility label.
   */
  title: string;
  /** What dismisses the sheet: it leads back to a screen, or closes an explanation. */
  exit: 'Back' | 'Close';
  /** The sheet has gone, however it was closed. */
  onClose?(): void;
  /** Stays below what scrolls. */
  footer?: ReactNode;
  /**
   * Comes after the sheet's own content style and can override it, except for the bottom padding
   * when there is no footer.
   */
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A sheet about deposits, nearly as high as the screen. */
export function DepositSheet({ sheetRef, title, exit, onClose, footer, contentStyle, children }: Props) {
  // Gives a readable handle whatever kind of ref was passed, so that the exit can use it.
  const sheet = useSheetHandle(sheetRef);
  const { bottom } = useSafeAreaInsets();
  // Keeps the lowest part clear of the screen's edge, with the usual step as the least. With a
  // footer, the scrolling part keeps its own bottom padding instead.
  const roomBelow = { paddingBottom: Math.max(bottom, presets[3]) };

  // The exit's word is both its spoken label and the key of its glyph, so a new one needs an entry
  // in GLYPHS. Taps are persisted as "handled" so that a button in the content works at once while
  // the keyboard is up, rather than just closing it.
  return (
    <CustomSheet
      isModal
      customContent
      customStyle={styles.sheet}
      sheetRef={sheet}
      snapPoints={SNAP_POINTS}
      handleComponent={null}
      accessibilityLabel={title}
      onDismiss={onClose}
    >
      <Touchable
        aria-label={exit}
        pressedOpacity={0.5}
        onPress={() => sheet.current?.dismiss()}
        style={styles.exit}
      >
        <NavGlyph name={GLYPHS[exit]} />
      </Touchable>
      <BottomSheetScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, contentStyle, !footer && roomBelow]}
      >
        <Text role="heading" preset="title-3" weight="bold">
          {title}
        </Text>
        {children}
      </BottomSheetScrollView>
      {footer && <View style={[styles.footer, roomBelow]}>{footer}</View>}
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  // The footer and the scrolling part reach down to the edge themselves.
  sheet: { paddingBottom: 0 },
  exit: {
    alignSelf: 'flex-start',
    marginTop: presets[2] + presets[1],
    marginHorizontal: horizontalSpacing.midLarge - presets[2],
    padding: presets[2],
  },
  content: {
    gap: presets[2],
    paddingTop: presets[2],
    paddingBottom: presets[5],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  footer: {
    gap: presets[1],
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors.white,
    boxShadow: `0 -4px 16px ${colors['blackAlpha-8']}`,
  },
});
