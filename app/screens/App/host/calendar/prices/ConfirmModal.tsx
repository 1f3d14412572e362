/*
 * Shows a card that names what is about to be cleared, with a cross to back out and a button to go
 * ahead. It holds no state: visibility and loading come from the caller, and each press is handed
 * back through a callback.
 */
import { colors, presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { ModalView } from '@/components/modal/ModalView';

type Props = {
  isVisible: boolean;
  onClose(): void;
  /** Undefined if the days have different prices. */
  isDiscount?: boolean;
  /**
   * Confirming calls this alone and doesn't close the card, so the caller has to change isVisible.
   */
  onClear(): void;
  /**
   * Shown on the confirming button only; the cross and the backdrop still call onClose meanwhile.
   */
  loading: boolean;
};

/**
 * Undefined is tested first, because a plain truth test would take it for a boost. True gives
 * "discount" and false gives "boost".
 */
export const clearedWord = (isDiscount?: boolean) =>
  isDiscount === undefined ? 'price changes' : isDiscount ? 'discount' : 'boost';

/** Asks for confirmation before the selected days return to the listing's default prices. */
export function ConfirmModal({ isVisible, onClose, isDiscount, onClear, loading }: Props) {
  // One word serves the label, the title, the text and the button, so they can't disagree.
  const word = clearedWord(isDiscount);

  return (
    <ModalView isVisible={isVisible} accessibilityLabel={`Clear ${word}?`} onBackdropPress={onClose}>
      <View style={styles.card}>
        <View style={styles.heading}>
          <Text role="heading" preset="title-3" style={styles.title}>
            {`Clear ${word}?`}
          </Text>
          <StrokeGlyphIcon name="x" size={22} color={colors['text-secondary']} onPress={onClose} />
        </View>
        <Text preset="body" color="secondary">
          {`Removing the ${word} resets your prices back to your default settings.`}
        </Text>
        <Button
          preset="fullWidthBlue"
          text={`Clear ${word}`}
          loading={loading}
          // While the card fades out, the button can still be pressed with a key.
          onPress={() => isVisible && onClear()}
          style={styles.button}
        />
      </View>
    </ModalView>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '90%',
    maxWidth: 440,
    gap: presets[2],
    padding: presets[4],
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.floating,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  title: { flex: 1 },
  button: { marginTop: presets[3] },
});
