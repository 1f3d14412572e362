/*
 * Stacks a plus and a minus button in one white column with a thin line between them. It knows
 * nothing of the zoom level: it reports presses through its two callbacks, and the parent places
 * it with `style`.
 */
import { colors, Icon, radius, shadows, Touchable } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { onZoomIn(): void; onZoomOut(): void; style?: StyleProp<ViewStyle> };

/** How far the touch targets reach beyond the buttons. */
const OUTSIDE = 10;
/**
 * Smaller than `OUTSIDE`, because only a line of 1 separates the buttons: a reach of 10 would go 9
 * into the other button, against 4 with this value.
 */
const BETWEEN = 5;

export const MapZoomControls = ({ onZoomIn, onZoomOut, style }: Props) => (
  <View style={[styles.column, style]}>
    <Touchable
      aria-label="Zoom in"
      hitSlop={{ top: OUTSIDE, left: OUTSIDE, right: OUTSIDE, bottom: BETWEEN }}
      onPress={onZoomIn}
      style={styles.button}
    >
      <Icon name="plus" width={24} color={colors['blackAlpha-full']} />
    </Touchable>
    <View style={styles.line} />
    <Touchable
      aria-label="Zoom out"
      hitSlop={{ top: BETWEEN, left: OUTSIDE, right: OUTSIDE, bottom: OUTSIDE }}
      onPress={onZoomOut}
      style={styles.button}
    >
      <Icon name="minus" width={24} color={colors['blackAlpha-full']} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  column: {
    width: 48,
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
  button: { height: 48, alignItems: 'center', justifyContent: 'center' },
  line: { height: 1, marginHorizontal: 12, backgroundColor: colors['border-tertiary'] },
});
