/*
 * Draws the bottom bar of a host's decline or cancel step: an optional note, a filled main button
 * and a plainer second one, in that order. The labels and actions come from the step through its
 * layout, and the bar itself holds no state. It follows the keyboard, giving up the note and the
 * space for the screen's lower inset while the host types.
 */
import { Button, presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { useIsTyping } from '@/components/frames/useIsTyping';
import { CentredText } from '@/components/text/CentredText';

export type HostCancelFooterProps = {
  infoLabel?: string;
  primaryAction?: () => void;
  primaryActionLabel?: string;
  primaryActionDisabled?: boolean;
  /**
   * The step layout sets this from its own sending flag after spreading the footer's props, so a
   * value passed by a step through that layout is overwritten.
   */
  primaryActionBusy?: boolean;
  secondaryAction?: () => void;
  secondaryActionLabel?: string;
};

/** A button stands here only with both its label and its action. */
export function HostCancelFooter({
  infoLabel,
  primaryAction,
  primaryActionLabel,
  primaryActionDisabled = false,
  primaryActionBusy,
  secondaryAction,
  secondaryActionLabel,
}: HostCancelFooterProps) {
  const { bottom } = useSafeAreaInsets();
  const isTyping = useIsTyping();

  // With the keyboard up, the inset isn't needed. Otherwise the larger value counts: an inset of 0
  // still leaves presets[3] below the buttons.
  return (
    <LinedFooter style={{ paddingBottom: isTyping ? presets[3] : Math.max(bottom, presets[3]) }}>
      {infoLabel && !isTyping && (
        <CentredText preset="subheadline" color="secondary" style={styles.info}>
          {infoLabel}
        </CentredText>
      )}
      {primaryActionLabel && primaryAction && (
        <Button
          variant="primary"
          size="lg"
          buttonStyle="capsule"
          fullWidth
          typographyProps={{ weight: 'bold' }}
          disabled={primaryActionDisabled}
          isBusy={primaryActionBusy}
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
    </LinedFooter>
  );
}

const styles = StyleSheet.create({
  info: { paddingBottom: presets[1] },
  // A small phone breaks the longest label.
  button: { paddingVertical: presets[1] },
  idle: { opacity: 0.2 },
});
