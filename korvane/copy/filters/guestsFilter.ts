/**
 * Holds the guest filter's wording. `{{max}}` is a placeholder within the text, and pets, unlike
 * the other guest types, have no subtitle.
 */
export const guestsFilter = {
  toggle: { less: '15 or less', more: 'Over 15' },
  guestTypes: {
    adults: { title: 'Adults', subtitle: 'Ages 13+' },
    children: { title: 'Children', subtitle: 'Ages 2 - 12' },
    infants: { title: 'Infants', subtitle: 'Younger than 2' },
    pets: { title: 'Pets' },
  },
  more: {
    guests: { title: 'Guests', subtitle: 'Max {{max}} guests' },
    mustAllowPets: 'Must allow pets',
    mustAllowChildren: 'Must allow children',
  },
} as const;
