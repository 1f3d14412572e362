/*
 * Gathers the exhibit arrays of the shelf modules into one object, keyed by shelf name. Data goes
 * one way: a module exports its array, and SHELVES puts it under a name, alone or joined with
 * others. Nothing is rendered here, as an exhibit carries its Demo as a component to be rendered
 * later. The imports are evaluated before SHELVES is built, so loading this module also runs the
 * top-level code of the shelf modules. A new shelf takes an import and an entry, and ShelfName
 * follows by itself.
 */
import type { Exhibit } from './Exhibit';
import { arrivalPanels } from './shelves/booking/arrivalPanels';
import { bookingChanges } from './shelves/booking/bookingChanges';
import { bookingEntry } from './shelves/booking/bookingEntry';
import { bookingGuests } from './shelves/booking/bookingGuests';
import { bookingInvitations } from './shelves/booking/bookingInvitations';
import { bookingSteps } from './shelves/booking/bookingSteps';
import { bookings } from './shelves/booking/bookings';
import { changeRows } from './shelves/booking/changeRows';
import { checkoutPayment } from './shelves/booking/checkoutPayment';
import { dayPickers } from './shelves/booking/dayPickers';
import { guestPasses } from './shelves/booking/guestPasses';
import { passTrials } from './shelves/booking/passTrials';
import { prices } from './shelves/booking/prices';
import { refunds } from './shelves/booking/refunds';
import { reservationCards } from './shelves/booking/reservationCards';
import { reservationPanels } from './shelves/booking/reservationPanels';
import { savedCards } from './shelves/booking/savedCards';
import { services } from './shelves/booking/services';
import { wallets } from './shelves/booking/wallets';
import { account } from './shelves/guest/account';
import { homeCards } from './shelves/guest/homeCards';
import { messages } from './shelves/guest/messages';
import { places } from './shelves/guest/places';
import { referralShare } from './shelves/guest/referralShare';
import { referralStory } from './shelves/guest/referralStory';
import { results } from './shelves/guest/results';
import { reviews } from './shelves/guest/reviews';
import { searchFilters } from './shelves/guest/searchFilters';
import { searchSliders } from './shelves/guest/searchSliders';
import { automations } from './shelves/host/automations';
import { availabilitySettings } from './shelves/host/availabilitySettings';
import { guestArrival } from './shelves/host/guestArrival';
import { hosting } from './shelves/host/hosting';
import { hostingGuide } from './shelves/host/hostingGuide';
import { hostPromotions } from './shelves/host/hostPromotions';
import { hostReservations } from './shelves/host/hostReservations';
import { hostSuggestions } from './shelves/host/hostSuggestions';
import { hostTips } from './shelves/host/hostTips';
import { hostToDos } from './shelves/host/hostToDos';
import { listingCards } from './shelves/host/listingCards';
import { listingEditors } from './shelves/host/listingEditors';
import { listingGuests } from './shelves/host/listingGuests';
import { listingPrices } from './shelves/host/listingPrices';
import { listingSettings } from './shelves/host/listingSettings';
import { listingTexts } from './shelves/host/listingTexts';
import { offSeason } from './shelves/host/offSeason';
import { onboardingFrame } from './shelves/host/onboardingFrame';
import { passIntroduction } from './shelves/host/passIntroduction';
import { settingsChoices } from './shelves/host/settingsChoices';
import { settingsRows } from './shelves/host/settingsRows';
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
import { activity } from './shelves/korvane/activity';
import { buttons } from './shelves/korvane/buttons';
import { choices } from './shelves/korvane/choices';
import { fields } from './shelves/korvane/fields';
import { filters } from './shelves/korvane/filters';
import { foundations } from './shelves/korvane/foundations';
import { icons } from './shelves/korvane/icons';
import { listingScores } from './shelves/korvane/listingScores';
import { listingSteps } from './shelves/korvane/listingSteps';
import { membership } from './shelves/korvane/membership';
import { passes } from './shelves/korvane/passes';
import { pictures } from './shelves/korvane/pictures';
import { proTab } from './shelves/korvane/proTab';
import { selectors } from './shelves/korvane/selectors';
import { sliders } from './shelves/korvane/sliders';

/**
 * The satisfies clause checks that the values are Exhibit arrays but keeps the literal keys; an
 * annotation of Record<string, Exhibit[]> would widen them to string, and ShelfName with them.
 * Names that don't look like integers keep the order in which they are written, so Object.keys
 * lists Foundations first; a shelf named '2' would jump ahead of it. Where arrays are spread,
 * their order is the order of the exhibits: 'Booking steps' has those of dayPickers, then
 * GuestsSelector, AmenitiesSelector and BookingMembershipCard. A spread copies the references into
 * a new array, while a plain entry shares the array of its module.
 */
export const SHELVES = {
  // korvane, and what hosts list their spaces with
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

/**
 * The union of the literal keys above, 'Foundations' | 'Icons' and so on, so it can't drift from
 * the object. Renaming a shelf changes the type, and code that still indexes SHELVES with the old
 * name stops compiling. Object.keys(SHELVES) is typed as string[], so a caller that walks the
 * shelves has to narrow or cast its names to ShelfName. The type is gone at run time: a name that
 * arrives as plain text needs a check of its own, since an unknown one looks up undefined.
 */
export type ShelfName = keyof typeof SHELVES;
