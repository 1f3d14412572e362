/*
 * Draws the assistant's row inside a text's field: a button that asks for the next proposal and a
 * label that credits the assistant. Two separate flags decide on them, so the caller sees to it
 * that they don't show together. The row keeps no state of its own and hands each press to
 * onRewrite.
 */
import { Button, colors, Icon, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { VextaAiTypography } from '@/components/primitives/VextaAiTypography';

type Props = {
  showRewriteButton: boolean;
  showVextaLabel: boolean;
  isTyping: boolean;
  /**
   * Without it the button stays in sight but can't be pressed. isTyping changes only the button's
   * words, so a caller who wants it disabled meanwhile has to say so here.
   */
  canRewrite: boolean;
  onRewrite(): void;
};

/** In a text's field: the assistant's next proposal, or that the text is one of theirs. */
export function AiInputActions({
  showRewriteButton,
  showVextaLabel,
  isTyping,
  canRewrite,
  onRewrite,
}: Props) {
  return (
    <View style={styles.row}>
      {showRewriteButton && (
        <Button
          size="xs"
          variant="secondary"
          buttonStyle="capsule"
          leftIcon="vexta-ai"
          iconColorOverride="accent-500"
          disabled={!canRewrite}
          onPress={onRewrite}
        >
          <VextaAiTypography size="sm">{isTyping ? 'Rewriting...' : 'Rewrite'}</VextaAiTypography>
        </Button>
      )}
      {showVextaLabel && (
        <View style={styles.label}>
          <VextaAiTypography size="sm">Generated with Vexta AI</VextaAiTypography>
          <Icon name="vexta-ai" width={16} height={16} color={colors['accent-500']} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  label: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
});
