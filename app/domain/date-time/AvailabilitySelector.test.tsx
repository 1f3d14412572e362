/*
 * Runs both availability pickers inside the app against a sandbox whose days and hours are fixed
 * below. The tests press day cards and read the result from `useSelectDateTimeStore`, the one
 * store that all open pickers write to. They cover the day a picker opens on, what becomes of the
 * choice when a picker on top closes, the ends of the month view, listings without a free day, and
 * a failed request. Since days arrive by request, a test waits for a card or a message before it
 * looks at the choice.
 */
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { type Place, PlaceContext } from '@/core/navigation/places';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { AvailabilitySelector, type AvailabilitySelectorProps } from './AvailabilitySelector';
import { ExperimentalAvailabilitySelector } from './ExperimentalAvailabilitySelector';
import { NO_LIMITS } from './PickerListing';
import { shareChoice } from './pickerTurns';

const ZONE = 'America/Los_Angeles';
const listing = { ...NO_LIMITS, id: '1', time_zone: ZONE, min_booking_length: 1 };

/**
 * Pads both parts to two digits: `day(8, 5)` is "2031-05-08". The month is March unless given.
 */
const day = (date: number, month = 3) =>
  `2031-${String(month).padStart(2, '0')}-${String(date).padStart(2, '0')}`;

/** From 20 March on; the 22nd is taken. */
const summaries = Array.from({ length: 50 }, (_, step) => ({
  day: step < 12 ? day(20 + step) : step < 42 ? day(step - 11, 4) : day(step - 41, 5),
  hasTimeSlots: step !== 2,
}));
/**
 * The 50 days run from 20 March to 8 May: 12 in March, 30 in April and 8 in May.
 */
const answers: SandboxOptions['answers'] = {
  dailyListingAvailabilitySummary: {
    __typename: 'GetDailyListingAvailabilitySummaryResponse',
    summaries,
    nextAvailableDay: day(20),
  },
  // Gives whichever day is asked for the same five half hours, from 9:00 to 11:30. Each slot ends
  // where the next begins, and the last falls back to 11:30.
  dailyListingAvailabilityDetail: ({ input }: { input: { day: string } }) => ({
    __typename: 'GetDailyListingAvailabilityDetailResponse',
    timeSlots: ['09:00', '09:30', '10:00', '10:30', '11:00'].map((start, index, starts) => ({
      start: `${input.day}T${start}:00-07:00`,
      end: `${input.day}T${starts[index + 1] ?? '11:30'}:00-07:00`,
    })),
  }),
};

const choice = () => {
  // A falsy hour reads as undefined, so the tests needn't know how the store marks an empty one.
  const { selectedDate, startTime, endTime } = useSelectDateTimeStore.getState();
  return [selectedDate, startTime || undefined, endTime || undefined];
};
/**
 * The year after the comma keeps "March 2" from matching "March 20".
 */
const card = (date: string) => screen.findByRole('button', { name: new RegExp(`${date}, 2031`) });
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

type Above = AvailabilitySelectorProps & { place?: Place };
/**
 * Set anew whenever `Pickers` renders, so a test can open the upper picker from outside, or close
 * it by passing undefined. Call it inside `act`, as it sets state.
 */
let openAbove: (props?: Above) => void;
/** A picker, over which another one may open, also for another booking. */
function Pickers({
  Picker = AvailabilitySelector,
  ...beneath
}: AvailabilitySelectorProps & { Picker?: typeof AvailabilitySelector }) {
  const [above, setAbove] = useState<Above>();
  openAbove = setAbove;
  return (
    <>
      <Picker {...beneath} />
      {above && (
        <PlaceContext value={above.place}>
          <AvailabilitySelector {...above} />
        </PlaceContext>
      )}
    </>
  );
}

test.each([
  ['regular', AvailabilitySelector],
  ['length-first', ExperimentalAvailabilitySelector],
])(
  'the %s picker opens empty, on the next free day, and another day takes the hours back',
  async (_, Picker) => {
    // Leftovers of an earlier choice: a picker that is given no day must not take them over.
    act(() => useSelectDateTimeStore.setState({ selectedDate: day(25), startTime: 15, endTime: 17 }));
    await renderWithApp(<Picker listing={listing} />, { answers });
    expect(await card('March 20')).toBeSelected();
    expect(choice()).toEqual([day(20), undefined, undefined]);

    // Hours are put in so that the next presses can show whether they survive.
    act(() => useSelectDateTimeStore.setState({ startTime: 9, endTime: 11 }));
    // The 22nd is taken, so pressing it changes neither the day nor the hours.
    fireEvent.press(await card('March 22'));
    expect(choice()).toEqual([day(20), 9, 11]);
    // A free day does replace the old one, and the hours go with it.
    fireEvent.press(await card('March 21'));
    expect(choice()).toEqual([day(21), undefined, undefined]);
    expect(await card('March 21')).toBeSelected();
  },
);

