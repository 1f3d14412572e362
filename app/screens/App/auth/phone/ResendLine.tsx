import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

type Props = {
  /** Says where the code went. */
  text: string;
  /** Ends the text on a line of its own, where a number is not torn apart. */
  recipient?: string;
  onResend(): void;
  isResending?: boolean;
};

export function ResendLine({ text, recipient, onResend, isResending = false }: Props) {
  return (
    <View style={styles.line}>
      <Text preset="subheadline" color="secondary" style={styles.text}>
        {text}
        {!!recipient && <Text preset="subheadline" weight="bold">{`\n${recipient}`}</Text>}
      </Text>
      {/* One control in both states, so that the line keeps its shape and a keyboard its place. */}
      <Touchable
        aria-label="Resend"
        aria-busy={isResending}
        onPress={isResending ? undefined : () => onResend()}
        style={styles.link}
      >
        {isResending ? (
          <ActivityIndicator aria-hidden color={colors['accent-500']} />
        ) : (
          <Text preset="subheadline" weight="bold" color="blue" style={styles.underlined}>
            Resend
          </Text>
        )}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  text: { flex: 1, minWidth: 0 },
  link: { minWidth: presets[7], minHeight: MIN_TARGET, alignItems: 'flex-end', justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
});
