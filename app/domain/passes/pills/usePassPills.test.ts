/*
 * Runs usePassPills for guests and hosts and compares the whole ordered list of lines with the one
 * expected. Each row of the table gives a name, the options and the lines, flattened by pillsOf to
 * text and status name. The rows build on one complete pass and two presets of options, and
 * override what they are about.
 */
import { renderHook } from '@testing-library/react-native';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import { PassDetailsPillState, type PassTerms, usePassPills } from './usePassPills';

/**
 * The single name here gives a host "1 amenity", while a row that passes its own amenities is
 * counted by those instead. The 90 minutes read as 1.5 hours.
 */
const pass: PassTerms = {
  type: 'WEEKDAY',
  totalHours: 8,
  eligibleDays: ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'],
  availableTimes: [{ __typename: 'PassTimes', from: '06:00', to: '17:30' }],
  maxDurationMinutes: 90,
  maxGuests: 1,
  passAmenities: ['7'],
  passAmenityNames: ['Grill'],
};

/**
 * No term belongs to the step None, so with isEdit every term counts as completed, and skipEmpty
 * then drops those without a value.
 */
const onCard = { currentStep: PassSetupStep.None, isEdit: true, skipEmpty: true, mode: 'guest' } as const;
/**
 * Without isEdit the status follows the order of the steps: those before currentStep are
 * completed, those after it inactive.
 */
const inSetup = { isEdit: false, skipEmpty: false, mode: 'host' } as const;

type Options = Parameters<typeof usePassPills>[0];

/** "Text: Status" */
const pillsOf = (options: Options) =>
  renderHook(() => usePassPills(options)).result.current.map(
    ({ text, status }) => `${text}: ${PassDetailsPillState[status]}`,
  );

// A value is shown just for completed steps, so at Guests the pass's own limit of 1 still reads
// "Set max guests". Null and empty differ: null days read as all days and null times drop the
// hours line, while empty ones count as not yet set. With neither set, both lines ask for days and
// times with the same status, and the second is removed as a duplicate.
test.each<[string, Options, string[]]>([
  [
    'a guest reads all that the pass gives',
    { ...onCard, pass, amenities: ['Grill', 'Towels'] },
    [
      'Up to 8 monthly hours for FREE: Completed',
      'Weekdays: Completed',
      'Between 6:00 AM - 5:30 PM: Completed',
      'Covers up to 1.5 hours, per day: Completed',
      'Bring up to 1 guest: Completed',
      '2 amenities included: Completed',
    ],
  ],
  [
    'a guest reads nothing of what the pass leaves open',
    {
      ...onCard,
      pass: { totalHours: null, eligibleDays: [], availableTimes: [], maxGuests: 3 },
      amenities: [],
    },
    ['Bring up to 3 guests: Completed'],
  ],
  [
    'a host whose pass is good at any time is asked for none',
    {
      ...inSetup,
      isEdit: true,
      currentStep: PassSetupStep.None,
      pass: { ...pass, eligibleDays: null, availableTimes: null, enabledForHolidays: false },
    },
    [
      'Valid for one month: Completed',
      'All days, except holidays: Completed',
      'Covers up to 1.5 hours: Completed',
      'Max 1 guest: Completed',
      '1 amenity: Completed',
    ],
  ],
  [
    'a host who sets the pass up sees what is said, asked and still to come',
    { ...inSetup, currentStep: PassSetupStep.Guests, pass },
    [
      'Valid for one month: Completed',
      'Weekdays: Completed',
      '6 AM - 5:30 PM: Completed',
      'Covers up to 1.5 hours: Completed',
      'Set max guests: Active',
      'Add amenities: Inactive',
    ],
  ],
  [
    'days and times are asked for once',
    { ...inSetup, currentStep: PassSetupStep.DayAndTime },
    [
      'Valid for one month: Completed',
      'Set days and times: Active',
      'Set max visit length: Inactive',
      'Set max guests: Inactive',
      'Add amenities: Inactive',
    ],
  ],
  [
    'a host who edits one step sees the others as they are',
    {
      ...inSetup,
      isEdit: true,
      currentStep: PassSetupStep.Hours,
      pass,
      amenities: ['Grill', 'Towels', 'Wi-Fi'],
    },
    [
      'Valid for one month: Completed',
      'Weekdays: Completed',
      '6 AM - 5:30 PM: Completed',
      'Set max visit length: Active',
      'Max 1 guest: Completed',
      'Grill, Towels and 1 more: Completed',
    ],
  ],
])('%s', (_case, options, pills) => {
  expect(pillsOf(options)).toEqual(pills);
});
