import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Grip } from '@/components/sheet/parts/Grip';
import { sheetCorners } from '@/components/sheet/parts/sheetLook';

/** What every sheet of the library starts from. */
export function useSheetDefaults() {
  return {
    topInset: useSafeAreaInsets().top,
    enableDynamicSizing: false,
    keyboardBlurBehavior: 'restore',
    backgroundComponent: SheetBackground,
    handleComponent: Grip,
    // Else a screen reader takes the whole content for one control.
    accessible: false,
    accessibilityRole: null,
    accessibilityLabel: null,
  } as const;
}

/** The library's own background announces itself to screen readers as a slider. */
function SheetBackground({ style }: BottomSheetBackgroundProps) {
  return <View style={[styles.background, style]} />;
}

const styles = StyleSheet.create({
  background: { ...sheetCorners, backgroundColor: colors.white, pointerEvents: 'none' },
});
