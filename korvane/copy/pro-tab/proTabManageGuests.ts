/**
 * Words the guest list of the Pro tab: its filters, sort orders, columns, the popup for one guest
 * and the empty states. The filter keys tie the parts together, since `filters`,
 * `emptyState.title` and `emptyState.description` are all keyed by them. Under `repeat` with
 * nobody to show, the host reads 'You currently have no repeat guests' and the advice on discount
 * codes. A new filter needs an entry in all three. Only `passholders` has a button text under
 * `emptyState.cta`, so a lookup there has to cope with none.
 */
export const manageGuests = {
  title: 'Manage guests',
  backToPro: 'Back',
  filters: {
    all: 'All guests',
    oneTime: 'One-time bookers',
    repeat: 'Repeat guests',
    favorites: 'Favorites',
    passholders: 'Pass holders',
  },
  sort: {
    title: 'Sort by',
    bookings: 'Most bookings',
    recent: 'Most recent visit',
    mostSpent: 'Most spent',
    leastSpent: 'Least spent',
  },
  columns: { name: 'Guest name', total: 'Total spent', lastVisit: 'Last visit' },
  popup: {
    messageGuest: 'Message guest',
    favorite: 'Add to favorites',
    notes: 'Notes',
    editNotes: 'Edit notes',
    addNote: 'Add a private note',
    bookings: 'Bookings',
    lastVisit: 'Last visit',
    totalSpend: 'Total spend',
    averageSwimLength: 'Average swim length',
    averageGuestCount: 'Average guest count',
    reviews: 'Recent reviews',
    moreActions: { title: 'More actions', report: 'Report guest', blockUser: 'Block user' },
    editNote: {
      title: 'Private note',
      placeholder: 'The guest likes...',
      description: 'Only you can see this note',
      cta: 'Save note',
    },
  },
  imageReplacementEmojis: ['🍒', '🍋', '🥥', '🍉', '🍊', '🍑', '🥝', '🫐'],
  emptyState: {
    title: {
      all: 'You currently have no guests',
      oneTime: 'You currently have no one-time guests',
      repeat: 'You currently have no repeat guests',
      favorites: 'You currently have no favorites',
      passholders: 'You currently have no pass holders',
    },
    description: {
      all: 'Share your pool listing with friends to increase bookings.',
      oneTime: 'Share your pool listing with friends to increase bookings.',
      repeat: 'Share discount codes with your past guests to increase repeat bookings.',
      favorites: 'Share your pool listing with friends to increase bookings.',
      passholders: 'Create a vedu zivu to earn recurring revenue.',
    },
    cta: { passholders: 'Create a vedu zivu' },
  },
} as const;

/**
 * The same table again under a wrapper, so it can be reached as `manageGuests` or as
 * `proTabManageGuests.manageGuests`. Both lead to one object.
 */
export const proTabManageGuests = { manageGuests };
