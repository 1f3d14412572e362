export const guestCount = {
  title: 'How many guests can your space accommodate?',
  subtitle: "You'll be able to set pricing based on group size later",
  numberSelectorLabel: 'Guests',
  guestCategories: {
    title: "Use cases you'll attract",
    mobileTitle: "Guests you'll attract",
    options: {
      wellness: { title: 'Wellness dips', value: 'Highest repeat' },
      familySwims: { title: 'Family swims', value: 'Most common' },
      friendSwims: { title: 'Friends & family', value: 'High value' },
      events: { title: 'Celebrations', value: 'Highest earning' },
    },
  },
} as const;
