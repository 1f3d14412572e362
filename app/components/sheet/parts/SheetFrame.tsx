/*
 * Lays out a sheet as a rounded, clipped frame with a header and a body. In a sheet of fixed
 * height the header stays put above the body, and the body scrolls only if enlarged text may need
 * it. With `fitsContent`, header and children share one scroll view, so both count towards the
 * measured height.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets } from 'korvane';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsTyping } from '@/components/frames/useIsTyping';
import type { SheetFrameProps } from '@/components/sheet/BottomSheetProps';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SheetCross } from './SheetCross';
import { sheetCorners } from './sheetLook';

/** A sheet's header, and a body that keeps clear of the bottom safe area, or of the keyboard over it. */
export function SheetFrame({
  dismissPreset,
  renderHeaderContent,
  headerStyle,
  backgroundColor = colors.white,
  fixFontScaling,
  fitsContent = false,
  onClosePress,
  children,
}: SheetFrameProps & { fitsContent?: boolean; onClosePress(): void }) {
  const { bottom } = useSafeAreaInsets();
  // With a bottom inset of 34 the body gets 34 of padding, and 0 while the user types, as the
  // inset then needs no room of its own.
  const paddingBottom = useIsTyping() ? 0 : bottom;
  // A font scale of 1.3 makes the body scroll if `fixFontScaling` is set; at exactly 1 it stays a
  // plain view.
  const bodyScrolls = fixFontScaling && PixelRatio.getFontScale() > 1;

  const header = (
    <View style={[sheetCorners, { backgroundColor }, headerStyle]}>
      {dismissPreset && (
        <View style={[styles.closeRow, dismissPreset === 'rightX' && styles.reversed]}>
          <SheetCross onPress={onClosePress} />
        </View>
      )}
      {renderHeaderContent}
    </View>
  );

  // `flexGrow: 1` lets short children fill a fixed sheet, while 0 keeps a fitted one from
  // stretching beyond its content.
  return (
    <View style={[styles.frame, { backgroundColor }]}>
      {!fitsContent && header}
      {fitsContent || bodyScrolls ? (
        <BottomSheetScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ flexGrow: fitsContent ? 0 : 1, paddingBottom }}
        >
          {/* A sheet as high as its content learns that height from the scroll view. */}
          {fitsContent && header}
          {children}
        </BottomSheetScrollView>
      ) : (
        <View style={[styles.body, { paddingBottom }]}>{children}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { ...sheetCorners, flex: 1, overflow: 'hidden' },
  closeRow: {
    flexDirection: 'row',
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[3],
    paddingBottom: presets[2],
  },
  reversed: { flexDirection: 'row-reverse' },
  body: { flex: 1 },
});