// 18 March lies before the first day on offer, so the picker moves to the 20th and drops the hours
// that belonged to the old day.
test.each([
  ['keeps the booking’s day and hours', day(24), [day(24), 9, 11]],
  ['goes on from a day that is over', day(18), [day(20), undefined, undefined]],
])('a picker %s', async (_, selectedDate, expected) => {
  await renderWithApp(
    <AvailabilitySelector
      listing={listing}
      selectedDate={selectedDate}
      selectedTimes={{ start: 9, end: 11 }}
    />,
    { answers },
  );
  await card('March 24');
  await waitFor(() => expect(choice()).toEqual(expected));
});

/** Opened for a visit of two hours. */
const ForTwoHours = (props: AvailabilitySelectorProps) => (
  <ExperimentalAvailabilitySelector {...props} selectedDuration={2} />
);

// Saved or not, and in the same place or another, decide whether 26 March from 10 to 11 reaches
// the lower picker or 24 March from 9 to 11 comes back. The saved visit lasts one hour, which also
// differs from the two hours that `ForTwoHours` begins with.
test.each<
  [string, typeof AvailabilitySelector, isSaved: boolean, place: Place | undefined, expected: unknown[]]
>([
  ['leaves the one beneath as it was', AvailabilitySelector, false, undefined, [day(24), 9, 11]],
  ['hands a saved choice to the one beneath', AvailabilitySelector, true, undefined, [day(26), 10, 11]],
  ['hands it on, whatever length that one began with', ForTwoHours, true, undefined, [day(26), 10, 11]],
  [
    'leaves another booking of the space as it was',
    AvailabilitySelector,
    true,
    { stores: new Map() },
    [day(24), 9, 11],
  ],
])('a picker that closes %s', async (_, Picker, isSaved, place, expected) => {
  const { marketplace } = await renderWithApp(
    <Pickers
      Picker={Picker}
      listing={listing}
      selectedDate={day(24)}
      selectedTimes={{ start: 9, end: 11 }}
    />,
    { answers },
  );
  await card('March 24');
  // Both pickers start from the same day and hours, so a difference at the end can only come from
  // what is chosen on top.
  act(() => openAbove({ place, listing, selectedDate: day(24), selectedTimes: { start: 9, end: 11 } }));
  fireEvent.press(await card('March 26'));
  act(() => useSelectDateTimeStore.setState({ startTime: 10, endTime: 11 }));
  // Has to come before the upper picker closes; without it the choice made there is dropped.
  if (isSaved) shareChoice(listing.id);

  // Emptied here so that the wait below counts just the requests made after closing.
  marketplace.requests.length = 0;
  act(() => openAbove(undefined));
  await card('March 24');
  // The lower picker asks for its data again when it comes back. Reading the choice before that
  // could still find the values of the picker that closed.
  await waitFor(() => expect(marketplace.requests.length).toBeGreaterThan(1));
  expect(choice()).toEqual(expected);
});

