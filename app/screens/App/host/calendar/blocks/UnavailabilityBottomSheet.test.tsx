/*
 * Runs the sheet for blocking hours inside a small app with a sandbox marketplace, and checks both
 * what the host sees and which blocks the sandbox ends up with. `Owner` plays the calendar
 * screen's part: it sends the input and hands the answer back as `modalData`. Each sheet test
 * begins with `open`, then moves the slider and presses buttons by their accessible names. The
 * last test calls `startingHours` directly.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { fireEvent, screen } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import { Text } from 'react-native';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useMutation, useQuery } from '@/core/graphql/hooks';
import { myListings } from '@/domain/hosting/my-listings/hostListingDocuments';
import { pressBackButton } from '@/platform/backButton';
import {
  type OverrideAnswer,
  saveListingAvailabilityOverride,
} from '@/screens/App/host/calendar/scheduleDocuments';
import { BookingStatus } from '../../../../../../sandbox/data/Booking';
import { listingById } from '../../../../../../sandbox/data/lookups';
import { startingHours } from './startingHours';
import { UnavailabilityBottomSheet } from './UnavailabilityBottomSheet';

const onReservationChange = jest.fn();
/**
 * The booking is on the second day only, yet a conflict there keeps the first day from being
 * blocked too.
 */
const DAYS = ['2031-07-19', '2031-07-20'];

function Owner() {
  const sheet = useRef<SheetHandle>(null);
  // Until the listings have loaded, the sheet gets null and draws nothing, so the press in `open`
  // has to come after that.
  const { data } = useQuery(myListings);
  const [send, { loading }] = useMutation(saveListingAvailabilityOverride);
  const [answer, setAnswer] = useState<OverrideAnswer>();
  return (
    <>
      <Text onPress={() => sheet.current?.present()}>Block hours</Text>
      <UnavailabilityBottomSheet
        forwardRef={sheet}
        selectedListing={data?.myPoolsQuery.find(({ id }) => id === '1') ?? null}
        selectedDays={DAYS}
        modalData={answer}
        loading={loading}
        onReservationChange={onReservationChange}
        onAddUnavailabilityEvent={async (input) => {
          const outcome = await send({ variables: { input } });
          // A conflict arrives as ordinary data, not as a thrown error, so it has to be kept in
          // state to reach the sheet.
          setAnswer(outcome.data?.saveListingAvailabilityOverride);
        }}
      />
    </>
  );
}

const Stack = createNativeStackNavigator();
const Reservation = () => <Text>The reservation</Text>;

/** Their pool is open from 8:00 to 22:00, and booked on one of the days from 14:00 to 16:00. */
async function open() {
  // The clock is set before both days, so the booking is still to come.
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="HostView" component={Owner} />
      <Stack.Screen name="ReservationDetails" component={Reservation} />
    </Stack.Navigator>,
    { as: 'host', now: new Date('2031-07-02T17:00Z') },
  );
  const { world } = app.marketplace;
  const booking = world.bookings.find(({ listingId }) => listingId === 1);
  if (!booking) throw new Error('The demo host has no booking.');
  // The sandbox's own booking is changed in place, which lets a test alter it further, for example
  // to cancel it before saving.
  Object.assign(booking, {
    status: BookingStatus.Confirmed,
    start: new Date('2031-07-20T14:00-07:00'),
    end: new Date('2031-07-20T16:00-07:00'),
  });
  await settleAfter(() => fireEvent.press(screen.getByText('Block hours')));
  // A function, so that each call reads the blocks as they are at that moment.
  const blocks = () => listingById(world, 1).availability.blocks.map(({ day, from, to }) => [day, from, to]);
  return { ...app, booking, blocks };
}

const press = (name: string) => settleAfter(() => fireEvent.press(screen.getByRole('button', { name })));

/**
 * Call it while the reservation is the current route. After `goBack` the current route is the
 * calendar again, and the two callbacks would be undefined.
 */
const reservationVisit = (navigation: Awaited<ReturnType<typeof open>>['navigation']) =>
  ({ ...navigation.getCurrentRoute()?.params }) as Record<'afterChange' | 'onBack', () => void>;

/**
 * One step is half an hour, so 10 decrements take the start from 14 to 9. Each step is awaited,
 * because the next one has to begin at the hours the last one left.
 */
async function move(end: 'Minimum' | 'Maximum', actionName: 'decrement' | 'increment', steps: number) {
  for (let step = 0; step < steps; step++)
    await settleAfter(() =>
      fireEvent(screen.getByRole('adjustable', { name: `Hours, ${end}` }), 'accessibilityAction', {
        nativeEvent: { actionName },
      }),
    );
}

