/*
 * Brings a test to the checkout by pressing through the real screens, so that the page and the
 * steps lie beneath it in the stack as they would for a guest. `walkAgain` then changes the visit
 * without walking, and `textOf` reads a screen by its name, even a covered one.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { ReactTestInstance } from 'react-test-renderer';
import { PlaceLayout } from '@/core/navigation/places';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList, RouteName } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { whereabouts } from '@/core/navigation/whereabouts';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { guestScreens } from '@/root/guestScreens';
import { renderScreens } from '@/screens/App/navigation/renderScreens';
import type { World } from '../sandbox/data/World';
import { renderWithApp } from './renderWithApp';

export const POOL = 1;
export const PAGE = 'PoolDetailsLong';
export const CHECKOUT = 'BookingDetailsScreen';
export const STEPS: RouteName[] = ['SelectDateTimeScreen', 'SelectGuestsScreen', CHECKOUT];

type Options<Prepared> = {
  now: Date;
  /** The visit that is chosen on the way. */
  visit: Visit;
  /**
   * Runs once the app is rendered but before the page opens, so the page already meets the changed
   * world. What it returns is handed back as `prepared`.
   */
  prepare(world: World): Prepared;
  /** The screen beneath the page. */
  home?: ComponentType;
};
type Visit = { selectedDate: string; startTime: number; endTime: number };

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Waits inside `act`, so that updates which arrive in these 400 ms are applied before the next
 * look at the stack.
 */
const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 400)));
const front = () => RootNavigation.openRoutes().at(-1)?.name;

const Nothing = () => null;

/** The demo guest's way into the demo pool's checkout, with the page and each step beneath it. */
export async function walkToCheckout<Prepared>({ now, visit, prepare, home = Nothing }: Options<Prepared>) {
  const { client, marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="GuestView" component={home} />
      {renderScreens(Stack, guestScreens)}
    </Stack.Navigator>,
    { as: 'guest', now: () => now },
  );
  const prepared = prepare(marketplace.world);
  await act(async () => navigation.navigate(PAGE, { poolId: `${POOL}` }));
  // Goes by the screen in front, not by a count of presses. If no Continue turns up,
  // `findAllByText` rejects and ends the walk.
  while (front() !== CHECKOUT) {
    // Screens beneath stay rendered with their own buttons, so the last match is taken as the one
    // in front.
    const [button] = (await screen.findAllByText('Continue')).slice(-1);
    if (button) await act(async () => void fireEvent.press(button));
    await pause();
    // The visit is put straight into the store instead of being tapped in the calendar. It must be
    // there before the next turn presses Continue on this step.
    if (front() === 'SelectDateTimeScreen') act(() => useSelectDateTimeStore.setState(visit));
  }
  return { client, world: marketplace.world, prepared };
}

/** The checkout begins anew, and hands what it had back to the steps before it. */
export async function walkAgain(params: Visit & BookingFlowParams) {
  const { selectedDate, startTime, endTime } = params;
  // The checkout gets its params in an `act` of its own, so it has rendered with them before the
  // steps and the store follow.
  await act(async () => whereabouts.updateParams([CHECKOUT], params, () => true));
  await act(async () => {
    whereabouts.updateParams(STEPS, params, () => true);
    useSelectDateTimeStore.setState({ selectedDate, startTime, endTime });
  });
}

/**
 * Joins the texts of all children with a bar. A hidden part reads as empty but keeps its place: A,
 * something hidden and B give A||B.
 */
const read = (node: ReactTestInstance | string): string => {
  if (typeof node === 'string') return node;
  return node.props['aria-hidden'] === true ? '' : node.children.map(read).join('|');
};

/** What is read on a screen, also on one beneath another. */
export const textOf = (name: string) =>
  read(screen.UNSAFE_root.find(({ type, props }) => type === PlaceLayout && props.route.name === name));
