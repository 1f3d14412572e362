/**
 * Holds the wording of the rules for a stay, as pairs of title and text in reading order, and a
 * warning about breaking them.
 */
export const reservationRules = [
  {
    title: 'Treat the space with care',
    text: 'Leave the space as you found it and treat the space as if it were your own.',
  },
  {
    title: 'Respect the neighborhood',
    text: "Be considerate of the host's neighbors. Arrive politely and keep volume levels low.",
  },
  {
    title: 'Don’t allow more guests than specified',
    text: 'Bringing more guests than specified may result in early termination of the reservation and incur additional penalty, not good!',
  },
  {
    title: 'Enjoy! Oh and check out on time',
    text: 'Time flies when you’re having fun. Make sure to be outside of the listing area by your check out time.',
  },
];

/**
 * Speaks of all the rules at once, so it is kept apart from the list.
 */
export const WARNING =
  'Violating any of these rules may result in penalty, termination of booking, and an automatic removal from platform.';
