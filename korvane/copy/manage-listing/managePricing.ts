/** `changeCta` ends the sentence that it stands in, so no description has a full stop of its own. */
export const managePricing = {
  title: 'Pricing',
  changeScheme: {
    tiered: {
      title: "You're using tiered pricing",
      description:
        'This is the best way to set competitive prices for parties of all sizes.  To set one price with additional guest fees or offer a full day price, you can {{changeCta}}',
      changeCta: 'change your pricing method.',
    },
    perGuest: {
      title: "You're using per-guest pricing",
      description:
        'This is a solid option for hosts who only take small bookings.  To host more than 10 guests or offer a full day price, you can {{changeCta}}',
      changeCta: 'change your pricing method.',
    },
    daily: {
      title: "You're using flat pricing",
      description:
        'This is a solid option for hosts who mainly take large bookings and events.  To host groups smaller than 30 guests, you can {{changeCta}}',
      changeCta: 'change your pricing method.',
    },
  },
  perGuest: {
    base: 'Base price',
    additional: {
      title: 'Additional guest fee',
      description: 'Hourly fee you’ll charge {{perGuest}} for bookings larger than {{numberOfGuestsCta}}',
      perGuest: 'per guest',
      guest: 'guest',
    },
  },
  changeModal: {
    title: 'Change pricing method',
    tiered: {
      title: 'Tiered pricing',
      description: 'Set prices by group size - best way to set prices for most hosts.',
    },
    perGuest: {
      title: 'Per-guest pricing',
      description: 'Charge for each individual guest. Not recommended for large groups.',
    },
    daily: {
      title: 'Full day pricing',
      description: 'Charge a flat full day rate — best for venues hosting regular events.',
    },
    cta: 'Continue',
  },
} as const;
