/*
 * Sets an error icon beside the reason a step is held back, and passes `id` on to the message.
 */
import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { FieldError } from '@/components/form/parts/FieldError';

/** Why a step does not take what the host has chosen. */
export const StepProblem = ({ id, message }: { id?: string; message: string }) => (
  <View style={styles.problem}>
    <LagunexSvg icon="Error" width={18} height={18} color={colors['red-500']} />
    <FieldError id={id} message={message} weight="semibold" style={styles.words} />
  </View>
);

/**
 * Without `flexShrink` a long message would run out of the row instead of wrapping beside the
 * icon.
 */
const styles = StyleSheet.create({
  problem: { flexDirection: 'row', gap: presets[1] },
  words: { flexShrink: 1 },
});
