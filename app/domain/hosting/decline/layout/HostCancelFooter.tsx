/*
 * Draws the bottom of a step: an optional line of information, then a primary and a secondary
 * button. It follows the keyboard through a small hook, and while the keyboard is up it hides the
 * information and gives up the extra room for the safe area.
 */
import { Button, colors, presets, radius, Text } from 'korvane';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing } from '@/components';

export type HostCancelFooterProps = {
  /**
   * Hidden while the keyboard is up, so nothing the host must read while typing belongs here.
   */
  infoLabel?: string;
  primaryAction?: () => void;
  primaryActionLabel?: string;
  /**
   * Blocks the press and also fades the button to an opacity of 0.2. The secondary button has no
   * such switch.
   */
  primaryActionDisabled?: boolean;
  secondaryAction?: () => void;
  secondaryActionLabel?: string;
};

/** A button stands here only with both its label and its action. */
export function HostCancelFooter({
  infoLabel,
  primaryAction,
  primaryActionLabel,
  primaryActionDisabled = false,
  secondaryAction,
  secondaryActionLabel,
}: HostCancelFooterProps) {
  const { bottom } = useSafeAreaInsets();
  const isTyping = useIsTyping();

  // The bottom padding is the larger of the inset and the preset, not their sum. If the preset
  // were 12, an inset of 34 would give 34 and an inset of 0 would give 12. With the keyboard up it
  // is the preset alone.
  return (
    <View style={[styles.footer, { paddingBottom: isTyping ? presets[3] : Math.max(bottom, presets[3]) }]}>
      {infoLabel && !isTyping && (
        <Text preset="subheadline" color="secondary" style={styles.info}>
          {infoLabel}
        </Text>
      )}
      {primaryActionLabel && primaryAction && (
        <Button
          variant="primary"
          size="lg"
          fullWidth
          typographyProps={{ weight: 'bold' }}
          disabled={primaryActionDisabled}
          onPress={primaryAction}
          style={[styles.button, primaryActionDisabled && styles.idle]}
        >
          {primaryActionLabel}
        </Button>
      )}
      {secondaryActionLabel && secondaryAction && (
        <Button
          variant="ghost"
          size="lg"
          fullWidth
          typographyProps={{ color: 'text-secondary' }}
          onPress={secondaryAction}
        >
          {secondaryActionLabel}
        </Button>
      )}
    </View>
  );
}

/** While the keyboard is up, a small phone has no room but for the field and its button. */
function useIsTyping() {
  // Asks once at the start, because a footer that mounts with the keyboard already up gets no
  // event for it.
  const [isTyping, setIsTyping] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsTyping(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsTyping(false)),
    ];
    // Both listeners go when the footer unmounts, or they would keep setting the state of a footer
    // that is gone.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isTyping;
}

const styles = StyleSheet.create({
  footer: {
    gap: presets[2],
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    borderTopWidth: 1,
    borderTopColor: colors['border-secondary'],
  },
  info: { textAlign: 'center', paddingBottom: presets[1] },
  // A small phone breaks the longest label.
  button: { borderRadius: radius.sm, paddingVertical: presets[1] },
  idle: { opacity: 0.2 },
});
