/*
 * Turns the wheels of the date picker by pressing their rows, confirms, and compares the date
 * handed to `onConfirm`. The cases centre on combinations that don't exist or lie outside the
 * limits, which must come out as the nearest allowed day.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { timesBarIsCleared } from '@testing/timesBarIsCleared';
import { fireEvent, screen, within } from '@testing-library/react-native';
import { DatePickerModal } from './DatePickerModal';

/**
 * Months count from 0, so this is 15 June. The time of day is there to show that a confirmed date
 * comes out at midnight.
 */
const MAXIMUM = new Date(2008, 5, 15, 13, 30);
const wheel = (name: string) => within(screen.getByRole('adjustable', { name }));

// Microtasks stay real, so that the awaited render can finish while the clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

// 31 January turned to February gives the 29th in 1992, a leap year. 1900 is none, being divisible
// by 100 but not by 400, so there the 29th becomes the 28th.
test.each([
  ['an untouched date', new Date(1990, 0, 31, 18), {}, new Date(1990, 0, 31)],
  ['the end of a shorter month', new Date(1992, 0, 31), { Month: 'February' }, new Date(1992, 1, 29)],
  ['no leap day in a plain year', new Date(1992, 1, 29), { Year: '1900' }, new Date(1900, 1, 28)],
  ['nothing past the maximum', new Date(1990, 9, 20), { Year: '2008' }, new Date(2008, 5, 15)],
  ['the maximum for a later date', new Date(2020, 0, 1), {}, new Date(2008, 5, 15)],
])('confirms %s', async (_, date, choices, expected) => {
  const onConfirm = jest.fn();
  await renderWithApp(
    <DatePickerModal
      open
      title="Birthdate"
      date={date}
      maximumDate={MAXIMUM}
      onConfirm={onConfirm}
      onCancel={jest.fn()}
    />,
  );
  for (const [name, text] of Object.entries(choices)) fireEvent.press(wheel(name).getByText(text));
  // The wheel ends at the maximum's year, instead of offering years that would be corrected later.
  expect(wheel('Year').queryByText('2009')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(onConfirm.mock.calls).toEqual([[expected]]);
});

test('offers no day before the minimum, wherever the other wheels turn', async () => {
  const onConfirm = jest.fn();
  const limits = { minimumDate: new Date(2007, 10, 20), maximumDate: MAXIMUM };
  const props = { date: new Date(2007, 11, 3), onConfirm, onCancel: jest.fn() };
  await renderWithApp(<DatePickerModal open title="Start" {...limits} {...props} />);
  expect(wheel('Year').queryByText('2006')).toBeNull();
  expect(wheel('Month').queryByText('October')).toBeNull();

  // April is not on the wheel in 2007, so the way to it leads through 2008. Back in 2007 it lies
  // before the minimum, and 20 November is confirmed.
  fireEvent.press(wheel('Year').getByText('2008'));
  fireEvent.press(wheel('Month').getByText('April'));
  fireEvent.press(wheel('Year').getByText('2007'));
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(onConfirm.mock.calls).toEqual([[new Date(2007, 10, 20)]]);
});

test('its buttons keep clear of the navigation bar', async () => {
  const props = { date: MAXIMUM, maximumDate: MAXIMUM, onConfirm: jest.fn(), onCancel: jest.fn() };
  const show = () => renderWithApp(<DatePickerModal open title="Birthdate" {...props} />);
  expect(await timesBarIsCleared('Confirm', show)).toBe(1);
});
