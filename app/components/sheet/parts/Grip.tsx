import type { BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import { colors, radius } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export const GRIP_HEIGHT = 24;

type Props = BottomSheetHandleProps & { style?: StyleProp<ViewStyle>; indicatorStyle?: StyleProp<ViewStyle> };

/** The bar by which a sheet is dragged. The library's own is black, and announces itself as a slider. */
export function Grip({ style, indicatorStyle }: Props) {
  return (
    <View style={[styles.grip, style]}>
      <View style={[styles.bar, indicatorStyle]} />
    </View>
  );
}

const BAR_HEIGHT = 4;

const styles = StyleSheet.create({
  grip: { alignItems: 'center', paddingVertical: (GRIP_HEIGHT - BAR_HEIGHT) / 2 },
  bar: {
    width: 36,
    height: BAR_HEIGHT,
    borderRadius: radius.full,
    backgroundColor: colors['neutralLight-500'],
  },
});
