import { colors, getButtonContainerStyle, Touchable, Typography } from 'korvane';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { moderateScale } from '@/components';

type Props = {
  label: string;
  /** Shows a spinner, and takes no press. */
  isCounting?: boolean;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The dark button that leads to the listings of an edited search. */
export function CountButton({ label, isCounting = false, onPress, style, testID }: Props) {
  return (
    <Touchable
      aria-label={label}
      aria-busy={isCounting}
      aria-disabled={isCounting}
      onPress={isCounting ? undefined : onPress}
      testID={testID}
      style={[styles.button, style]}
    >
      {isCounting ? (
        <ActivityIndicator color={colors.white} />
      ) : (
        <Typography emphasized color="white" style={styles.label}>
          {label}
        </Typography>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    ...getButtonContainerStyle({ size: 'xl', variant: 'primary', buttonStyle: 'capsule' }),
    flexShrink: 1,
    // So that it holds still when its text changes.
    minWidth: moderateScale(190),
  },
  label: { textAlign: 'center' },
});
