/** Where things stand on each picture, in the units of its own size. An amount is placed by its right edge. */
export const promoCardVariants = {
  default: {
    picture: require('@/assets/referrals/promo-card.png') as number,
    width: 359,
    height: 256,
    places: {
      default: { logo: { x: 42, y: 57 }, amount: { right: 305, y: 39 } },
      compact: { logo: { x: 44, y: 58 }, amount: { right: 302, y: 36 } },
    },
  },
  stories: {
    picture: require('@/assets/referrals/promo-card-stories.png') as number,
    width: 357,
    height: 258,
    places: {
      default: { logo: { x: 42, y: 58 }, amount: { right: 303, y: 40 } },
      compact: { logo: { x: 44, y: 58 }, amount: { right: 300, y: 37 } },
    },
  },
};

/** The pictures show a card that leans, and what is drawn onto it leans along. */
export const CARD_TILT = '-3.92deg';
