import { MIN_TARGET, radius, Touchable, type TouchableProps } from 'korvane';
import { StyleSheet, View } from 'react-native';

const REACH = 100;

/**
 * A button at one end of a header, forgiving of a thumb that falls short. Its parent must clip it, or the
 * reach takes presses that were meant for the other end, or for the body.
 */
export function HeaderButton({ disabled, children, ...rest }: TouchableProps) {
  return (
    <Touchable
      hitSlop={REACH}
      pressedOpacity={0.6}
      {...rest}
      disabled={disabled}
      style={[styles.button, disabled && styles.disabled]}
    >
      {/* Browsers know no hitSlop. */}
      <View style={styles.fingertip} />
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.full },
  fingertip: { position: 'absolute', width: '100%', minWidth: MIN_TARGET, height: MIN_TARGET },
  disabled: { opacity: 0.5 },
});
