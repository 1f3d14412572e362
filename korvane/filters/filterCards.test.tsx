/*
 * Holds the three kinds of filter card to one contract: a press reports the opposite of the state
 * given, and a disabled card reports nothing.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { View } from 'react-native';
import type { FilterCardProps } from './FilterCardProps';
import { MustHaveItem } from './MustHaveItem';
import { TimeWindowItem } from './time/TimeWindowItem';
import { VibesItem } from './VibesItem';

// Each row wraps its card to supply the one or two props that only that kind needs, so the test
// body can treat them alike.
test.each<[string, (props: FilterCardProps) => React.JSX.Element]>([
  ['a must-have', (props) => <MustHaveItem {...props} iconName="grill" />],
  ['a vibe', (props) => <VibesItem {...props} emoji="🎉" />],
  ['a time window', (props) => <TimeWindowItem {...props} sublabel="All day" iconName="sun3" />],
])('%s reports the opposite of its state, unless it is disabled', async (_, Card) => {
  // One mock serves all three cards, so the order of its calls shows which card made them.
  const onChange = jest.fn();
  render(
    <View>
      <Card label="Off" selected={false} onChange={onChange} />
      <Card label="On" selected onChange={onChange} />
      <Card label="Disabled" selected disabled onChange={onChange} />
    </View>,
  );
  for (const card of screen.getAllByRole('checkbox')) await userEvent.press(card);
  // 'Off' gives true and 'On' gives false. A third call would mean that the disabled card had
  // answered.
  expect(onChange.mock.calls).toEqual([[true], [false]]);
});
