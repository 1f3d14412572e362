import {
  act,
  cleanupAsync,
  fireEvent,
  renderAsync,
  screen,
  waitFor,
  within,
} from '@testing-library/react-native';
import { TextInput } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { localeStore } from '@/core/localization/localeStore';
import { PlaceLayout } from '@/core/navigation/places';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { clearWithoutRegion } from '@/core/session/clearWithoutRegion';
import { handleLogout } from '@/core/session/handleLogout';
import { emptyPersistedStores } from '@/core/stores/persist';
import { simulator } from '@/platform/simulator';
import { App } from '@/root/App';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { setAuthData } from '@/screens/App/auth/flow/setAuthData';
import type { DemoPerson } from '../sandbox/demoAccounts';
import type { Marketplace } from '../sandbox/marketplace';
import { atTestEnd } from './atTestEnd';
import { connectToSandbox } from './connectToSandbox';
import { takesTouches } from './takesTouches';

// The whole app in process, used and read as by a person.

atTestEnd(() => jest.useRealTimers());

export const NOW = new Date('2031-07-02T19:00Z');

export const front = () => RootNavigation.openRoutes().at(-1);

/** What the screen in front draws, without those beneath it. */
function tree() {
  const key = front()?.key;
  return screen.UNSAFE_root.find(({ type, props }) => type === PlaceLayout && props.route.key === key);
}

const MARKS = ['busy', 'checked', 'selected', 'disabled', 'expanded'];

/** All that a person reads or hears there, with what is typed, ticked or off. */
function read(node: ReactTestInstance | string = tree()): string[] {
  if (typeof node === 'string') return [node];
  const { type, props, children } = node;
  // A tab that is not open keeps its screen, and so does a step beneath another.
  if (props.activityState === 0 || (`${type}` === 'RNSScreen' && props['aria-hidden'])) return [];
  if (typeof type !== 'string') return children.flatMap(read);
  const name = props.accessibilityLabel ?? props['aria-label'];
  const marks = MARKS.filter((mark) => props.accessibilityState?.[mark] ?? props[`aria-${mark}`]);
  return [
    ...(`${type}` === 'TextInput' ? [`typed: ${props.value ?? props.defaultValue ?? ''}`] : []),
    ...(name ? [name] : []),
    ...(marks.length > 0 ? [`${name ?? ''} is ${marks}`] : []),
    ...children.flatMap(read),
  ];
}

const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 60)));

/** What is there once nothing changes any more. */
export async function readAtRest() {
  let words = '';
  for (let calm = 0, tries = 0; calm < 3; tries++) {
    if (tries > 99) throw new Error(`${front()?.name} never comes to rest: ${words}`);
    await pause();
    const now = read().join('\n');
    calm = now === words && !/ is busy/.test(now) ? calm + 1 : 0;
    words = now;
  }
  return words.split('\n');
}

export async function press(name: string | RegExp, role: 'button' | 'radio' | 'checkbox' = 'button') {
  const [control] = await waitFor(() =>
    within(tree()).getAllByRole(role, { name, disabled: false, busy: false }),
  );
  if (control) await act(async () => void fireEvent.press(control, { nativeEvent: {} }));
}

/** For sheets, which lie outside their screen, or count as hidden where nothing is laid out. */
export async function pressInSheet(text: string) {
  const found = await waitFor(() => screen.getAllByText(text, { includeHiddenElements: true }));
  const button = found.at(-1) ?? null;
  await waitFor(() => expect(takesTouches(button)).toBe(true));
  if (button) await act(async () => void fireEvent.press(button, { nativeEvent: {} }));
}

export async function type(text: string) {
  const [field] = within(tree()).UNSAFE_getAllByType(TextInput);
  if (field) await act(async () => void fireEvent.changeText(field, text));
}

export const follow = (path: string) =>
  act(async () => simulator.emit('link', `lagunex://lagunex.test/${path}`));

export async function goBackTo(isIt: (route: { name: string; key?: string }) => boolean) {
  const names = RootNavigation.openRoutes().map(({ name }) => name);
  const steps = RootNavigation.openRoutes().toReversed().findIndex(isIt);
  if (steps < 0) throw new Error(`It is no longer open, but ${names}.`);
  for (let step = 0; step < steps; step++) await act(async () => RootNavigation.goBack());
}

/** Follows a link, does something there, and goes back to the very screen that it has left. */
export async function lookElsewhere(path: string, lookRound?: () => Promise<unknown>) {
  const left = front()?.key;
  await follow(path);
  await waitFor(() => expect(front()?.key).not.toBe(left));
  await lookRound?.();
  await goBackTo(({ key }) => key === left);
}

/** Reads the screen in front as it is, and finds it so again after a look elsewhere. */
export async function readTwice(name: string, ...elsewhere: Parameters<typeof lookElsewhere>) {
  const words = await readAtRest();
  expect(front()?.name).toBe(name);
  await lookElsewhere(...elsewhere);
  expect({ name, words: await readAtRest() }).toEqual({ name, words });
  return words;
}

export async function openAs(person: DemoPerson, prepare?: (marketplace: Marketplace) => void) {
  jest.useFakeTimers({ now: NOW, advanceTimers: true, doNotFake: TIMERS });
  const { marketplace, client, sent } = await connectToSandbox({ now: () => new Date() });
  prepare?.(marketplace);
  simulator.set({ locationPermission: 'granted', initialLink: 'lagunex://lagunex.test/invite' });
  await start(marketplace, person);
  return { marketplace, client, sent };
}

/** The same marketplace on a phone that knows nothing yet. */
export async function openAnew(marketplace: Marketplace, person: DemoPerson) {
  await cleanupAsync();
  handleLogout();
  await clearWithoutRegion();
  emptyPersistedStores();
  await start(marketplace, person);
}

async function start(marketplace: Marketplace, person: DemoPerson) {
  localeStore.getState().setRegion('US');
  await renderAsync(<App />);
  await waitFor(() => expect(front()?.name).toBe('Authentication'));
  setAuthData({ access_token: marketplace.signIn(person) });
  await act(endFlow);
  await waitFor(() => expect(front()?.name).toBe('Invite'));
}

/** Only the date is pinned, and it goes on from there. */
const TIMERS = [
  ...([
    'setTimeout',
    'clearTimeout',
    'setInterval',
    'clearInterval',
    'setImmediate',
    'clearImmediate',
  ] as const),
  ...([
    'requestAnimationFrame',
    'cancelAnimationFrame',
    'requestIdleCallback',
    'cancelIdleCallback',
  ] as const),
  ...(['hrtime', 'nextTick', 'performance', 'queueMicrotask'] as const),
];
