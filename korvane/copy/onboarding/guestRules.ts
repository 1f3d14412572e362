export const guestRules = {
  guestCategories: {
    title: "Bookings you'll attract:",
    mobileTitle: 'Type of bookings your pool supports',
    options: {
      familySwims: { title: 'Family swims', value: 'Most common' },
      kidsBirthdays: { title: "Kid's birthdays", value: 'High overall value' },
      petSwims: { title: 'Pet swims', value: 'High long-term value' },
    },
  },
} as const;
