export const hostingGuideBookings = {
  bookingsTitle: 'Maximizing your visibility in search',
  bookingsIntro:
    'How you handle requests decides how often guests see you, and how many of them book. The best setup keeps you quick to answer without wearing you out.',
  bookingsDoTitle: 'What to do',
  bookingsDontTitle: 'What not to do',
  bookingsCalendarTitle: 'Make sure calendar is up to date',
  bookingsCalendarBody:
    'Sync your other calendars, block the times you need for yourself and set how far ahead guests can book.',
  bookingsCalendarCta: 'Manage calendar',
  bookingsInstantTitle: 'Enable Instant Book',
  bookingsInstantBody: 'Guests are 80% more likely to book when they are accepted automatically.',
  bookingsInstantCta: 'Try it',
  bookingsInstantLearnMore: 'Learn more',
  bookingsInstantExpandEarningTitle: 'Earning benefits',
  bookingsInstantExpandEarningBody:
    'Listings with Instant Book often rank higher, get booked faster and are seen by more guests.',
  bookingsInstantExpandCustomTitle: 'Customizability',
  bookingsInstantExpandCustomIntro:
    'Many hosts let small groups book instantly and approve larger ones themselves. You decide what is accepted automatically by:',
  bookingsInstantExpandCustomBullet1: 'How far in advance guests book',
  bookingsInstantExpandCustomBullet2: 'Group size',
  bookingsInstantExpandCustomBullet3: 'When manual approval is still required',
  bookingsInstantExpandManualTitle: 'Manual booking',
  bookingsInstantExpandManualBodyLead:
    'Instant Book is up to you. Many successful hosts accept every booking by hand.',
  bookingsInstantExpandManualBodyNote:
    'If you approve by hand, answer within 12 hours, and within 1 hour when the request is for the same day. Fast replies and a high approval rate lift your place in search. Slow replies and declined requests lower it.',
  bookingsAcceptTitle: 'Accept booking requests quickly',
  bookingsAcceptBody: 'Requests expire after 12 hours, and same-day requests after just 60 minutes.',
  bookingsNotifyTitle: 'Turn notifications on',
  bookingsNotifyBody: 'Turn on text, email and push notifications so you never miss a request or a message.',
  bookingsNotifyCta: 'Manage notifications',
  bookingsCancelTitle: 'Cancel confirmed bookings',
  bookingsCancelBody: 'If something comes up, try to find another time that works for your guests instead.',
  bookingsDeclineTitle: 'Decline booking requests',
  bookingsDeclineBody:
    "Decline only when a request really doesn't fit your space. Too many declined requests work against you.",
  bookingsExpireTitle: 'Let requests expire',
  bookingsExpireBody:
    'A quick yes or no is kinder than a request left waiting. Every one that expires is a booking missed.',
  bookingsWarning:
    'Canceled, declined and expired bookings all lower your listing in search. Open your calendar only when you are ready for guests, so that nothing slows your growth.',
  bookingsNext: 'Next',
  bookingsBack: 'Back',
} as const;
