/*
 * Draws one numbered step of a deposit explanation: a picture on a tinted panel with a badge at
 * its corner, then an optional title and the description. The number comes from the parent, which
 * also sets the order.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import type { DepositStep } from './depositSteps';

const PICTURE_HEIGHT = 80;
/**
 * Subtracted at the top and the left alike, so the badge sticks out over the panel's corner;
 * clipping the panel would cut it off.
 */
const BADGE_OVERLAP = presets[2];

/**
 * A title or emphasis that is null or empty is left out. The emphasis sits inside the
 * description's own text, so it runs on in the same line and wraps with it.
 */
export function DepositStepCard({ number, step }: { number: number; step: DepositStep }) {
  return (
    <View style={styles.step}>
      <View style={styles.panel}>
        <LagunexSvg icon={step.icon} height={PICTURE_HEIGHT} />
        <View style={styles.badge}>
          <Text preset="caption" weight="bold" color="white">
            Step {number}
          </Text>
        </View>
      </View>
      {!!step.title && (
        <Text weight="bold" style={styles.centred}>
          {step.title}
        </Text>
      )}
      <Text preset="subheadline" color="secondary" style={styles.centred}>
        {step.description}
        {!!step.emphasis && (
          <Text preset="subheadline" weight="bold" color="secondary">
            {' '}
            {step.emphasis}
          </Text>
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: presets[2] },
  panel: {
    alignItems: 'center',
    paddingVertical: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  badge: {
    position: 'absolute',
    top: -BADGE_OVERLAP,
    left: -BADGE_OVERLAP,
    paddingVertical: presets[1],
    paddingHorizontal: presets[2] + presets[1],
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  centred: { textAlign: 'center' },
});
