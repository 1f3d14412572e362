/*
 * Draws a fixed message on a pill with a blue gradient, whatever texts the request brings.
 */
import { colors, LinearGradient, presets, Text } from 'korvane';
import { StyleSheet } from 'react-native';
import { OutlineGlyphIcon } from '@/components/icon/OutlineGlyphIcon';
import { moderateScale } from '@/components/theme/scaling';
import { ToastCard } from './ToastCard';
import type { ToastDrawingProps } from './ToastDrawingProps';

const MESSAGE = 'Invites sent!';
/**
 * Half of the card's least height of 44, which makes its ends round. The gradient repeats the
 * radius because the card does not clip its children.
 */
const RADIUS = 22;

export function InvitesSent({ isVisible }: ToastDrawingProps) {
  return (
    <ToastCard message={MESSAGE} isVisible={isVisible} style={styles.card}>
      <LinearGradient colors={['#007AEB', '#00B2FF']} start={[0, 0.5]} end={[1, 0.5]} style={styles.water} />
      <OutlineGlyphIcon name="checkcircle" size={moderateScale(24)} color={colors.white} />
      <Text weight="extrabold" color="white">
        {MESSAGE}
      </Text>
    </ToastCard>
  );
}

/**
 * `ToastCard` applies this style last, so the automatic width replaces its usual 90% and the pill
 * fits its words.
 */
const styles = StyleSheet.create({
  card: {
    width: 'auto',
    minWidth: 200,
    minHeight: 2 * RADIUS,
    justifyContent: 'center',
    gap: presets[2],
    paddingVertical: presets[2],
    borderRadius: RADIUS,
  },
  water: { ...StyleSheet.absoluteFill, borderRadius: RADIUS },
});
