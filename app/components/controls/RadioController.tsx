import { colors, Icon, radius } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';

type Props = {
  isSelected: boolean;
  size?: number;
  /** The fill when selected. */
  selectedColor?: string;
  /** Marks the choice with a dot, not a tick. */
  showDotInstead?: boolean;
  overrideStyle?: StyleProp<ViewStyle>;
};

/** The mark at the end of a row that can be chosen. The row takes the press, the role and the state. */
export const RadioController = ({
  isSelected,
  size = moderateScale(30),
  selectedColor = colors['accent-500'],
  showDotInstead,
  overrideStyle,
}: Props) => (
  <View
    style={[
      styles.ring,
      { width: size, height: size },
      isSelected && [styles.disc, { backgroundColor: selectedColor }],
      overrideStyle,
    ]}
  >
    {isSelected &&
      (showDotInstead ? <View style={styles.dot} /> : <Icon name="check" width={size * 0.6} color="white" />)}
  </View>
);

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.full,
    borderColor: colors['control-off'],
  },
  disc: { borderWidth: 0 },
  dot: { width: 10, height: 10, borderRadius: radius.full, backgroundColor: colors.white },
});
