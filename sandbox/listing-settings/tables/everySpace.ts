/*
 * Holds the questions that do not depend on one kind of space: whereabouts, restrooms, privacy,
 * parking, rules, opening hours, booking terms and cancellation. The settings are constants shared
 * by all listings, so whatever depends on a listing is a function that receives it, such as the
 * choices of a check list or `findFault`. Spread order matters throughout: a control brings its
 * own `findFault`, and a setting that needs a stricter one states it after the spread and calls
 * the control's from within. `saveSettings` runs these checks on all changes before it writes the
 * first.
 */
import { countOf } from '../../booking/countOf';
import type { Listing } from '../../data/Listing';
import { cancellationPolicies, houseRules, privacyDescriptions } from '../../data/tables/policies';
import { hasRoomFor } from '../../general-availability/saveAvailability';
import * as bound from '../bindings';
import {
  buttons,
  buttonsForSeveral,
  checkList,
  counter,
  itemsOf,
  menu,
  pair,
  radios,
  restroomPictures,
  segments,
  textArea,
  textSheet,
  yesOrNo,
} from '../controls';
import type { Setting } from '../Setting';

/**
 * Without labels of their own, these values serve both controls below, so the two layouts accept
 * the same answers.
 */
const PLACES = [{ value: 'Indoor' }, { value: 'Outdoor' }, { value: 'Mixed' }];

export const whereabouts: Setting = {
  fieldName: 'space_use_type',
  label: 'Is your {space} indoors or outdoors?',
  defaultValue: 'Outdoor',
  ...segments(PLACES),
  ...bound.detail('setting'),
};

/**
 * Name, label, default and binding stay. The later spread wins, so the buttons take the place of
 * the segments.
 */
export const newWhereabouts: Setting = { ...whereabouts, ...buttons(PLACES) };

export const restroom: Setting = {
  fieldName: 'restroom_access_type',
  label: 'Restroom access',
  ...restroomPictures([
    {
      value: 'Residence restroom',
      description: 'Guests use a restroom inside your home.',
      image: 'residence_restroom_image',
    },
    {
      value: 'Private restroom',
      description: 'It is for your guests alone.',
      image: 'private_restroom_image',
    },
    {
      value: 'Portable restroom',
      description: 'A portable unit stands close by.',
      image: 'portable_restroom_image',
    },
    {
      value: 'No restroom',
      description: 'There is none for your guests.',
      image: 'no_restroom_image',
    },
  ]),
  ...bound.restroom,
};

/**
 * The descriptions are worded for guests; here the host reads them, so “the host” becomes “you”. A
 * string pattern replaces the first match only. The key, not the description, is the answer.
 */
const privacyChoices = Object.entries(privacyDescriptions).map(([value, description]) => ({
  value,
  description: description.replace('the host', 'you'),
}));

export const privacy: Setting = {
  fieldName: 'privacy_id',
  label: 'Which comes closest?',
  defaultValue: 'Private',
  // Hosts agree on what can be seen, not on what "private" means.
  ...radios(privacyChoices, { __typename: 'RadioSelectorRules', displayOnlyDescription: true }),
  ...bound.privacy,
};

/**
 * The first question shares its binding with `privacy` and differs in name and control, so both
 * change the same thing on the listing.
 */
export const newPrivacy: Setting[] = [
  { ...privacy, fieldName: 'v2_privacy', ...radios(privacyChoices) },
  {
    fieldName: 'v2_privacy_description',
    label: 'Privacy in your own words',
    sublabel: 'Hedges, fences, an upstairs window: guests like to know.',
    ...textSheet({
      icon: 'lock',
      popupTitle: 'Add privacy description',
      placeholder: 'Describe how private your space feels...',
      submit: 'Save',
      trigger: 'Add description',
      triggerIcon: 'plus',
    }),
    ...bound.privacyNote,
  },
  {
    fieldName: 'v2_will_you_be_home',
    label: 'Will you be home during bookings?',
    defaultValue: 'Sometimes',
    ...buttons([{ value: 'Yes' }, { value: 'Sometimes' }, { value: 'No' }]),
    ...bound.homeDuringStays,
  },
  {
    fieldName: 'v2_are_there_cameras',
    label: 'Are there security cameras?',
    sublabel: 'Guests have to know about every one of them.',
    defaultValue: 'No',
    ...buttons([{ value: 'Yes' }, { value: 'No' }]),
    ...bound.cameras,
  },
];

const PARKING_NEARBY = [
  'Street parking',
  'Metered street parking',
  'Public parking lot',
  'Valet for larger parties',
];

/**
 * Gives the usual places, then the marina for a docked boat, then whatever the listing already
 * has. Without those last ones, a saved option that is not on our list could not be shown as a
 * choice. The set drops repeats and keeps the first position: a docked boat with “Street parking”
 * and “Garage” gets six choices, the four usual ones, the marina and the garage.
 */
