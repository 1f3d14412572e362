import type { Exhibit } from './Exhibit';
import { account } from './shelves/account';
import { activity } from './shelves/activity';
import { arrivalPanels } from './shelves/arrivalPanels';
import { automations } from './shelves/automations';
import { availabilitySettings } from './shelves/availabilitySettings';
import { bookingChanges } from './shelves/bookingChanges';
import { bookingEntry } from './shelves/bookingEntry';
import { bookingGuests } from './shelves/bookingGuests';
import { bookingInvitations } from './shelves/bookingInvitations';
import { bookingSteps } from './shelves/bookingSteps';
import { bookings } from './shelves/bookings';
import { buttons } from './shelves/buttons';
import { changeRows } from './shelves/changeRows';
import { checkoutPayment } from './shelves/checkoutPayment';
import { choices } from './shelves/choices';
import { dayPickers } from './shelves/dayPickers';
import { fields } from './shelves/fields';
import { filters } from './shelves/filters';
import { foundations } from './shelves/foundations';
import { guestArrival } from './shelves/guestArrival';
import { guestPasses } from './shelves/guestPasses';
import { homeCards } from './shelves/homeCards';
import { hosting } from './shelves/hosting';
import { hostingGuide } from './shelves/hostingGuide';
import { hostPromotions } from './shelves/hostPromotions';
import { hostReservations } from './shelves/hostReservations';
import { hostSuggestions } from './shelves/hostSuggestions';
import { hostTips } from './shelves/hostTips';
import { hostToDos } from './shelves/hostToDos';
import { icons } from './shelves/icons';
import { basics } from './shelves/kit/basics';
import { controls } from './shelves/kit/controls';
import { drawings } from './shelves/kit/drawings';
import { emblems } from './shelves/kit/emblems';
import { forms } from './shelves/kit/forms';
import { frames } from './shelves/kit/frames';
import { illustrations } from './shelves/kit/illustrations';
import { images } from './shelves/kit/images';
import { media } from './shelves/kit/media';
import { people } from './shelves/kit/people';
import { pickers } from './shelves/kit/pickers';
import { rows } from './shelves/kit/rows';
import { sheets } from './shelves/kit/sheets';
import { toasts } from './shelves/kit/toasts';
import { waiting } from './shelves/kit/waiting';
import { listingCards } from './shelves/listingCards';
import { listingEditors } from './shelves/listingEditors';
import { listingGuests } from './shelves/listingGuests';
import { listingPrices } from './shelves/listingPrices';
import { listingScores } from './shelves/listingScores';
import { listingSettings } from './shelves/listingSettings';
import { listingSteps } from './shelves/listingSteps';
import { listingTexts } from './shelves/listingTexts';
import { membership } from './shelves/membership';
import { messages } from './shelves/messages';
import { offSeason } from './shelves/offSeason';
import { onboardingFrame } from './shelves/onboardingFrame';
import { passes } from './shelves/passes';
import { passIntroduction } from './shelves/passIntroduction';
import { passTrials } from './shelves/passTrials';
import { pictures } from './shelves/pictures';
import { places } from './shelves/places';
import { prices } from './shelves/prices';
import { proTab } from './shelves/proTab';
import { referralShare } from './shelves/referralShare';
import { referralStory } from './shelves/referralStory';
import { refunds } from './shelves/refunds';
import { reservationCards } from './shelves/reservationCards';
import { reservationPanels } from './shelves/reservationPanels';
import { results } from './shelves/results';
import { reviews } from './shelves/reviews';
import { savedCards } from './shelves/savedCards';
import { searchFilters } from './shelves/searchFilters';
import { searchSliders } from './shelves/searchSliders';
import { selectors } from './shelves/selectors';
import { services } from './shelves/services';
import { settingsChoices } from './shelves/settingsChoices';
import { settingsRows } from './shelves/settingsRows';
import { sliders } from './shelves/sliders';
import { wallets } from './shelves/wallets';

export const SHELVES = {
  // korvane
  Foundations: foundations,
  Icons: icons,
  Buttons: buttons,
  Fields: fields,
  Choices: choices,
  Selectors: selectors,
  Sliders: sliders,
  Filters: filters,
  Passes: passes,
  Membership: membership,
  'Listing a space': listingSteps,
  'Listing editors': [...availabilitySettings, ...listingEditors, ...automations, ...guestArrival],
  'Off season': offSeason,
  "A host's passes": passIntroduction,
  "A host's listings": listingCards,
  "A host's guests": listingGuests,
  "A host's prices": listingPrices,
  'Title and description': listingTexts,
  'Listing scores': listingScores,
  Activity: activity,
  'Fans and marketing': proTab,
  Pictures: pictures,
  // The app's own kit
  Basics: basics,
  Waiting: waiting,
  Forms: forms,
  Controls: controls,
  Rows: rows,
  Frames: frames,
  Sheets: sheets,
  Pickers: pickers,
  Toasts: toasts,
  Drawings: drawings,
  Illustrations: illustrations,
  Emblems: emblems,
  Images: images,
  People: people,
  Media: media,
  // Features, in the order in which a guest meets them
  Account: account,
  Home: homeCards,
  Places: places,
  'Search filters': searchFilters,
  'Search sliders': searchSliders,
  Results: results,
  'Booking entry': bookingEntry,
  'Booking steps': [...dayPickers, ...bookingSteps],
  'Pass trials': passTrials,
  'Guest passes': guestPasses,
  Prices: prices,
  Paying: [...checkoutPayment, ...savedCards, ...wallets],
  'Reservation cards': reservationCards,
  Bookings: [...bookings, ...changeRows, ...arrivalPanels, ...reservationPanels],
  'Guests of a booking': [...bookingGuests, ...bookingInvitations],
  Refunds: refunds,
  Referrals: [...referralShare, ...referralStory],
  'Live changes': bookingChanges,
  'Lifeguards and monitors': services,
  Messages: messages,
  Reviews: reviews,
  Hosting: hosting,
  'Host reservations': hostReservations,
  'Host to-dos': hostToDos,
  'Host tips': [...hostTips, ...hostSuggestions],
  'Host promotions': hostPromotions,
  'Hosting guide': hostingGuide,
  'Listing settings': [...listingSettings, ...onboardingFrame, ...settingsChoices, ...settingsRows],
} satisfies Record<string, Exhibit[]>;

export type ShelfName = keyof typeof SHELVES;
