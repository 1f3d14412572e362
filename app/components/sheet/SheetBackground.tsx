import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { sheetCorners } from './sheetLook';

/** The library's own background announces itself to screen readers as a slider. */
export function SheetBackground({ style }: BottomSheetBackgroundProps) {
  return <View style={[styles.background, style]} />;
}

const styles = StyleSheet.create({
  background: { ...sheetCorners, backgroundColor: colors.white, pointerEvents: 'none' },
});
