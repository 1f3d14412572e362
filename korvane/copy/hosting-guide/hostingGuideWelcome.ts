export const hostingGuideWelcome = {
  welcomeTitle: 'Welcome to the Lagunex host community',
  welcomeIntro:
    "Hosting is simple, and it fits around your life. You decide when you're open, what you charge and what kind of visit you offer. We help with payments, support and protection, and we bring you the guests.",
  welcomeHowItWorks: 'How Lagunex works',
  welcomeStep1Label: 'Step 1',
  welcomeStep1Title: 'Guests discover your space and request a booking.',
  welcomeStep2Label: 'Step 2',
  welcomeStep2Title: 'You review requests',
  welcomeStep2BodyPrefix: 'Or turn on ',
  welcomeStep2InstantBook: 'Instant Book',
  welcomeStep2BodySuffix: ' to let guests book automatically.',
  welcomeStep3Label: 'Step 3',
  welcomeStep3Title: 'Guests show up and enjoy their time at your space.',
  welcomeStep4Label: 'Step 4',
  welcomeStep4Title: 'You get paid!',
  welcomeStep4Body:
    'Your earnings are deposited automatically through Stripe 24-48 hours after each booking.',
  welcomeTipLabel: 'Tip',
  welcomeTipTitle: "It's okay to go at your own pace",
  welcomeTipBody:
    "Many hosts start with just a few bookings and see how it feels. You don't have to do everything at once.",
  welcomeNext: 'Next',
  welcomeBack: 'Back',
} as const;
