export const hostingGuidePricing = {
  pricingTitle: 'Getting your price just right',
  pricingIntro:
    "Your price matters most when you're just starting out. A competitive rate brings you momentum, reviews and a feel for what guests will pay.",
  pricingSlowTitle: 'Overpriced pools have slow starts',
  pricingSlowBody:
    'A slightly lower price gets you booked faster at first. Raise it as your reviews come in.',
  pricingTipsTitle: 'Tips for pricing your space',
  pricingTip1Title: 'Start with lower prices as you build your listing',
  pricingTip1Body:
    'A lower starting price brings in early bookings, and with them trust and your first reviews.',
  pricingTip1Cta: 'Go to pricing',
  pricingTip2Title: 'Compare your price with other local pools',
  pricingTip2Body: 'Look at what pools in your area charge, and keep your own price competitive.',
  pricingTip2Cta: 'Browse local pools',
  pricingTip3Title: 'Use Vexta AI when you want pricing guidance',
  pricingTip3Body:
    'Vexta looks at your photos, your listing and your local market, and suggests a price that makes sense.',
  pricingTip3Cta: 'Ask Vexta',
  pricingTip4Title: 'Use advanced pricing to discount off-peak hours and weekdays',
  pricingTip4Body: 'Small discounts at slow times fill the gaps in your calendar and bring in new guests.',
  pricingTip4Cta: 'Set advanced pricing',
  pricingOverlayTier1Guests: '5 to 10 guests',
  pricingOverlayTier1Rate: '$100/hr',
  pricingOverlayGuests: '11 to 20 guests',
  pricingOverlayRate: '$150/hr',
  pricingOverlayTier1FinalRate: '$70/hr',
  pricingOverlayTier2FinalRate: '$80/hr',
  pricingNext: 'Next',
  pricingBack: 'Back',
} as const;
