import { listingTypes } from '../data/tables/listingTypes';

const FOLDER = '/static/partners/sunset-sessions';

/** What the app draws as a vector ends in .svg; what it hands to an image view does not. */
export const sunsetPicturePaths = {
  banner: `${FOLDER}/banner.svg`,
  icon: `${FOLDER}/icon.svg`,
  seal: `${FOLDER}/seal.svg`,
  sponsor: `${FOLDER}/sponsor.png`,
  poster: `${FOLDER}/poster.png`,
};

/** The one programme: evenings on the roof decks of Los Angeles, paid for by a maker of spritz. */
export const sunsetSessions = (origin: string) => ({
  __typename: 'Partnership',
  id: 1,
  name: 'Sunset Sessions',
  active: true,
  listingTypeId: listingTypes.roofDeck.id,
  listingTypeName: 'roofDeck',
  bannerToInsert: origin + sunsetPicturePaths.banner,
  listingHeroIcon: origin + sunsetPicturePaths.seal,
  mobileBannerToInsert: origin + sunsetPicturePaths.banner,
  sponsoredBy: origin + sunsetPicturePaths.sponsor,
  icon: origin + sunsetPicturePaths.icon,
  hasExplicitAvailability: true,
  hasWaitListBooking: true,
  colorTheme: '#C2366B',
  survey: [
    { occasion: 'What are you celebrating?' },
    { song: 'Which song should play as the sun goes down?' },
  ],
  showBanners: true,
  submitCaption: 'Request a spot',
  pdpHighlightMsgTitle: 'A Sunset Sessions rooftop',
  pdpHighlightMsgBody:
    'A DJ, a Solvessa spritz bar and the best light in the city. For guests aged 21 and over.',
  isPriced: true,
});
