/*
 * Builds the HTML of a gift card, with the drawing inline and the amount laid over it. The page
 * has to include GIFT_STYLE, which places the amount.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { escapeHtml } from './webPage';

/** The card that the app shows to whoever sends it. */
const DRAWING = join(__dirname, '../../scripts/pictures/drawings/promo-card.svg');

export const GIFT_STYLE = `
  .gift { position: relative; max-width: 340px; margin: 8px auto 0; color: #FF7A45; }
  .gift svg { height: auto; margin: 0; }
  .gift strong { position: absolute; top: 15%; right: 15%; color: #fff; font-size: 32px; font-weight: 800;
    line-height: 1; transform: rotate(-4deg); }`;

/**
 * The drawing is read from disk at each call.
 */
export const giftCard = (amount: string) =>
  `<div class="gift">${readFileSync(DRAWING, 'utf8')}<strong>${escapeHtml(amount)}</strong></div>`;