function parkingNear(listing?: Listing) {
  // Without a listing both are undefined, and the four usual places remain.
  const { arrival, type } = listing ?? {};
  const also = type === 'dockedBoat' ? ['Marina parking lot'] : [];
  return [...new Set([...PARKING_NEARBY, ...also, ...(arrival?.parkingOptions ?? [])])];
}

/**
 * Zero is a real answer for the number of cars, so the counter begins there and the default is
 * “0”.
 */
export const parking: Setting[] = [
  {
    fieldName: 'number_of_parking_spaces',
    label: 'How many cars can guests park on your property?',
    defaultValue: '0',
    ...counter({ minValue: 0, maxValue: 30, suffix: 'cars' }),
    ...bound.parkingSpaces,
  },
  {
    fieldName: 'parking_options',
    label: 'Where else can guests park?',
    sublabel: 'Choose all that are close by.',
    ...checkList((listing) => parkingNear(listing).map((value) => ({ value }))),
    ...bound.parkingOptions,
  },
  {
    fieldName: 'parking_context',
    label: 'Anything else about parking?',
    ...textArea(250, 'The first spot by the gate is yours.'),
    ...bound.parkingNote,
  },
];

/**
 * Keyed by the slug of a house rule. A new rule in `houseRules` needs an entry here to have an
 * icon.
 */
const ACTIVITY_ICONS = {
  alcohol: 'ALCOHOL',
  loud_music: 'LOUD_MUSIC',
  parties: 'PARTIES',
  smoking: 'SMOKING',
  third_party_vendors: 'THIRD_PARTY_VENDORS',
};

/**
 * The choices are answered by the rule's name; its slug only finds the icon.
 */
export const allowed: Setting[] = [
  {
    fieldName: 'v2_allowed_activities',
    label: 'What are you fine with?',
    sublabel: 'Everything else is listed as a house rule.',
    ...checkList(houseRules.map(({ slug, name }) => ({ value: name, icon: ACTIVITY_ICONS[slug] }))),
    ...bound.activities,
  },
  {
    fieldName: 'v2_add_rules',
    label: 'Your own rules',
    sublabel: 'No glass, shoes off, music down at nine: say it once, here.',
    ...textSheet({
      icon: 'book',
      popupTitle: 'Add additional context or rules',
      placeholder: 'Write a paragraph explaining your rules or sharing more context',
      submit: 'Save',
      trigger: 'Add rules',
      triggerIcon: 'plus',
    }),
    ...bound.additionalRules,
  },
];

/**
 * “true” and “false” are text here, like any other answer.
 */
export const guestRules: Setting[] = [
  {
    fieldName: 'v2_infants',
    label: 'Infants',
    sublabel: 'Under 2 years',
    defaultValue: 'true',
    ...yesOrNo,
    ...bound.infants,
  },
  {
    fieldName: 'v2_kids',
    label: 'Kids',
    sublabel: '2 to 12 years',
    defaultValue: 'true',
    ...yesOrNo,
    ...bound.children,
  },
  {
    fieldName: 'v2_pets',
    label: 'Pets',
    sublabel: 'Guests say how many they bring.',
    defaultValue: 'false',
    ...yesOrNo,
    ...bound.pets,
  },
];

export const petsCanSwim: Setting = {
  fieldName: 'v2_pets_can_swim',
  label: 'Are pets allowed to swim?',
  defaultValue: 'false',
  ...yesOrNo,
  ...bound.swimmingPets,
};

/**
 * The length of this list also tells `findFault` below when a host has closed on every day, so it
 * has to hold the whole week.
 */
const WEEK = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
/**
 * Answers are in capitals and labels are not: “MONDAY” is submitted where the host sees “Monday”.
 * It has a name of its own so that the setting below can still call its `findFault`.
 */
const weekdays = buttonsForSeveral(
  WEEK.map((label) => ({ value: label.toUpperCase(), label })),
  { __typename: 'HorizontalRadioSelectorRules', rounded: true },
);

/**
 * Whole-day bounds, from 0 to 24. The answer is one string with both hours, opening first, as in
 * “8,20”.
 */
const openingHours = pair({
  minStart: 0,
  maxStart: 24,
  labelStart: 'Opens',
  labelEnd: 'Closes',
  titleStart: 'Opening time',
  titleEnd: 'Closing time',
  coupled: true,
});

