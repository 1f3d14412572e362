/**
 * Takes percent off price, unrounded: 495 less 20 percent is 396.
 */
export const getDiscountedPrice = (price: number, percent: number) => (price * (100 - percent)) / 100;
