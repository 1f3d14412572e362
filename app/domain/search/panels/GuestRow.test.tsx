/*
 * Drives one rendered row through its field and buttons, and records the counts it asks its owner
 * for. Typed text goes into a store of pending calls that the tests share with the row, so they
 * can flush or cancel it by hand instead of waiting. The owner is a mock that never hands back a
 * new `value`, so each request is judged against the count the row began with.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createPendingCalls } from '@/core/debounce';
import { PendingCallsContext } from '@/core/useDebouncedCall';
import { systemAlert } from '@/platform/systemAlert';
import { GuestRow } from './GuestRow';

const pending = createPendingCalls();

function setUp(stateKey: 'adults' | 'pets', value: number) {
  const onChange = jest.fn();
  const alert = jest.spyOn(systemAlert, 'show').mockImplementation(() => {});
  render(
    <PendingCallsContext value={pending}>
      <GuestRow label="Guests" stateKey={stateKey} value={value} maxValue={98} onChange={onChange} />
    </PendingCallsContext>,
  );
  return { asked: () => onChange.mock.calls.map(([change]) => change[stateKey]), alert };
}

const field = () => screen.getByLabelText('Guests');
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
function type(text: string) {
  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), text);
}

afterEach(() => jest.restoreAllMocks());

// With room for 98, 99 is refused with an alert, while numbers below the floor are raised to it.
// "2.5" is read as 2, and a text without a number asks for nothing.
test.each([
  ['adults', '12', [12], 0],
  ['adults', '98', [98], 0],
  ['adults', '99', [], 1],
  ['adults', '0', [1], 0],
  ['adults', '-3', [1], 0],
  ['adults', '2.5', [2], 0],
  ['adults', 'two', [], 0],
  ['adults', '', [], 0],
  ['pets', '0', [0], 0],
  ['pets', '-3', [0], 0],
] as const)('%s: "%s" typed over 4 asks for %j, with %i alerts', (stateKey, text, expected, alerts) => {
  const { asked, alert } = setUp(stateKey, 4);
  type(text);
  // Typing alone must ask for nothing; the blur sends the text.
  expect(asked()).toEqual([]);
  fireEvent(field(), 'blur');
  expect(asked()).toEqual(expected);
  expect(alert).toHaveBeenCalledTimes(alerts);
  expect(field()).toHaveDisplayValue('4');
});

test.each([
  ['adults', 1, 'Decrease Guests', []],
  ['adults', 2, 'Decrease Guests', [1]],
  ['pets', 1, 'Decrease Guests', [0]],
  ['pets', 0, 'Decrease Guests', []],
  ['adults', 97, 'Increase Guests', [98]],
  ['adults', 98, 'Increase Guests', []],
] as const)('%s at %i: %s asks for %j', (stateKey, value, name, expected) => {
  const { asked, alert } = setUp(stateKey, value);
  press(name);
  expect(asked()).toEqual(expected);
  expect(alert).toHaveBeenCalledTimes(value === 98 ? 1 : 0);
});

// The plus button takes the unfinished 12 to 13 and drops the waiting call, so 12 is never asked
// for. The flushed 7 is not asked for again on blur, and the cancelled 9 not at all.
test('a number that is still being typed counts for the screen and for the steppers', () => {
  const { asked } = setUp('adults', 4);
  type('12');
  press('Increase Guests');
  type('7');
  pending.flush();
  fireEvent(field(), 'blur');
  type('9');
  pending.cancel();
  fireEvent(field(), 'blur');
  expect(asked()).toEqual([13, 7]);
});
