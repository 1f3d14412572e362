export const promotions = {
  title: 'Promotions',
  description: 'Turn on targeted discounts to boost your bookings',
  discounts: {
    weekday: {
      title: 'Weekday promotion',
      description: 'Cut your rate between Mon and Thu, when bookings are a bit slow.',
    },
    offPeak: {
      title: 'Off peak promotion',
      description: 'Offer discounts for guests before 12:00 PM and after 7:00 PM.',
    },
    sameDay: {
      title: 'Same day promotion',
      description: 'Turn open time today into bookings with a same-day discount.',
    },
    dropOff: {
      title: 'Drop off promotion',
      description: 'When guests are drop off at check out, send a promo to get them back',
    },
    longBooking: {
      title: 'Long booking promotion',
      description: 'of a discount for bookings longer than 6 hours.',
    },
  },
} as const;
