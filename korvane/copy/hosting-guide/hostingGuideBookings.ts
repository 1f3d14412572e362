/**
 * Holds the text of the hosting guide's page on bookings, as one flat object whose key prefixes do
 * the grouping. After the intro come things to do (calendar, Instant Book, quick answers,
 * notifications), then things to avoid (canceling, declining, letting requests expire), a closing
 * warning and the navigation labels. The Instant Book part has three further sections, on
 * earnings, custom settings and manual booking. The intro to the custom settings ends in a colon
 * and is completed by its three bullets, so they must be shown together and in order.
 */
export const hostingGuideBookings = {
  bookingsTitle: 'Maximizing your visibility in search',
  bookingsIntro:
    'How you handle requests shapes your place in search, your response rate and how many guests book. The best setup keeps you quick to reply and at ease.',
  bookingsDoTitle: 'What to do',
  bookingsDontTitle: 'What not to do',
  bookingsCalendarTitle: 'Make sure calendar is up to date',
  bookingsCalendarBody:
    'Sync your other calendars, block the times you need for yourself and set how far ahead guests can book.',
  bookingsCalendarCta: 'Manage calendar',
  bookingsInstantTitle: 'Enable Instant Book',
  bookingsInstantBody: 'Guests are 80% more likely to book when you accept them automatically.',
  bookingsInstantCta: 'Try it',
  bookingsInstantLearnMore: 'Learn more',
  bookingsInstantExpandEarningTitle: 'Earning benefits',
  bookingsInstantExpandEarningBody:
    'Listings with Instant Book often rank higher, get booked faster and are seen by more guests.',
  bookingsInstantExpandCustomTitle: 'Customizability',
  bookingsInstantExpandCustomIntro:
    'Many hosts let small groups book instantly and approve larger ones themselves. You decide when Instant Book applies by setting:',
  bookingsInstantExpandCustomBullet1: 'How far in advance guests book',
  bookingsInstantExpandCustomBullet2: 'Group size',
  bookingsInstantExpandCustomBullet3: 'When manual approval is still required',
  bookingsInstantExpandManualTitle: 'Manual booking',
  bookingsInstantExpandManualBodyLead:
    'Instant Book is optional. Many successful hosts accept every booking themselves.',
  bookingsInstantExpandManualBodyNote:
    'If you approve requests yourself, answer as soon as you can. Fast replies and a high approval rate lift your place in search. Slow replies and declined requests lower it.',
  bookingsAcceptTitle: 'Accept booking requests quickly',
  bookingsAcceptBody: 'Each request shows how long you have to answer.',
  bookingsNotifyTitle: 'Turn notifications on',
  bookingsNotifyBody: 'Turn on text, email and push notifications so you never miss a request or a message.',
  bookingsNotifyCta: 'Manage notifications',
  bookingsCancelTitle: 'Cancel confirmed bookings',
  bookingsCancelBody: 'If something comes up, try to find another time that works for your guests instead.',
  bookingsDeclineTitle: 'Decline booking requests',
  bookingsDeclineBody:
    "Decline only when a request really doesn't fit your space. Too many declines work against you.",
  bookingsExpireTitle: 'Let requests expire',
  bookingsExpireBody:
    'A quick yes or no is kinder than a request left waiting. Every request that expires is a missed booking.',
  bookingsWarning:
    "Canceled, declined and expired bookings all lower your listing in search. Open your calendar only when you're ready for guests, so nothing slows your growth.",
  bookingsNext: 'Next',
  bookingsBack: 'Back',
} as const;
