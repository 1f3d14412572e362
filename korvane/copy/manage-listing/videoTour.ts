export const videoTour = {
  title: 'Add a video to your listing',
  description:
    'Listings with videos build trust and help drive more bookings. Need ideas? Check out POV and host tour examples below.',
  cta: 'Upload a video',
  mobileCta: 'Upload video',
  spaceWalkthrough: {
    title: 'POV tour example',
    description: 'Give guests a POV walkthrough of your space',
  },
  hostIntro: {
    title: 'Host tour example',
    description: 'Introduce yourself & your space  to your future guests!',
  },
  qrCode: {
    title: 'Or, add videos from your phone',
    description: 'Scan the QR code if you want to take photos or upload form your mobile device',
    cta: 'Text me, instead',
  },
} as const;
