import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import {
  type FindASpace,
  FindASpaceProvider,
  useFindASpace,
} from '@/screens/App/find-a-space/FindASpaceProvider';
import { selectTime } from '@/screens/App/find-a-space/findASpaceSelectors';
import { TimePanel } from './TimePanel';

const GENERATIONS: SearchGeneration[] = ['v1', 'v2'];
const TODAY = '2031-07-20';
const place = { address: 'Los Angeles, CA', currentLatitude: 34.05, currentLongitude: -118.24 };

function Listener({ heard }: { heard(shared: FindASpace): void }) {
  heard(useFindASpace());
  return null;
}

async function show(generation: SearchGeneration, input: DynamicSearchInput) {
  const heard = jest.fn<void, [FindASpace]>();
  await renderWithApp(
    <FindASpaceProvider input={input} location={place}>
      <TimePanel generation={generation} />
      <Listener heard={heard} />
    </FindASpaceProvider>,
  );
  const track = watchEvents();
  const [[{ interpreter, pendingEdits }]] = heard.mock.calls as [[FindASpace]];

  return {
    interpreter,
    pendingEdits,
    searched: () => {
      const { start_time, end_time, flexibleDuration } = selectTime(interpreter.getSnapshot());
      return [start_time, end_time, flexibleDuration];
    },
    sent: () => track.mock.calls.filter(([name]) => name === 'userFindASpaceScreenEditTime').length,
  };
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const header = () => screen.getByRole('button', { name: /^What time/ });
const press = (role: 'radio' | 'button', name: string) => fireEvent.press(screen.getByRole(role, { name }));
const thumbs = () =>
  screen
    .getAllByRole('adjustable', { name: /^Time, / })
    .map((thumb) => thumb.props.accessibilityValue.text.replace(' ', ''));
const moveEnd = (actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getByRole('adjustable', { name: 'Time, Maximum' }), 'accessibilityAction', {
    nativeEvent: { actionName },
  });

beforeEach(() => jest.useFakeTimers({ now: new Date(`${TODAY}T14:40:00`) }));
afterEach(() => jest.useRealTimers());

test.each(GENERATIONS)(
  '%s: opening sends what is shown, and a cleared time stays cleared',
  async (generation) => {
    const { interpreter, searched, sent } = await show(generation, { date: TODAY });
    expect(header()).toHaveTextContent(/Anytime/);
    // A screen left open has to suggest by the clock of now.
    await wait(60 * 60_000);

    fireEvent.press(header());
    expect(thumbs()).toEqual(['4:30PM', '7:30PM']);
    expect(searched()).toEqual(['4:30 PM', '7:30 PM', undefined]);
    expect(sent()).toBe(1);

    moveEnd('increment');
    act(() => interpreter.send({ type: 'reset' }));
    await wait(1000);
    expect(thumbs()).toEqual(['4:30PM', '7:30PM']);
    expect(searched()).toEqual([undefined, undefined, undefined]);

    fireEvent.press(header());
    expect(header()).toHaveTextContent(/Anytime/);
  },
);

test.each<[string, DynamicSearchInput, unknown[]]>([
  ['hours that are over', { start_time: '11:00 AM', end_time: '2:00 PM' }, ['3:30 PM', '6:30 PM', undefined]],
  [
    'hours that may shift',
    { start_time: '1:00 PM', end_time: '2:00 PM', flexibleStartRangeHours: 2 },
    ['1:00 PM', '2:00 PM', undefined],
  ],
  [
    'a stay that still fits',
    { start_time: '8:00 AM', end_time: '6:00 PM', flexibleDuration: 3 },
    ['8:00 AM', '6:00 PM', 3],
  ],
  [
    'a stay that no longer fits',
    { start_time: '8:00 AM', end_time: '12:00 PM', flexibleDuration: 3 },
    ['3:30 PM', '6:30 PM', undefined],
  ],
])('%s, moved from another day to today at 2:40 PM', async (_, time, expected) => {
  const { interpreter, searched } = await show('v2', { date: '2031-07-22', ...time });
  act(() => interpreter.send({ type: 'update', data: { date: TODAY } }));
  expect(searched()).toEqual(expected);
});

test.each(GENERATIONS)('%s: suggested hours follow the day, those of the guest stay', async (generation) => {
  const { interpreter, searched } = await show(generation, { date: TODAY });
  const choose = (data: DynamicSearchInput) => act(() => interpreter.send({ type: 'update', data }));
  fireEvent.press(header());
  expect(searched()).toEqual(['3:30 PM', '6:30 PM', undefined]);
  choose({ date: undefined, weekend: 'next_weekend' });
  expect(searched()).toEqual(['11:00 AM', '2:00 PM', undefined]);
  choose({ date: TODAY, weekend: undefined });
  expect(searched()).toEqual(['3:30 PM', '6:30 PM', undefined]);

  // Moved away and back, they are the guest's own.
  moveEnd('increment');
  moveEnd('decrement');
  await wait(300);
  choose({ date: undefined, weekend: 'next_weekend' });
  expect(searched()).toEqual(['3:30 PM', '6:30 PM', undefined]);
});

test('a part of the day that is over is named as any time, and counts again for another day', async () => {
  const { interpreter, searched } = await show('v2', { date: TODAY });
  fireEvent.press(header());
  press('radio', 'Flexible');
  await wait(1000);
  fireEvent.press(screen.getByText('Morning'));
  await wait(1000);
  expect(screen.getByRole('radio', { name: 'Flexible' })).toBeChecked();
  act(() => interpreter.send({ type: 'select day' }));
  expect(header()).toHaveTextContent(/Anytime/);

  act(() => interpreter.send({ type: 'update', data: { date: '2031-07-21' } }));
  expect(header()).toHaveTextContent(/2hr within 8:00 AM – 12:00 PM/);
  expect(searched()).toEqual(['8:00 AM', '12:00 PM', 2]);
});

test('hours are suggested by the clocks of the searched place', async () => {
  const here = new Date().getTimezoneOffset() / -4;
  const { interpreter, searched } = await show('v1', { date: TODAY, longitude: here });
  fireEvent.press(header());
  expect(searched()).toEqual(['3:30 PM', '6:30 PM', undefined]);

  act(() => {
    const data = { address: 'Three hours ahead', latitude: 40, longitude: here + 45 };
    interpreter.send({ type: 'location changed', data });
    interpreter.send({ type: 'select day' });
  });
  expect(header()).toHaveTextContent(/Anytime/);
  fireEvent.press(header());
  expect(searched()).toEqual(['6:30 PM', '9:30 PM', undefined]);
});

test.each(GENERATIONS)('%s: a drag is sent once, and no late answer moves the thumb', async (generation) => {
  const opening = { start_time: '9:00 AM', end_time: '11:00 AM' };
  const { interpreter, pendingEdits, searched, sent } = await show(generation, opening);
  expect(header()).toHaveTextContent(/9:00 AM – 11:00 AM/);
  fireEvent.press(header());
  expect(sent()).toBe(0);

  for (let step = 0; step < 4; step++) {
    moveEnd('increment');
    await wait(100);
  }
  act(() => interpreter.send({ type: 'update', data: { end_time: '11:30 AM' } }));
  expect(thumbs()).toEqual(['9:00AM', '1:00PM']);
  expect(sent()).toBe(0);
  await wait(150);
  expect(searched()).toEqual(['9:00 AM', '1:00 PM', undefined]);
  expect(sent()).toBe(1);

  moveEnd('decrement');
  act(() => pendingEdits.flush());
  expect(searched()).toEqual(['9:00 AM', '12:30 PM', undefined]);
});

test.each([
  ['v1', 'Specific time', 'Longer', ['5:00 AM', '11:30 PM', 3.5]],
  ['v2', 'Specific', 'More hours', ['5:00 AM', '11:30 PM', 3]],
] as const)(
  '%s: flexible hours, and back to the time as it was',
  async (generation, back, more, expected) => {
    const { searched } = await show(generation, { start_time: '9:00 AM', end_time: '11:00 AM' });
    fireEvent.press(header());

    press('radio', 'Flexible');
    await wait(1000);
    press('button', more);
    await wait(1000);
    expect(searched()).toEqual(expected);

    press('radio', back);
    await wait(1000);
    expect(searched()).toEqual(['9:00 AM', '11:00 AM', undefined]);
  },
);

test.each([
  ['v1', 'Specific time'],
  ['v2', 'Specific'],
] as const)(
  '%s: what was searched for the whole day does not become a booking of the whole day',
  async (generation, specific) => {
    const wholeDay = { start_time: '5:00 AM', end_time: '11:30 PM', flexibleDuration: 3 };
    const { searched } = await show(generation, { date: '2031-07-22', ...wholeDay });
    fireEvent.press(header());
    press('radio', specific);
    await wait(1000);
    expect(searched()).toEqual(['11:00 AM', '2:00 PM', undefined]);
  },
);

test('a longer booking widens the range that it has to fit into', async () => {
  const { searched } = await show('v1', { start_time: '9:00 PM', end_time: '11:00 PM', flexibleDuration: 2 });
  fireEvent.press(header());
  for (let press = 0; press < 2; press++) fireEvent.press(screen.getByRole('button', { name: 'Longer' }));
  await wait(250);
  expect(searched()).toEqual(['8:30 PM', '11:30 PM', 3]);
});
