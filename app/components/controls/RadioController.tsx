import { colors, Icon, radius } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';

type Props = {
  isSelected: boolean;
  /** The fill when selected. */
  selectedColor?: string;
  /** Marks the choice with a dot, not a tick. */
  showDotInstead?: boolean;
  overrideStyle?: StyleProp<ViewStyle>;
};

/** The mark at the end of a row that can be chosen. The row takes the press, the role and the state. */
export const RadioController = ({
  isSelected,
  selectedColor = colors.blue,
  showDotInstead,
  overrideStyle,
}: Props) => (
  <View style={[styles.ring, isSelected && [styles.disc, { backgroundColor: selectedColor }], overrideStyle]}>
    {isSelected &&
      (showDotInstead ? (
        <View style={styles.dot} />
      ) : (
        <Icon name="check" width={moderateScale(18)} color="white" />
      ))}
  </View>
);

const styles = StyleSheet.create({
  ring: {
    width: moderateScale(30),
    height: moderateScale(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.full,
    borderColor: colors['gray-1'],
  },
  disc: { borderWidth: 0 },
  dot: { width: 10, height: 10, borderRadius: radius.full, backgroundColor: colors.white },
});
