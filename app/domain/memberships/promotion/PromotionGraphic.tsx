/*
 * Draws the summer pass's picture for one reserved name, and takes any other name as an icon's.
 */
import PassCard from 'korvane/assets/passes/summer-pass-card-alternate.svg';
import { LagunexSvg } from '@/components';

export const SUMMER_PASS_GRAPHIC = 'KorvaneSummerPassCardAlternate';

export function PromotionGraphic({ name }: { name: string }) {
  return name === SUMMER_PASS_GRAPHIC ? (
    <PassCard aria-hidden width={75} height={53} />
  ) : (
    <LagunexSvg icon={name} />
  );
}
