/*
 * Runs the members list and the member's page in a real stack navigator against a sandbox
 * marketplace. The tests write straight into the sandbox's world, then open the list or bring the
 * app to the front so that it loads again, and check what the screen says. Changes made before
 * show are part of the first load, while later ones need comeToFront or a new request. Through
 * faults, a named server operation can be made to fail a set number of times.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { fireEvent, screen } from '@testing-library/react-native';
import type { GuestPassState } from '@/core/enums/passes';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { pressBackButton } from '@/platform/backButton';
import { BookingStatus } from '../../../../../../sandbox/data/Booking';
import { userById } from '../../../../../../sandbox/data/lookups';
import { MembershipMemberSummaryScreen } from './MembershipMemberSummaryScreen';
import { MembershipMembersScreen } from './MembershipMembersScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Fills the first place in the stack, so that the members list is opened on top of another screen.
 */
const Empty = () => null;
/**
 * The dates in the tests are measured from this moment: an end on Jul 20 is still ahead, and one
 * on Jul 1 has passed.
 */
const NOW = new Date('2031-07-02T19:10:00Z');
const TUB = 3;

// The clock is held, but the microtask, nextTick and setImmediate queues stay real, so pending
// promises can settle without a timer being advanced.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

/**
 * The role matters, because the sides of the switch and the reasons for canceling are radios and
 * not buttons.
 */
const press = (name: string | RegExp, role = 'button') =>
  settleAfter(() => fireEvent.press(screen.getByRole(role, { name })));

/** The list of those who hold hours in the demo host's tub. */
async function openMembers() {
  // The sandbox gets its time from new Date(), which the fake timers control, so it and the app
  // agree on what has ended.
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Empty} />
      <Stack.Screen name="MembershipMembers" component={MembershipMembersScreen} />
      <Stack.Screen name="MembershipMemberSummary" component={MembershipMemberSummaryScreen} />
    </Stack.Navigator>,
    { as: 'host', now: () => new Date() },
  );
  const { world, faults } = app.marketplace;
  // A guest's pass names its bundle and not the listing, so the members are found by way of the
  // listing's bundles.
  const bundles = world.passes.filter(({ listingId }) => listingId === TUB).map(({ id }) => id);
  return {
    ...app,
    world,
    faults,
    members: world.guestPasses.filter(({ passId }) => bundles.includes(passId)),
    // Bound to the start only, because the label of a row goes on after the name with the standing
    // and the hours.
    nameOf: ({ guestId }: { guestId: number }) => {
      const { firstName, lastName } = userById(world, guestId);
      return new RegExp(`^${firstName} ${lastName}`);
    },
    async show() {
      await settleAfter(() => app.navigation.navigate('MembershipMembers', { listingID: TUB }));
    },
  };
}

test('each side lists all whom the server counts there, and one that could not be loaded is not empty', async () => {
  const { members, show, faults, nameOf } = await openMembers();
  const names = members.map(nameOf);
  // Hands out the states by position, in the same order as names. A state beyond the last member
  // lands on a throwaway object and changes nobody.
  const become = (end: string, states: GuestPassState[]) =>
    states.forEach((state, index) => {
      Object.assign(members[index] ?? {}, { state, end: new Date(end), autoRenew: false });
    });
  become('2031-07-20T12:00Z', ['RENEWED', 'CANCELED', 'PENDING', 'ACTIVATION_FAILED']);
  // Only the first request fails, so pressing "Try again" gets an answer.
  faults.fail({ operation: 'membershipHolders', times: 1 });
  await show();
  expect(screen.queryByText("You don't have any active members")).toBeNull();

  await press('Try again');
  for (const name of names) expect(screen.getByRole('button', { name })).toBeOnTheScreen();
  expect(screen.getByText('Canceled, ends Jul 20')).toBeOnTheScreen();

  // The states are the same and only the end moves by a day, so the new date on screen shows that
  // the list was loaded again.
  become('2031-07-21T12:00Z', ['RENEWED', 'CANCELED', 'PENDING', 'ACTIVATION_FAILED']);
  await comeToFront();
  await settleAfter(() => {});
  expect(screen.getByText('Canceled, ends Jul 21')).toBeOnTheScreen();

  // Whoever has renewed goes on.
  become('2031-07-01T12:00Z', ['RENEWED', 'CANCELED', 'PAID', 'RENEWAL_FAILED']);
  await press('Inactive', 'radio');
  // All four now end a day before NOW. The renewed one must be absent from the inactive side,
  // while the canceled, paid and failed ones are there.
  const [renewed, ...gone] = names;
  for (const name of gone) expect(screen.getByRole('button', { name })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: renewed })).toBeNull();
});

test('a regular reads as one, and whose next visit is called off can be let go', async () => {
  const { world, members, show, nameOf } = await openMembers();
  const [member] = members;
  const visit = world.bookings.find(({ status, start }) => status === BookingStatus.Confirmed && start > NOW);
  if (!member || !visit) throw new Error('Nobody is to come.');
  // Ties a confirmed visit that is still to come to this member's pass, which is what holds the
  // cancellation back.
  Object.assign(visit, { guestPassId: member.id, passHours: 2 });
  member.createdAt = new Date('2030-11-05T12:00Z');
  await show();
  await press(nameOf(member));
  expect(screen.getByText('Member details')).toBeOnTheScreen();
  expect(screen.getByText('Member since Nov 5, 2030')).toBeOnTheScreen();
  const waits = 'You can cancel this Pass once there are no upcoming bookings.';
  expect(screen.getByText(waits)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Cancel Pass' })).toBeNull();

  // The visit is called off while the page is open, so the button can only appear if the page
  // takes in newer data than the route gave it.
  visit.status = BookingStatus.Cancelled;
  await comeToFront();
  expect(screen.queryByText(waits)).toBeNull();
  expect(screen.getByRole('button', { name: 'Cancel Pass' })).toBeOnTheScreen();
});

test('a member stays until the server has cancelled their pass, and has left the list by then', async () => {
  const { members, show, faults, nameOf, navigation } = await openMembers();
  const [member] = members;
  if (!member) throw new Error('Nobody is a member.');
  await show();
  await press(nameOf(member));
  await press('Cancel Pass');
  expect(screen.getByText('This action will refund the guest and you will not be paid.')).toBeOnTheScreen();
  await press('Continue');
  await press('Other', 'radio');
  await press('Continue');
  // The button to confirm stays disabled until the note has some text.
  fireEvent.changeText(screen.getByLabelText('Courtesy note'), 'I am sorry!');

  // The first attempt is refused. The server's own words must show and the note must survive, so
  // that the second press works without typing it again.
  faults.fail({ operation: 'cancelPass', times: 1, message: 'Ask us first.' });
  await press('Confirm cancelation');
  expect(screen.getByText('Ask us first.')).toBeOnTheScreen();
  expect(screen.getByLabelText('Courtesy note')).toHaveProp('value', 'I am sorry!');

  await press('Confirm cancelation');
  expect(screen.getByText(/'s Pass has been cancelled$/)).toBeOnTheScreen();
  // A single press of back from the success step must end on the list, and not on the page of the
  // member who has just gone.
  await settleAfter(pressBackButton);
  expect(navigation.getCurrentRoute()?.name).toBe('MembershipMembers');
  expect(screen.queryByRole('button', { name: nameOf(member) })).toBeNull();
});
