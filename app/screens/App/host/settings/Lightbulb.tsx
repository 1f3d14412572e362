import { colors } from 'korvane';
import { LagunexSvg } from '@/components/icon/LagunexSvg';

/** The icon beside a tip. */
export const Lightbulb = () => (
  <LagunexSvg icon="Lightbulb" width={24} height={24} color={colors['accent-500']} />
);