// These two stay real, so that callbacks queued through them run without the fake clock being
// advanced.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('after a look at the reservation in the way, all the hours are blocked that the host asked for', async () => {
  const { blocks, booking, navigation } = await open();
  await move('Minimum', 'decrement', 10);
  await press('Block more time');
  // The slider hasn't moved since the first press, so this asks for the same 9 to 16 again and
  // gets the toast instead of a second row.
  await press('Block more time');
  expect(screen.getByText('You already blocked that time frame')).toBeOnTheScreen();
  // The start goes from 9 to 14.5 and the end from 16 to 18. The save therefore sends 9 to 16 from
  // the list and 14.5 to 18 from the slider.
  await move('Minimum', 'increment', 11);
  await move('Maximum', 'increment', 4);
  await press('Save unavailability');
  // The message names the first of the two blocks. `\s` also matches the narrow no-break space
  // that some versions of Intl put before "PM".
  expect(
    screen.getByText(/reservation on July 20, 2031 at 2:00\sPM .* block time of 9:00\sAM - 4:00\sPM\./),
  ).toBeOnTheScreen();

  await press('View Reservation');
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ bookingId: `${booking.id}`, isHost: true });
  const { onBack } = reservationVisit(navigation);
  // The order of a real return: the calendar is on screen again before the sheet is told to
  // reopen.
  await settleAfter(() => {
    navigation.goBack();
    onBack();
  });
  expect(blocks()).toEqual([]);
  await press('Apply Block');
  // The blocks 9 to 16 and 14.5 to 18 overlap and read back as one from 9 to 18, on both days. Had
  // the visit lost the list, the blocks would begin at 14.5.
  expect(blocks()).toEqual([
    ['2031-07-19', 9, 18],
    ['2031-07-20', 9, 18],
  ]);
});

test('a reservation that the host has changed is no longer said to be in the way', async () => {
  const { navigation } = await open();
  await press('Block more time');
  await press('Save unavailability');
  await press('View Reservation');
  const { afterChange, onBack } = reservationVisit(navigation);
  // `afterChange` runs while the reservation is still open. It makes the difference to the test
  // above, where the dialog is there again after the return.
  await settleAfter(() => {
    afterChange();
    navigation.goBack();
    onBack();
  });
  expect(onReservationChange).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Scheduling Conflict')).toBeNull();
  expect(screen.getByText('2:00 PM - 4:00 PM')).toBeOnTheScreen();
});

test('the same conflict asks again, and a closed dialog keeps the hours', async () => {
  const { blocks } = await open();
  await press('Block more time');
  // Two rounds, since the second save gets an equal conflict and must still open the dialog.
  for (const _attempt of [1, 2]) {
    await press('Save unavailability');
    expect(screen.getByText('Scheduling Conflict')).toBeOnTheScreen();
    await settleAfter(pressBackButton);
    expect(screen.queryByText('Scheduling Conflict')).toBeNull();
    expect(screen.getByText('2:00 PM - 4:00 PM')).toBeOnTheScreen();
  }
  expect(blocks()).toEqual([]);
});

test('hours that were taken off the list are blocked only once the slider moves, or if no others are left', async () => {
  const { blocks, booking, marketplace } = await open();
  // Without a confirmed booking no save meets a conflict, so each one writes its blocks at once.
  booking.status = BookingStatus.Cancelled;
  const save = async () => {
    await press('Save unavailability');
    // Both days get the same hours, so the first day is enough. The sandbox is emptied afterwards,
    // so that the next save shows only what it sent itself.
    const hours = blocks().flatMap(([day, ...rest]) => (day === DAYS[0] ? [rest] : []));
    listingById(marketplace.world, 1).availability.blocks = [];
    return hours;
  };
  await press('Block more time');
  // The end moves first, to 18, so that the start stays below it on its way to 16.5.
  await move('Maximum', 'increment', 4);
  await move('Minimum', 'increment', 5);
  await press('Block more time');
  await press('Remove 4:30 PM - 6:00 PM');
  // The slider still rests on 16.5 to 18, but those hours were just removed, so only the listed
  // block is sent.
  expect(await save()).toEqual([[14, 16]]);

  // One step to 18.5 makes the slider's hours count again, next to the block in the list.
  await move('Maximum', 'increment', 1);
  expect(await save()).toEqual([
    [14, 16],
    [16.5, 18.5],
  ]);

  await press('Block more time');
  await press('Remove 4:30 PM - 6:30 PM');
  await press('Remove 2:00 PM - 4:00 PM');
  // With the list empty, the slider's hours are sent although they were removed, since a save
  // needs at least one block.
  expect(await save()).toEqual([[16.5, 18.5]]);
});

// In turn: 14 fits; closing at 15 pulls the start back to 13; opening at 17 pushes it on to 17;
// and a single open hour is taken whole, shorter than the usual two.
test.each([
  [
    [8, 22],
    [14, 16],
  ],
  [
    [5, 15],
    [13, 15],
  ],
  [
    [17, 23.5],
    [17, 19],
  ],
  [
    [14, 15],
    [14, 15],
  ],
] as const)('a listing that is open from %j begins at %j', (opening, expected) => {
  // `as const` makes the pair readonly, and the spread passes a mutable copy.
  expect(startingHours([...opening])).toEqual(expected);
});
