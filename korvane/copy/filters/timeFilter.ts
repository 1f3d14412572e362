/**
 * Holds the time filter's wording for specific times and for flexible windows. The keys morning,
 * afternoon and evening recur in both sets of start titles and in `windows`.
 * `getFlexibleTimeWindowTitle` looks titles up by them, so a new window needs an entry in the
 * desktop and the mobile set alike.
 */
export const timeFilter = {
  toggle: { specific: 'Specific', flexible: 'Flexible' },
  specific: {
    checkIn: 'Check in',
    checkOut: 'Check out',
    to: 'to',
    tolerance: { exact: 'Exact time', oneHour: '± 1 hour', twoHours: '± 2 hours', threeHours: '± 3 hours' },
  },
  flexible: {
    hoursTitle: 'How many hours do you want to swim?',
    bookingHoursTitle: 'How many hours do you want to book?',
    timeWindowAnytime: 'Go anytime of the day',
    timeWindowStartDesktop: {
      morning: 'Start booking in the morning',
      afternoon: 'Start booking in the afternoon',
      evening: 'Start booking in the evening',
    },
    timeWindowStartMobile: {
      morning: 'Go in the morning',
      afternoon: 'Go in the afternoon',
      evening: 'Go in the evening',
    },
    windows: {
      morning: { label: 'Morning', range: '8 AM – 12 PM' },
      afternoon: { label: 'Afternoon', range: '12 PM – 5 PM' },
      evening: { label: 'Evening', range: '5 PM – 12 AM' },
    },
  },
} as const;
