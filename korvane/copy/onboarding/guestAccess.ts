export const guestAccess = {
  title: 'How will guests access your pool?',
  questions: {
    whenToShare: {
      title: 'When should guest receive your address?',
      checkInHint: 'Guests are prompted to "Check in" through the app 24 hours before their booking.',
      options: {
        immediately: 'Upon booking confirmation',
        twentyFourHours: 'Upon guest check in',
        fourtyEightHours: '48 hours before check in',
      },
    },
    checkIn: {
      title: 'How should guest check in?',
      options: {
        willGreet: 'Someone will check them in',
        willNotGreet: 'Follow self serve instructions',
      },
    },
    guestsEnter: {
      title: 'How will guests enter the property?',
      options: { side: 'Side entrance', front: 'Front door', other: 'Other' },
    },
    accessInstructions: {
      title: 'Add detailed access instructions',
      optional: 'Optional',
      required: 'Required',
      placeholder: 'Door codes, ring the bell upon arrival, etc.',
      cta: 'Add photos',
    },
  },
} as const;
