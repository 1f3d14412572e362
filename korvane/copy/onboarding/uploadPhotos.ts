/**
 * Words the photo step, from an empty gallery to a filled one. The subtitle is picked twice, first
 * by whether there are photos and then by screen: a mobile gallery with photos reads 'Drag to
 * re-order.' Under `upload`, the mobile wording has keys of its own beside the desktop ones.
 */
export const uploadPhotos = {
  title: 'Add photos',
  titleWithImages: "Here's your listing gallery!",
  subtitle: {
    withPhotos: {
      desktop: 'You need at least 3 photos to continue. Drag to re-order',
      mobile: 'Drag to re-order.',
    },
    withoutPhotos: {
      desktop: '',
      mobile: 'Upload at least 5 of your space. The more the merrier!',
    },
  },
  seeGuide: 'See photo guide',
  coverPhoto: {
    title: 'Cover photo',
    suggestion: 'This is your most important photo. Make this your favorite photo!',
  },
  upload: {
    title: 'Upload from files or drag photos here.',
    mobileTitle: 'Upload from gallery or take photos now',
    cta: 'Upload photos',
    mobileCta: 'Add photos',
    qrCode: {
      title: 'Add photos from your phone',
      description:
        'Scan the QR code to upload photos from your phone. Then refresh this page on your laptop to continue.',
      cta: 'Text me, instead',
    },
    addMoreDesktop: 'Add more',
    addMoreMobile: 'Add more photos',
    makeCoverPhoto: 'Make cover photo',
    deletePhoto: 'Delete',
  },
} as const;
