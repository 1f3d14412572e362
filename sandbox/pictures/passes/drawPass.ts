/*
 * Turns a `PassArt` into finished stickers: its scene as the wide hero, its emblem on a small
 * card, or the three cards of a sport in a fan, where the standard card is painted last and so
 * lies in front.
 */
import { fade, place, sticker } from '../kit/sticker';
import { circle, rect, stroke } from '../kit/svg';
import type { PassArt } from './passArt';
import { tones, WHITE } from './tones';

type Tiers = Record<'standard' | 'pro' | 'vip', PassArt>;

function card({ card: stock, emblem }: PassArt) {
  // Compares the array itself, not its colours: a copy of `tones.night` would get white trim and
  // no gold rim.
  const trim = stock === tones.night ? tones.gold[1] : WHITE;
  return [
    rect(-16, -26, 32, 52, stock === tones.night ? fade(...tones.gold) : stock[2], 6),
    rect(-15, -25, 30, 50, fade(...stock), 5),
    stroke('M-3.5-20.5h7', trim, 2, 0.7),
    circle(0, -3, 13, WHITE, 0.16),
    place({ y: -3, scale: 0.21 }, emblem()),
    stroke('M-8 15H8M-4 19.5H4', trim, 2),
  ];
}

export const drawHero = (art: PassArt) => sticker(225, 146, art.scene());

export const drawCard = (art: PassArt) => sticker(32, 52, card(art));

/** A sport's three cards, fanned out. */
export const drawCards = ({ standard, pro, vip }: Tiers) =>
  sticker(64, 64, [
    place({ x: -12, y: 2, turn: -15, scale: 0.88 }, card(pro)),
    place({ x: 12, y: 2, turn: 15, scale: 0.88 }, card(vip)),
    place({ scale: 1.08 }, card(standard)),
  ]);
