/*
 * Shows one line of the assistant's work with a spinner that gives way to a tick. The parent
 * starts it through `hasBegun`; until then the row is transparent but still laid out, so the rows
 * around it don't jump.
 */
import { colors, Typography, type TypographyProps } from 'korvane';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { useTextAutoTyping } from '@/domain/listing-texts/useTextAutoTyping';

const WRITING_MS = 1200;

type Props = { text: string; hasBegun: boolean };

/** One thing that the assistant does: written out, then ticked off. It takes up its room from the start. */
export function AssistantStage({ text, hasBegun }: Props) {
  // An empty text holds the typing back; the switch to the real text sets it off.
  const { written, isTyping } = useTextAutoTyping(hasBegun ? text : '', WRITING_MS);

  return (
    <View
      accessible
      aria-label={text}
      aria-hidden={!hasBegun}
      style={[styles.row, !hasBegun && styles.unseen]}
    >
      <View style={styles.mark}>
        {isTyping ? (
          <ActivityIndicator size="small" color={colors['text-secondary']} />
        ) : (
          <LagunexSvg icon="CheckedCircle" width={24} height={24} color={colors['accent-500']} />
        )}
      </View>
      <View style={styles.text}>
        <Typography {...look} style={styles.unseen}>
          {text}
        </Typography>
        <Typography {...look} style={StyleSheet.absoluteFill}>
          {written}
        </Typography>
      </View>
    </View>
  );
}

/**
 * Shared by both copies of the text: the invisible full one sets the size, and the typed one lies
 * over it, so their line breaks must match.
 */
const look: TypographyProps = { weight: 'medium', color: 'text-secondary' };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 34 },
  mark: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1 },
  unseen: { opacity: 0 },
});
