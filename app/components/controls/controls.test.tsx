/*
 * Checks the controls through their roles, names and checked states, as a screen reader would meet
 * them. A recurring theme is that they are controlled: a press must reach the callback and leave
 * the shown state alone until the owner passes a new prop. The position of the sliding indicator
 * is tested as a plain function.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Touchable } from 'korvane';
import { Text } from 'react-native';
import { AnimatedSwitch } from './AnimatedSwitch';
import { Checkbox } from './Checkbox';
import { getIndicatorTranslateX } from './getIndicatorTranslateX';
import { Switch } from './Switch';
import { TextSwitch } from './TextSwitch';
import { Toggle } from './Toggle';
import { ToggleButtons } from './ToggleButtons';

const radio = (name: string | RegExp) => screen.getByRole('radio', { name });

describe('AnimatedSwitch', () => {
  // Three segments in a width of 300 make each 100 wide, which the offsets expected below rely on.
  const tabs = { values: ['Earned', 'Upcoming', 'Paid'], active: 'Earned', width: 300, height: 50 };

  test('reports a segment, and waits for its owner to choose it', () => {
    const onChange = jest.fn();
    render(<AnimatedSwitch {...tabs} onChange={onChange} />);

    fireEvent.press(radio('Paid'));
    // Comparing the whole list of calls also catches a second or a stray report.
    expect(onChange.mock.calls).toEqual([['Paid']]);
    expect(radio('Earned')).toBeChecked();

    // Plays the owner's part: only this new `active` moves the checked state.
    screen.rerender(<AnimatedSwitch {...tabs} active="Paid" onChange={onChange} />);
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Paid');
  });

  test("finds a segment's badge by its route's name, not its key", () => {
    // The first key deliberately names another segment than its route does, so a lookup by key
    // would put the badge on Earned. 'Paid-1' is the name of no segment at all.
    const descriptors = {
      Earned: { route: { name: 'Upcoming' }, options: { tabBarBadge: () => <Text>3</Text> } },
      'Paid-1': { route: { name: 'Paid' }, options: {} },
    };
    render(<AnimatedSwitch {...tabs} descriptors={descriptors} onChange={jest.fn()} />);

    expect(radio(/Upcoming/)).toHaveTextContent('Upcoming3');
    expect(radio(/Earned/)).toHaveTextContent('Earned');
    expect(radio(/Paid/)).toHaveTextContent('Paid');
  });

  // Paid has index 2, so 2 * 300 / 3 = 200. An unknown value has index -1 and falls back to 0, the
  // same place as the first segment.
  test.each([
    ['Earned', 0],
    ['Paid', 200],
    ['Unknown', 0],
  ])('the indicator for %s stands at %d', (active, offset) => {
    expect(getIndicatorTranslateX(active, tabs.values, 300)).toBe(offset);
  });
});

describe('on/off switches', () => {
  test.each([true, false])('at %s, a press reports the opposite and changes nothing', (value) => {
    const onToggle = jest.fn();
    // `TextSwitch` gets no label here, so it must be found by its right text, whichever way it is
    // switched.
    render(
      <>
        <Switch value={value} onToggle={onToggle} accessibilityLabel="Instant booking" />
        <TextSwitch value={value} onToggle={onToggle} leftText="°F" rightText="°C" />
      </>,
    );

    for (const name of ['Instant booking', '°C']) fireEvent.press(screen.getByRole('switch', { name }));

    // One mock serves both switches, hence two equal entries, one from each.
    expect(onToggle.mock.calls).toEqual([[!value], [!value]]);
    // Nothing was drawn again with a new `value`, so both must still show the old one.
    expect(screen.getAllByRole('switch', { checked: value })).toHaveLength(2);
  });

  test('a disabled one ignores presses', () => {
    const onToggle = jest.fn();
    render(<Switch value disabled onToggle={onToggle} />);
    fireEvent.press(screen.getByRole('switch'));
    expect(onToggle).not.toHaveBeenCalled();
  });
});

test('ToggleButtons asks for both handlers while drawing, and runs one on a press', () => {
  const chosen = jest.fn();
  const factory = jest.fn((index: number) => () => chosen(index));
  render(<ToggleButtons selected={0} onPress={factory} firstText="Hourly" secondText="Daily" />);
  // Checked before any press: the factory has run for 0 and 1, in that order.
  expect(factory.mock.calls).toEqual([[0], [1]]);

  fireEvent.press(radio('Daily'));

  expect(chosen.mock.calls).toEqual([[1]]);
  // `selected` is still 0, so the press on Daily must not have moved the choice.
  expect(radio('Hourly')).toBeChecked();
});

test.each([
  [true, ['Yes']],
  [false, ['No']],
  [null, []],
  [undefined, []],
])('Toggle at %s lights %j, and both halves report', (value, lit) => {
  const onToggle = jest.fn();
  render(<Toggle value={value} onToggle={onToggle} />);

  fireEvent.press(radio('No'));
  fireEvent.press(radio('Yes'));

  // One of these presses lands on the half already lit in the true and false cases, and it has to
  // report as well.
  expect(onToggle.mock.calls).toEqual([[false], [true]]);
  // `queryByRole` gives null for a half that is not checked, so the filter keeps only the names of
  // lit ones.
  expect(['No', 'Yes'].filter((name) => screen.queryByRole('radio', { name, checked: true }))).toEqual(lit);
});

describe('Checkbox', () => {
  test('hands on the press event, and does not tick itself', () => {
    const onPress = jest.fn();
    const event = { nativeEvent: {} };
    render(<Checkbox selected={false} onPress={onPress} accessibilityLabel="Set as default" />);

    fireEvent.press(screen.getByRole('checkbox', { name: 'Set as default' }), event);

    // The caller gets the event itself, not a bare call.
    expect(onPress).toHaveBeenCalledWith(event);
    expect(screen.getByRole('checkbox')).not.toBeChecked();
  });

  test('as a mere mark, it is no second control inside its row', () => {
    render(
      <Touchable role="checkbox" aria-checked>
        <Text>Towels</Text>
        <Checkbox selected />
      </Touchable>,
    );
    // `getByRole` throws on more than one match, so this also proves that the inner box, which has
    // neither `onPress` nor a label, stays hidden.
    expect(screen.getByRole('checkbox')).toHaveTextContent('Towels');
  });
});
