import { Button, colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';

export type HostCancelFooterProps = {
  infoLabel?: string;
  primaryAction?: () => void;
  primaryActionLabel?: string;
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
  return (
    <View style={styles.footer}>
      {infoLabel && (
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
        <Button variant="ghost" size="lg" fullWidth onPress={secondaryAction}>
          {secondaryActionLabel}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    gap: presets[2],
    paddingTop: presets[3],
    paddingBottom: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    borderTopWidth: 1,
    borderTopColor: colors['border-secondary'],
  },
  info: { textAlign: 'center', paddingBottom: presets[1] },
  button: { borderRadius: radius.sm },
  idle: { opacity: 0.2 },
});
