export const acceptInstantBookings = {
  title: 'Would you like to accept bookings instantly?',
  mobileTitle: 'Accept instant bookings?',
  description: 'Save time and effort by skipping manual approval for each booking',
  info: 'Each request shows how long you have to answer.',
  instantBooking: {
    title: 'Instant booking',
    description: 'Auto-accept requests up to {{guests}} and at least {{buffer}} before the booking.',
  },
  requestOnly: {
    title: 'Request only',
    description: 'Accept every booking request manually.',
  },
  verifiedUsers: {
    title: 'Hybrid',
    description:
      'Auto-accept requests for {{verifiedGuests}} up to {{guests}} and at least {{buffer}} before the booking time.',
  },
  chooseRequestModal: {
    beforeYouChoose: {
      title: "Before you choose 'Request only'",
      description:
        'Most guests prefer instant booking, and request-only listings rank lower in search. Please keep in mind:',
      items: {
        visibility: { title: 'Your search visibility may be reduced' },
        choice: { title: '88% of guests choose instant-book listings first' },
        expirations: {
          title: 'Manual approvals put you at risk to let requests expire.',
          description:
            'Expired or unaccepted requests can badly hurt your bookability score and, if they happen often, get your listing paused.',
        },
        cancellations: {
          title: 'Canceling bookings after you’ve approved them may lead to penalties on your listing.',
        },
      },
      footer: 'I understand',
    },
    allowInstantForVerified: {
      title: 'Allow instant book for verified users only?',
      description: 'Verified guests are guests who have uploaded ID and have only received 5 star reviews.',
      guests: 'Your pool will auto accept bookings up to {{guests}} at a time.',
      buffer: 'You pool request at least {{buffer}} for instant bookings.',
      footer: 'Continue',
    },
  },
  setGuests: { title: 'Set guest maximum for instant bookings', label: 'Guests' },
  setBuffer: { title: 'Set time buffer for instant bookings', label: 'Hours before booking time' },
} as const;