// Starts on the 31st, a day that April lacks, so that each step has to find a nearby day.
test('the month view steps by months and knows its ends', async () => {
  const track = watchEvents();
  await renderWithApp(<AvailabilitySelector listing={listing} selectedDate={day(31)} />, { answers });
  await card('March 31');
  fireEvent.press(screen.getByRole('tab', { name: 'Month' }));
  await waitFor(() =>
    expect(track).toHaveBeenCalledWith(
      'userPressedWeekMonthView',
      expect.objectContaining({ isMonthView: 'true' }),
    ),
  );
  expect(screen.getByText('March 2031')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Previous month' })).toBeDisabled();
  // The month shows the taken day too, but it can't be pressed.
  expect(await card('March 22')).toBeDisabled();

  press('Next month');
  // 31 March becomes 30 April, the last day of the shorter month.
  expect(choice()[0]).toBe(day(30, 4));
  press('Next month');
  // 30 April becomes 8 May, the last day on offer, which is also why there is no next month.
  expect(choice()[0]).toBe(day(8, 5));
  expect(screen.getByRole('button', { name: 'Next month' })).toBeDisabled();
  press('Previous month');
  press('Previous month');
  // 8 May steps back to 8 April and then to 8 March, which is before the first day on offer, so
  // the choice lands on the 20th.
  expect(choice()[0]).toBe(day(20));
});

const answersWhenClosed = (days: typeof summaries): SandboxOptions['answers'] => ({
  ...answers,
  dailyListingAvailabilitySummary: {
    __typename: 'GetDailyListingAvailabilitySummaryResponse',
    summaries: days,
    nextAvailableDay: null,
  },
});
/**
 * The days are still listed, each without a free slot, unlike the empty list that is tried as
 * well.
 */
const noneFree = summaries.map((summary) => ({ ...summary, hasTimeSlots: false }));

test.each([
  ['regular', AvailabilitySelector, noneFree],
  ['length-first', ExperimentalAvailabilitySelector, noneFree],
  ['regular', AvailabilitySelector, []], // Some servers name no day then.
])('the %s picker of a closed listing says so, and keeps no hours', async (_, Picker, days) => {
  await renderWithApp(
    <Picker listing={listing} selectedDate={day(24)} selectedTimes={{ start: 9, end: 11 }} />,
    { answers: answersWhenClosed(days) },
  );
  await screen.findByText('No day is free at the moment');
  expect(screen.queryByText(/^Available times/)).toBeNull();
  expect(screen.queryByLabelText('Loading days')).toBeNull();
  // Leaves the day out and checks the hours alone.
  expect(choice().slice(1)).toEqual([undefined, undefined]);
});

test('who comes to a closed listing has no day chosen, until one is free', async () => {
  // Kept outside the answer so that the test can change it between two requests.
  const offer = { summaries: noneFree, nextAvailableDay: null as string | null };
  const { client } = await renderWithApp(<AvailabilitySelector listing={listing} />, {
    answers: {
      ...answers,
      // A function, so that `offer` is read anew at each request; a plain object would keep the
      // first values.
      dailyListingAvailabilitySummary: () => ({
        __typename: 'GetDailyListingAvailabilitySummaryResponse',
        ...offer,
      }),
    },
  });
  await screen.findByText('No day is free at the moment');
  expect(await card('March 20')).toBeDisabled();
  expect(choice()[0]).toBeUndefined();

  // Dropping five entries makes the list begin on 25 March, the day that is now named as free.
  Object.assign(offer, { summaries: summaries.slice(5), nextAvailableDay: day(25) });
  // Fetches the days again while the picker stays open, as it has to recover without being opened
  // anew.
  await act(() => client.refetchQueries({ include: 'active' }));
  await waitFor(() => expect(choice()[0]).toBe(day(25)));
  expect(await card('March 25')).toBeSelected();
});

// 24 August lies past 8 May, the last day listed, so closed days up to then say nothing about it.
// With a `bookingId` the hours come from another query, which gets the same slots.
test.each([
  ['regular', AvailabilitySelector, noneFree],
  ['length-first', ExperimentalAvailabilitySelector, noneFree],
  ['regular', AvailabilitySelector, []],
])(
  'who changes a booking beyond the days that are all closed keeps its hours: %s',
  async (_, Picker, days) => {
    await renderWithApp(
      <Picker
        listing={listing}
        bookingId="7"
        selectedDate={day(24, 8)}
        selectedTimes={{ start: 9, end: 11 }}
      />,
      {
        answers: {
          ...answersWhenClosed(days),
          dailyBookingAvailabilityDetail: answers?.dailyListingAvailabilityDetail,
        },
      },
    );
    // The `^` binds to the first choice only: a text that starts with "Available times", or one
    // with "hours" anywhere.
    await screen.findByText(/^Available times|hours/);
    // Without this wait the checks below could pass merely because the answers were not in yet.
    await waitFor(() => expect(screen.queryByLabelText(/^Loading/)).toBeNull());
    expect(screen.queryByText('No day is free at the moment')).toBeNull();
    expect(choice()).toEqual([day(24, 8), 9, 11]);
  },
);

test('days that did not come can be asked for again', async () => {
  const { marketplace } = await renderWithApp(<Pickers listing={listing} />, { answers });
  // Set after the first picker was rendered, so the one opened next meets the failure.
  marketplace.faults.fail({ operation: 'dailyListingAvailabilitySummary', status: 503 });
  act(() => openAbove({ listing }));
  const retry = await screen.findByRole('button', { name: 'Try again' });

  // The fault has to go before the press, or the second attempt would fail as well.
  marketplace.faults.clear();
  fireEvent.press(retry);
  expect(await card('March 20')).toBeSelected();
});
