/**
 * Words the Welcome Kit offer as two choices joined by `or`: ordering the kit from the store, or
 * downloading the paper signs for free. `cost` is finished text with its currency sign, not a
 * number to reckon with.
 */
export const welcomeKit = {
  title: "You're eligible for the Welcome Kit!",
  description: 'Add a personal touch with a Lagunex Welcome Kit—small details go a long way with guests.',
  order: {
    title: 'Order Host Welcome Kit',
    cost: '$60.00',
    seeWhatsIncluded: "See what's included",
    items: {
      poolBall: 'Lagunex Pool Ball',
      fenceSign: 'Fence Sign',
      lawnSign: 'Lawn Sign',
      stickers: 'Stickers',
      paperSigns: 'Paper Signs',
    },
    cta: 'Go to Store',
  },
  or: 'OR',
  download: { title: 'Download paper signage', cost: 'Free', cta: 'Download now' },
  footer: 'Done',
} as const;
