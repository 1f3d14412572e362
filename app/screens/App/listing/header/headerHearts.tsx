/*
 * Draws the two states of the favourite heart at one size, so switching shifts nothing.
 */
import { colors } from 'korvane';
import { LagunexSvg } from '@/components';

const SIZE = 22;

export const FilledHeart = () => <LagunexSvg icon="HeartRed" width={SIZE} height={SIZE} />;
export const UnfilledHeart = () => (
  <LagunexSvg icon="Heart" width={SIZE} height={SIZE} color={colors['text-primary']} />
);
