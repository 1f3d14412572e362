/** `name` brings its own leading blank, or is empty. */
export const listingLive = {
  title: "Congrats{{name}},\nYou're live!",
  description:
    'Give your guests a smooth start: set up their check-in and order a welcome kit for your space.',
  setUpGuestCheckIn: 'Set up guest check-in',
  orderWelcomeKit: 'Get the Lagunex Welcome Kit',
  manageListing: 'Manage listing',
} as const;