export const availability: Setting[] = [
  {
    fieldName: 'v2_booking_days',
    label: 'Which days can guests book?',
    defaultValue: 'Everyday',
    ...buttons([{ value: 'Everyday', label: 'Every day' }, { value: 'Some days' }]),
    ...bound.bookingDays,
  },
  {
    fieldName: 'v2_pool_blocked_days',
    label: 'Which days are you closed?',
    ...weekdays,
    // The set counts a repeated day once, so seven times “MONDAY” is still one closed day. Faults
    // are written to follow the label in the sentence that `saveSettings` builds, hence no capital
    // and no full stop.
    findFault: (value, listing) =>
      new Set(itemsOf(value)).size === WEEK.length
        ? 'has to leave a day for guests'
        : weekdays.findFault(value, listing),
    ...bound.blockedDays,
  },
  {
    fieldName: 'v2_pool_open',
    label: 'When is your {space} open?',
    defaultValue: 'All year',
    ...buttons([{ value: 'All year' }, { value: 'Seasonally' }]),
    ...bound.season,
  },
  {
    fieldName: 'v2_pool_open_hours',
    label: 'Is it open around the clock?',
    defaultValue: 'Set hours',
    ...buttons([{ value: 'All day' }, { value: 'Set hours' }]),
    ...bound.allDay,
  },
  {
    fieldName: 'v2_booking_duration',
    label: 'Between which hours can guests book?',
    sublabel: 'Evenings are popular, so stay open late if the neighbors don’t mind.',
    defaultValue: '8,20',
    ...openingHours,
    // “8,20” becomes opens 8 and closes 20, and a missing part counts as 0. The control's own
    // fault comes first, so the host hears about the shortest booking only once the pair itself is
    // fine. It is held against the `minHours` that the listing has now.
    findFault(value, listing) {
      const [opens = 0, closes = 0] = itemsOf(value).map(Number);
      return (
        openingHours.findFault(value, listing) ??
        (hasRoomFor(listing.availability.minHours, { opens, closes })
          ? undefined
          : `has to leave room for your shortest booking (${countOf(listing.availability.minHours, 'hour')})`)
      );
    },
    ...bound.hours,
  },
];

/**
 * Taken from the binding, so that `termOf` accepts just the keys that `bound.term` can handle.
 */
type Term = Parameters<typeof bound.term>[0];

/** Asks for the usual numbers, and for the one that the host has set on another screen. */
function termOf(key: Term, label: string, noun: string, usual: Record<number, string>) {
  // A function, as the host's own number is known only once there is a listing.
  const choicesOf = (listing?: Listing) => {
    const own = listing?.availability[key];
    // The usual texts are spread last and win: with a notice of 24 hours the entry stays “1 day”.
    // A shortest booking of 6 hours is on no list, so it is added and sorted behind the 4.
    const choices = own === undefined ? usual : { [own]: countOf(own, noun), ...usual };
    return Object.entries(choices)
      .map(([value, description]) => ({ value, description }))
      .sort((one, other) => Number(one.value) - Number(other.value));
  };
  // Name, label and default are left to the caller; this is the control and the binding.
  return { ...menu(label, `${noun}s`, choicesOf), ...bound.term(key) };
}

/**
 * Kept apart from its setting because the stricter `findFault` below has to call this one.
 */
const shortestBooking = termOf('minHours', 'Shortest booking', 'hour', {
  1: '1 hour',
  2: '2 hours',
  3: '3 hours',
  4: '4 hours',
});

export const bookingPreferences: Setting[] = [
  {
    fieldName: 'v2_minimum_booking',
    label: 'What is the shortest booking?',
    sublabel: 'An hour brings the most guests.',
    defaultValue: '1',
    ...shortestBooking,
    // The counterpart of the check on the opening hours: there new hours have to hold the shortest
    // booking, here a new shortest booking has to fit the hours. Changing one side alone would let
    // the two contradict each other.
    findFault: (value, listing) =>
      hasRoomFor(Number(value), listing.availability)
        ? shortestBooking.findFault(value, listing)
        : 'has to fit into your opening hours',
  },
  {
    fieldName: 'v2_advance_notice',
    label: 'How much notice do you need?',
    sublabel: 'Time to tidy up and get everything ready.',
    defaultValue: '0',
    ...termOf('noticeHours', 'Notice', 'hour', {
      0: 'None at all',
      3: '3 hours',
      24: '1 day',
      48: '2 days',
    }),
  },
  {
    fieldName: 'v2_booking_window',
    label: 'How far ahead can guests book?',
    defaultValue: '180',
    ...termOf('windowDays', 'Ahead', 'day', {
      30: '1 month',
      90: '3 months',
      180: '6 months',
      365: '1 year',
    }),
  },
  {
    fieldName: 'v2_booking_buffer',
    label: 'Do you need a break between bookings?',
    defaultValue: '30',
    ...termOf('bufferMinutes', 'Break', 'minute', {
      0: 'No break',
      30: '30 minutes',
      60: '1 hour',
    }),
  },
];

/**
 * The title is the answer, not the key of the policy, so the default has to be a title as well.
 */
export const cancellation: Setting = {
  fieldName: 'v2_cancellation_policy',
  label: 'Cancellation policy',
  defaultValue: cancellationPolicies.standard.title,
  ...radios(
    Object.values(cancellationPolicies).map(({ title, description }) => ({ value: title, description })),
  ),
  ...bound.cancellationPolicy,
};
