export const hostingGuideListing = {
  listingTitle: 'Building a listing that books',
  listingSubtitle:
    'Your listing is your storefront. The clearer and more inviting it is, the easier it is to book.',
  listingSectionTitle: 'Keys to a great listing',
  listingProfileTitle: 'Complete your host profile',
  listingProfileBody:
    'Add a photo of yourself and a short bio to verify your profile. Guests like to know who is welcoming them.',
  listingProfileCta: 'View profile',
  listingPhotosTitle: 'Take great photos',
  listingPhotosBody:
    'Add at least 10 strong photos that show your space the way guests will use it. Videos help, too.',
  listingPhotosCta: 'View photos',
  listingVideoTitle: 'Add a video walkthrough',
  listingVideoBody:
    'A short walk through your space lets guests picture how everything fits together before they book.',
  listingVideoCta: 'Add video',
  listingDescTitle: 'Descriptions help you stand out',
  listingDescBody:
    "Write something fun, with the details that make your place yours. If the words won't come, Vexta AI can help.",
  listingRulesTitle: 'Set rules for your space',
  listingRulesBody: 'With clear rules, everyone knows what to expect before the booking is made.',
  listingAmenitiesTitle: 'Show off what you have',
  listingAmenitiesBody:
    'Towels, sunscreen, shade, speakers or pool toys make your listing stand out. Be specific, and leave nothing out.',
  listingTipLabel: 'Tip',
  listingTipTitle: 'Photos and videos are everything',
  listingTipBody:
    'Listings with 10 or more photos and clear amenities get booked more. If you can, add a short video walkthrough.',
  listingTipCta: 'View photo guide',
  listingNext: 'Next',
  listingBack: 'Back',
} as const;
