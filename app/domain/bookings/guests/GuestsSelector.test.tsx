/*
 * Renders the guests selector with a fake clock and works it as a guest would, by its labelled
 * buttons and fields. Presses and typed numbers pass through delayed calls before they reach
 * `onChange`, so the cases either move the clock or call `settle` through the ref. They cover when
 * counts are reported, how typed text is read, and the limits on a party.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { systemAlert } from '@/platform/systemAlert';
import { GuestsSelector, type GuestsSelectorHandle, type GuestsSelectorProps } from './GuestsSelector';
import type { GuestCounts } from './guestRows';

const EVERYBODY = { children: true, infants: true, pets: true };

function setUp(props: Partial<GuestsSelectorProps>) {
  const onChange = jest.fn();
  const alert = jest.spyOn(systemAlert, 'show').mockImplementation(() => {});
  const guests = createRef<GuestsSelectorHandle>();
  render(
    <GuestsSelector ref={guests} allowed={EVERYBODY} allowKeyboardInput onChange={onChange} {...props} />,
  );
  // Settling can set state, so it runs inside `act`, and the counts are carried out in a variable.
  const settle = () => {
    let counts: GuestCounts | undefined;
    act(() => {
      counts = guests.current?.settle();
    });
    return counts;
  };
  return { onChange, alert, settle };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The blur matters: it flushes the pending number, so no time has to pass before the count is
 * checked.
 */
function type(label: string, text: string) {
  const field = screen.getByLabelText(label);
  fireEvent(field, 'focus');
  fireEvent.changeText(field, text);
  fireEvent(field, 'blur');
}
const party = (adults: number, children = 0, infants = 0, pets = 0) => ({ adults, children, infants, pets });

// The fake timers move `Date.now()` too, which the selector compares with its last report.
beforeEach(() => jest.useFakeTimers({ now: new Date('2031-07-04T18:00Z') }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a quick row of presses is reported in steps, and a save takes the last one with it', () => {
  const { onChange, settle } = setUp({ bookingConfig: { adults: 2, pets: 1 } });
  for (let presses = 0; presses < 10; presses++) {
    press('Increase Adults');
    act(() => jest.advanceTimersByTime(50));
  }
  // The first press reports 3 at once. The seventh comes 300 ms later and reports 9; the last
  // three are still waiting when `settle` is called.
  expect(onChange.mock.calls.map(([{ adults }]) => adults)).toEqual([3, 9]);
  expect(settle()).toEqual(party(12, 0, 0, 1));
  expect(onChange).toHaveBeenLastCalledWith(party(12, 0, 0, 1));

  press('Decrease Pets');
  act(() => jest.advanceTimersByTime(300));
  expect(onChange).toHaveBeenLastCalledWith(party(12));
});

test('without anybody to settle it, no press waits', () => {
  // The props are spread after `ref`, so this undefined takes the test's ref away.
  const { onChange } = setUp({ ref: undefined });
  press('Increase Adults');
  press('Increase Infants (under 2)');
  expect(onChange.mock.calls).toEqual([[party(2)], [party(2, 0, 1)]]);
});

test('a number still being typed counts for a save', () => {
  const { settle } = setUp({});
  const field = screen.getByLabelText('Adults');
  fireEvent(field, 'focus');
  fireEvent.changeText(field, '12');
  // There was no blur and no pause: `settle` flushes the typing first, then the report that it
  // causes.
  expect(settle()).toEqual(party(12));
});

// With 2 adults and a limit of 5, 3 children just fit and 4 make 6, which is refused. Empty text
// counts as 0 and is raised to the row's minimum, while text with a sign or a point is ignored.
test.each([
  ['Children (2-12)', '3', 3, 0],
  ['Children (2-12)', '4', 2, 1],
  ['Children (2-12)', '', 0, 0],
  ['Children (2-12)', '-', 2, 0],
  ['Children (2-12)', '1.5', 2, 0],
  ['Adults', '', 1, 0],
  ['Adults', '0', 1, 0],
])('%s: "%s" typed over 2 gives %i, with %i alerts', (label, text, count, alerts) => {
  const { alert } = setUp({ bookingConfig: { adults: 2, children: 2 }, maxGuests: 5 });
  type(label, text);
  expect(screen.getByLabelText(label)).toHaveDisplayValue(String(count));
  expect(alert.mock.calls).toEqual(
    Array(alerts).fill(['Too many guests', 'This pool only allows up to 5 guests.']),
  );
});

test('a full party can only shrink, also where it is too large already', () => {
  // The party is 7 against a limit of 5: plus is off, but going down to 6 is let through.
  const { settle } = setUp({ bookingConfig: { adults: 4, pets: 3 }, maxGuests: 5 });
  press('Increase Adults');
  press('Decrease Pets');
  expect(settle()).toEqual(party(4, 0, 0, 2));
});

test('at a check-in nobody who is booked can be taken off', () => {
  const { settle } = setUp({
    bookingConfig: { adults: 4, pets: 1 },
    isCheckIn: true,
    booking: { adult_guests: 3, pet_guests: 0 },
  });
  // The second press on adults does nothing, as 3 are booked; the pet was not booked and can go.
  for (const name of ['Decrease Adults', 'Decrease Adults', 'Decrease Pets']) press(name);
  expect(settle()).toEqual(party(3));
});

test('only the kinds that the listing welcomes are asked for', () => {
  setUp({ allowed: { pets: true, infants: false } });
  expect(screen.getAllByRole('button', { name: /Increase/ })).toHaveLength(2);
  expect(screen.getByLabelText('Pets')).toBeOnTheScreen();
});
