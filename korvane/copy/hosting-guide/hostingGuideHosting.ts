export const hostingGuideHosting = {
  hostingTitle: 'How to be a great Host',
  hostingIntro:
    'Great reviews come from visits that feel smooth and easy. Guests want clear messages, a warm check-in and a space that matches the listing.',
  hostingPhaseReachOut: 'When guests reach out',
  hostingReachOutHeading: 'Respond quickly',
  hostingReachOutBody:
    "Guests often have a question or two before they book. A fast, helpful answer tells them they're in good hands.",
  hostingReachOutTip: "The more complete your listing is, the fewer questions you'll get.",
  hostingReachOutImageOverlay: 'Can we order snacks to the pool? 🍕',
  hostingConfirmedImageOverlay: "We're so excited to host you! 🎉",
  hostingPhaseConfirmed: 'Booking is confirmed',
  hostingConfirmedHeading: 'Make guests feel excited about booking',
  hostingConfirmedBody:
    'A quick welcome message tells guests what to expect and gets them looking forward to it. With automated responses, everyone gets the same warm hello right after booking.',
  hostingTryAutomatedResponses: 'Try automated responses',
  hostingPhaseDayOf: 'Day of booking',
  hostingDayOfHeading: 'Make sure your space is safe and clean',
  hostingDayOfBody:
    'Before guests arrive, check that everything is clean, tidy and just like your photos and description.',
  hostingPhaseArrival: 'Guest arrival',
  hostingArrivalHeading: 'Make guests feel welcome',
  hostingArrivalBody:
    "Give clear, complete access instructions, down to where to park. If you won't be there to say hello, a simple sign or a small welcome touch tells guests they're in the right place.",
  hostingArrivalTipBefore: 'Visit the ',
  hostingArrivalTipLink: 'Lagunex Store',
  hostingArrivalTipAfter: ' to get the official Lagunex welcome sign',
  hostingArrivalTip: 'Visit the Lagunex Store to get the official Lagunex welcome sign',
  hostingPhaseDuring: 'During the booking',
  hostingPrivacyHeading: 'Respect privacy',
  hostingPrivacyBody:
    'Privacy is a big part of what guests come for. Help your space feel calm, and theirs alone.',
  hostingAvailableHeading: 'Make yourself available',
  hostingAvailableBody: "You don't need to be home, but you should be easy to reach.",
  hostingPhaseAfter: 'After the booking',
  hostingReviewsHeading: 'Exchange reviews',
  hostingReviewsBody:
    'After a great visit, ask your guests for a review. Leave one for them, too, because it helps other hosts.',
  hostingNextBookingHeading: 'Get ready for the next booking',
  hostingNextBookingBody:
    'Unless you choose otherwise, there are at least 30 minutes between reservations. Use them to reset your space.',
  hostingReviewsImageOverlayTitle: 'Amazing host!',
  hostingShopTipLabel: 'Tip',
  hostingShopTipTitle: 'Small touches matter',
  hostingShopTipBody:
    "A welcome sign, a short note or a special request granted makes a visit one to remember. You'll find Lagunex touches for your space in our shop.",
  hostingVisitLagunexShop: 'Visit Lagunex Shop',
  hostingNext: 'Next',
  hostingBack: 'Back',
} as const;
