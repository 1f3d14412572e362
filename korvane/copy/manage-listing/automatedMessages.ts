export const automatedMessages = {
  title: 'Automated Messages',
  description: 'Here’s a list of events you can set automated messages for',
  setup: 'Set up',
  edit: 'Edit',
  editDescription: {
    bookingConfirmation: 'Let users know what to expect now that they’ve paid and their booking is confirmed',
    checkIn: "Let users know what to expect now that they've checked in",
    checkOut: 'Let users know what to expect now that their reservation is complete',
  },
  addDetailsCta: 'Add details',
  seeAll: 'See all automated messages',
  addDetails: {
    title: 'Add details',
    description:
      'Details are personal information that changes from guest to guest, such as their name or check-in date.',
    cta: 'Continue',
  },
} as const;
