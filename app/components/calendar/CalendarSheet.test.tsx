/*
 * Drives the calendar sheet through presses, a changing owner and several ways of closing. `open`
 * renders an `Owner`, waits for the sheet to settle and presents it; `setProps` then lets a test
 * act as the owner. The ref and the mocks are shared, so the mocks are cleared before each test.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { timesBarIsCleared } from '@testing/timesBarIsCleared';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { pressBackButton } from '@/platform/backButton';
import { CalendarSheet, type CalendarSheetProps } from './CalendarSheet';

const sheet = createRef<SheetHandle>();
const dayPress = jest.fn();
const onDismiss = jest.fn();
/**
 * One constant list, because the sheet compares lists by identity: a new array at each render of
 * `Owner` would wipe the pressed days.
 */
const NO_DAYS: string[] = [];
let setProps: (props: Partial<CalendarSheetProps>) => void;

/**
 * `setProps` replaces the whole set of props, so those left out return to their defaults.
 */
function Owner(initial: Partial<CalendarSheetProps>) {
  const [props, set] = useState(initial);
  setProps = set;
  return <CalendarSheet forwardRef={sheet} selectedDays={NO_DAYS} {...{ dayPress, onDismiss }} {...props} />;
}

async function present() {
  act(() => sheet.current?.present());
  await settleSheets();
}

async function open(props: Partial<CalendarSheetProps> = {}) {
  await renderWithApp(<Owner {...props} />);
  await settleSheets();
  await present();
}

/**
 * The comma after the day keeps "July 1" from matching July 15.
 */
const press = (date: string) => fireEvent.press(screen.getByLabelText(new RegExp(`${date}, 2026`)));
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
/**
 * "Monday, July 20, 2026" yields "July 20".
 */
const selected = () =>
  screen
    .queryAllByRole('button', { selected: true })
    .map(({ props }) => props.accessibilityLabel.split(', ')[1]);

beforeEach(() => {
  // Half an hour before local midnight, so code that read the day in UTC would get the 16th in
  // zones west of Greenwich.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'], now: new Date(2026, 6, 15, 23, 30) });
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('a press selects the days of the option, until the owner passes others', async () => {
  await open({ selectedDays: ['2026-07-20'] });
  choose('±1 day');
  // Choosing an option leaves the earlier selection alone; it shapes the next press.
  expect(selected()).toEqual(['July 20']);

  press('July 31');
  expect(selected()).toEqual(['July 30', 'July 31', 'August 1']);
  expect(dayPress).toHaveBeenCalledWith(
    { dateString: '2026-07-31', year: 2026, month: 7, day: 31 },
    '±1 day',
  );

  // July 22 is a Wednesday, which widens to no days here, so the three selected days stay and the
  // owner hears nothing.
  choose('Weekend Only');
  press('July 22');
  expect(selected()).toHaveLength(3);
  expect(dayPress).toHaveBeenCalledTimes(1);

  act(() => setProps({ selectedDays: ['2026-07-16'] }));
  expect(selected()).toEqual(['July 16']);
});

test('takes presses from today to maxDate, and never on a blocked day', async () => {
  await open({ maxDate: new Date(2026, 6, 25), disabledDays: { '2026-07-16': { disabled: true } } });
  choose('±1 day');
  // The first press on the 16th falls inside the range selected around the 15th, which shows that
  // selection doesn't unblock a day.
  for (const day of [14, 15, 16, 25, 26, 16]) press(`July ${day}`);
  expect(dayPress.mock.calls.map(([{ day }]) => day)).toEqual([15, 25]);
});

test.each([true, false])('reports each closing once (isModal: %s)', async (isModal) => {
  await open({ isModal, isPill: false });
  expect(screen.queryByRole('radio')).toBeNull();
  const closings = [
    () => fireEvent.press(screen.getByLabelText('Close')),
    () => act(() => void pressBackButton()),
    // As a drag ends.
    () => act(() => sheet.current?.close()),
  ];

  // Each round presents the sheet again, so a report remembered from the previous closing would
  // make the next count fail.
  for (const close of closings) {
    onDismiss.mockClear();
    close();
    await settleSheets();
    expect(screen.queryByText('Select a date')).toBeNull();
    expect(onDismiss).toHaveBeenCalledTimes(1);
    await present();
  }
});

test.each([true, false])('its options keep clear of the navigation bar (isModal: %s)', async (isModal) => {
  expect(await timesBarIsCleared('Weekend Only', () => open({ isModal }))).toBe(1);
});
