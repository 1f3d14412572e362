// The card brands, 40 by 26, each an image's `source`.
export const american: number = require('@/assets/cards/american.png');
/**
 * React Native's bundler turns a required picture into an asset number, hence the annotation. The
 * path must be a literal string for the bundler to find it.
 */
export const dinnerclub: number = require('@/assets/cards/dinnerclub.png');
export const discover: number = require('@/assets/cards/discover.png');
export const jcb: number = require('@/assets/cards/jcb.png');
export const mastercard: number = require('@/assets/cards/mastercard.png');
export const union: number = require('@/assets/cards/union.png');
export const visaCard: number = require('@/assets/cards/visa-card.png');
