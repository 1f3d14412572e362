/*
 * Renders single cards and checks their text, their checked state, the press they report and what
 * stands at their start.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Icon } from '../../icons/Icon';
import { RadioSelector } from './RadioSelector';

// The badge depends on `recommended`: with `recommendedText` alone and an empty description, just
// the label remains. The expected texts run together because the matcher joins the pieces without
// spaces.
test.each([
  [{ description: '', recommendedText: 'Most common' }, 'Flexible'],
  [{ recommended: true, description: 'Full refund' }, 'FlexibleRecommendedFull refund'],
  [{ recommended: true, recommendedText: 'Most common' }, 'FlexibleMost common'],
])('with %j the card reads "%s"', (props, text) => {
  render(<RadioSelector label="Flexible" {...props} />);
  expect(screen.getByRole('radio', { checked: false })).toHaveTextContent(text);
});

test('a chosen card still reports a press', () => {
  const onPress = jest.fn();
  render(<RadioSelector label="Flexible" selected onPress={onPress} />);
  fireEvent.press(screen.getByRole('radio', { name: 'Flexible', checked: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

// Both props are given, and no badge is asked for, since that would bring an `Icon` of its own
// into the search.
test('a leading element takes the place of the leading icon', () => {
  render(<RadioSelector label="Hot tub" leftIcon="hot-tub" leftIconNode={<Text>104°</Text>} />);
  expect(screen.getByText('104°')).toBeOnTheScreen();
  expect(screen.UNSAFE_queryByType(Icon)).toBeNull();
});
