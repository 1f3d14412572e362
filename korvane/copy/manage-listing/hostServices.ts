export const hostServices = {
  title: 'Host services',
  description: 'Add prices to select amenities or add a few add-on services of your own.',
  cta: 'Add a host service',
  modal: {
    cta: 'Continue',
    customTitle: 'Custom service',
    title: {
      label: 'Title',
      placeholder: 'e.g. Pool party decorations',
      placeholderElsewhere: 'e.g. Party decorations',
    },
    description: {
      label: 'Description',
      placeholder: 'I set the pool to 72 degrees in the winter.',
      placeholderElsewhere: 'I have everything ready when you arrive.',
    },
    isFree: {
      label: 'Complimentary or paid?',
      options: { complimentary: 'Complimentary', paid: 'Paid' },
    },
    pricing: { label: 'Pricing', options: { flatRate: 'Flat rate', hourlyRate: 'Hourly' } },
    advanceNotice: {
      label: 'Do you need advance notice?',
      options: {
        no: 'No advance notice',
        twentyFourHours: '24 hours in advance',
        fortyEightHours: '48 hours in advance',
      },
    },
  },
} as const;
