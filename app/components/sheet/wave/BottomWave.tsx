import { colors } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { verticalSpacing } from '@/components/theme/spacing';
import { Wave } from './Wave';

type BottomWaveProps = {
  children?: ReactNode;
  skipBottomInset?: boolean;
  /** For the row of children. */
  style?: StyleProp<ViewStyle>;
  overrideWrapperStyle?: StyleProp<ViewStyle>;
};

/** A footer with a wave for its top edge, fixed to the bottom of its parent. */
export function BottomWave({ children, skipBottomInset, style, overrideWrapperStyle }: BottomWaveProps) {
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = skipBottomInset ? 0 : Math.max(bottom, verticalSpacing.midLarge);

  return (
    <View style={[styles.band, overrideWrapperStyle]}>
      <Wave style={styles.wave} />
      <View style={[styles.row, { paddingBottom }, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, flexShrink: 0, zIndex: 10, elevation: 10 },
  // A wave that hung out of a low footer would let a browser scroll the screen.
  wave: { top: 0, maxHeight: '100%' },
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: verticalSpacing.large,
    backgroundColor: colors.white,
  },
});
