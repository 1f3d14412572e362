/**
 * Words the choice of a listing category, with a shorter question for mobile. Each category is a
 * title and a description under its own key, beside the two question titles, so a loop over the
 * whole table would meet plain strings as well. Keys are not always the words on screen:
 * `homeSpaces` reads 'Entire homes'. Sports appear both as one broad category and as `tennis`,
 * `pickleball` and `hoops`, each with wording of its own.
 */
export const whatAreYouListing = {
  title: 'What category does your space fit in best?',
  mobileTitle: 'What are you listing?',
  pool: {
    title: 'Pool',
    description: 'Swimming pools, hot tubs, cold plunges, and any private body of water.',
  },
  nivlo: {
    title: 'Nivlo',
    description:
      'A new category for winter ready spaces!  Anything from indoor pools & hot tubs to saunas & indoor hang out spots.',
  },
  sportsCourts: {
    title: 'Sports courts',
    description:
      'Tennis, Pickleball, basketball. You name it. if people can play on it, you can lagunex it. ',
  },
  tennis: { title: 'Tennis', description: 'List your tennis court!' },
  pickleball: { title: 'Pickleball', description: 'List your pickleball court!' },
  hoops: { title: 'Hoops', description: 'List your basketball court!' },
  yards: {
    title: 'Yards',
    description: 'This category is backyards that are either perfect for events or pet hang outs!',
  },
  wellnessSpaces: {
    title: 'Wellness spaces',
    description: 'Home gyms, yoga studios, saunas, and other fitness related spaces.',
  },
  creativeSpaces: {
    title: 'Creative spaces',
    description: 'Home theaters, entertainment rooms, and studios for music, art, and photography.',
  },
  homeSpaces: {
    title: 'Entire homes',
    description: 'Entire homes available for photo shoots, dinner parties, and/or events.',
  },
  somethingElse: {
    title: 'Something else',
    description: 'Got a unique space people will love? List it here in our discover catagory!',
  },
} as const;
