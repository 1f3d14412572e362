/** The photo guide walks `tips` and the shot lists in the order in which they stand. */
export const photoGuide = {
  intro: {
    title: 'Welcome to your Host Photo Guide',
    description:
      'Capturing a pool in photos can be tricky. This guide helps you take the pictures that get your listing booked.',
    takePhotos: {
      title: 'Want to upload photos from your phone?',
      description: 'Use the unique code on the next screen to continue onboarding from your phone.',
    },
  },
  footerCtaCopy: {
    intro: {
      desktop: 'Get started',
      seePhotoGuide: 'See photo guide',
      uploadPhotos: 'Upload photos now',
    },
    tips: { desktop: 'Next: Shot list', mobile: 'Next — Shot list' },
    shotList: { desktop: 'Next: Examples', mobile: 'Next — Some examples' },
    examples: { desktop: 'Add photos', mobile: 'Add photos' },
  },
  sidebar: {
    title: 'Time to show off your sparkling pool!',
    subtitle: 'Photography guide',
    mobileSubtitle: 'Photo guide',
    items: {
      intro: { desktop: 'Introduction', mobile: 'Introduction' },
      tips: { desktop: 'Photo tips', mobile: 'Tips' },
      shotList: { desktop: 'What to capture', mobile: 'Shot list' },
      examples: { desktop: 'Some examples', mobile: 'Examples' },
    },
  },
  tips: {
    title: 'The secret recipe to great photos',
    description: 'Follow these tips to ensure your photos come out perfectly every time',
    horizontal: {
      title: 'Upload quality landscape photos',
      description: 'Always hold your phone sideways when taking photos',
    },
    noPets: {
      title: 'No people, no pets',
      description: 'Unless the space is marketed as a pet-friendly listing',
    },
    sunny: {
      title: 'Take photos on a clear and sunny day',
      description: 'Wait 30 minutes before golden hour for the best lighting',
    },
    lightsOn: {
      title: 'Turn everything ON',
      description: 'Lights, fire pit, pool lighting, water features, etc.',
    },
    tidyUp: {
      title: 'Clean and tidy your space',
      description: 'Remove clutter: hoses, cleaning tools, random toys, trash bins',
    },
    lifestyleProps: {
      title: 'Add a few lifestyle props',
      description: '2 rolled towels, 2 glasses, throw blanket, etc.',
    },
  },
  captureShotList: {
    title: "Here's an organized photo to do list!",
    description:
      "Capture these photos and more to spark your guests' imagination. There's no such thing as too many pictures.",
    recommended: {
      title: 'Recommended shot list',
      coverShot: {
        title: 'Cover shot',
        description: 'This will be THE photo guests will see',
        icon: 'panorama',
      },
      multiplePoolAngles: {
        title: 'Multiple pool angles',
        description: 'Pool shots that will help your guest understand your pool size, how clean it is etc.',
        icon: 'images-two-tone',
      },
      personalityShots: {
        title: 'Personality shots',
        description: 'These pictures will make your pool stand out. Think landscaping, cool decor, and more.',
        icon: 'potted-plant',
      },
      foodAndComfortAreas: {
        title: 'Food and comfort areas',
        description:
          'Be sure to highlight the outdoor dining and lounge areas, such as the sun chairs, umbrellas, cabanas and gazebos.',
        icon: 'picnic-table',
      },
    },
    advanced: {
      title: 'Advanced shots',
      showList: 'Show list',
      hideList: 'Hide list',
      description:
        'These photos separate your listing from the rest. If you do not have these, we recommend adding them later after you publish your listing.',
      amenities: { title: 'Amenities', icon: 'flamingo' },
      additionalSpaces: { title: 'Additional spaces', icon: 'home-filled' },
      sunsetAndNightShots: {
        title: 'Sunset and night shots',
        description: 'Let your nighttime amenities shine like night lights, fire pit and pool lights.',
        icon: 'sun-horizon',
      },
      bathroomAndChangingAreas: {
        title: 'Bathroom and changing areas',
        description:
          "Take photos of the clean, well-lit bathroom and changing area you're offering to guests.",
        icon: 'toilet',
      },
      stagedOccasions: {
        title: 'Staged occasions',
        description: 'Decorate your space for different occasions',
        icon: 'confetti',
        examples: {
          birthdaySetup: { title: 'Birthday setup', description: '(balloons, cake, party table)' },
          relaxationScene: { title: 'Relaxation scene', description: '(book, sunglasses, rolled towel)' },
          familyFriendly: {
            title: 'Family-friendly',
            description: '(neatly decorated with toys, noodles, and floaties)',
          },
          petFriendly: { title: 'Pet-friendly', description: '(dog bowl + turf)' },
        },
      },
    },
  },
  examples: {
    title: 'Get inspired by these lovely hosts',
    seeMore: 'See photos',
    collapse: 'Collapse',
    items: {
      cover: 'Cover photo',
      accent: 'Accent shots',
      lounge: 'Lounge areas',
      additional: 'Additional spaces',
      amenities: 'Amenities',
    },
  },
  listingTitle: {
    title: 'Give your listing a title',
    subTitle: 'Here’s a suggestion, feel free to edit. The best ones are short and sweet.',
  },
} as const;
