/*
 * Renders the cards and checks what they show, when they offer a control and what their callbacks
 * receive. The expected text of a whole card runs together in drawing order, so "+ 0 ptsPhotosAdd
 * threeAdd" is points, title, description and button. Controls are looked up by their
 * accessibility role, which is therefore tested too.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { GrandOpeningDiscount } from './GrandOpeningDiscount';
import { ListingHealthCard } from './ListingHealthCard';
import { ListingTaskCard, type ListingTaskCardProps } from './ListingTaskCard';

// Zero points must still show, while a blank label or a missing handler is each enough to remove
// the button.
test.each<[Partial<ListingTaskCardProps>, string, boolean]>([
  [{ points: 0, actionLabel: 'Add', onAction: jest.fn() }, '+ 0 ptsPhotosAdd threeAdd', true],
  [{ actionLabel: '  ', onAction: jest.fn() }, 'PhotosAdd three', false],
  [{ actionLabel: 'Add' }, 'PhotosAdd three', false],
])('a task with %j reads "%s"', (props, text, hasButton) => {
  render(<ListingTaskCard icon="images" title="Photos" description="Add three" {...props} />);
  expect(screen.root).toHaveTextContent(text);
  expect(screen.queryAllByRole('button')).toHaveLength(hasButton ? 1 : 0);
});

test('a row of the health report can be pressed only when it leads somewhere', () => {
  const row = { title: 'Photos', iconName: 'images', status: 'GOOD', description: 'Five' } as const;
  // The empty highlight must add no text.
  render(<ListingHealthCard {...row} highlight="" />);
  expect(screen.root).toHaveTextContent('PhotosGoodFive');
  expect(screen.queryByRole('button')).toBeNull();

  const onPress = jest.fn();
  screen.rerender(<ListingHealthCard {...row} onPress={onPress} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('the launch discount is switched on', () => {
  const onValueChange = jest.fn();
  render(<GrandOpeningDiscount value={false} onValueChange={onValueChange} />);
  fireEvent.press(screen.getByRole('switch', { name: 'Grand opening discount', checked: false }));
  // One call with one argument: the press event must not come through as well.
  expect(onValueChange.mock.calls).toEqual([[true]]);
});
