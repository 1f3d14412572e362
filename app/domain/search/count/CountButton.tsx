import { colors, getButtonContainerStyle, Touchable, Typography } from 'korvane';
import { useRef } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { moderateScale } from '@/components';

type Props = {
  label: string;
  /** Shows a spinner, and takes no press. */
  isCounting?: boolean;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Leads to the listings of an edited search. */
export function CountButton({ label, isCounting = false, onPress, style, testID }: Props) {
  // A press in a browser first takes the focus from a field, whose report begins the count: the press still holds.
  const hasBegunFree = useRef(false);

  function press() {
    if (!isCounting || hasBegunFree.current) onPress();
    hasBegunFree.current = false;
  }

  return (
    <Touchable
      aria-label={label}
      aria-busy={isCounting}
      aria-disabled={isCounting}
      onPointerDown={() => {
        hasBegunFree.current = !isCounting;
      }}
      onPress={press}
      testID={testID}
      style={[styles.button, style]}
    >
      {/* The spinner takes no press: if it vanished under a mouse, the click would be lost with it. */}
      <View style={styles.content}>
        {isCounting ? (
          <ActivityIndicator color={colors.white} />
        ) : (
          <Typography emphasized color="white" style={styles.label}>
            {label}
          </Typography>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    ...getButtonContainerStyle({ size: 'xl', variant: 'accent', buttonStyle: 'capsule' }),
    flexShrink: 1,
    // So that it holds still when its text changes.
    minWidth: moderateScale(190),
  },
  content: { pointerEvents: 'none' },
  label: { textAlign: 'center' },
});
