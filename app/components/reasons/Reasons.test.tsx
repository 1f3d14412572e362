/*
 * Follows `Reasons` through its two refs as an owner would: it picks, writes, redraws and picks
 * again, then reads what the holders contain.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { Reasons } from './Reasons';

const OTHER = { label: 'Other' };
const REASONS = ['Bad weather', 'Too expensive', 'Too far away'].map((label) => ({ label }));

const labels = () => screen.getAllByRole('radio').map((row) => within(row).getByText(/./).props.children);

test('a note goes with "Other" alone, and the order holds while the owner redraws', () => {
  // Both holders start filled. The note is emptied on mount, while the old reason marks no row as
  // chosen.
  const holders = { reasonRef: { current: 'Bad weather' }, noteRef: { current: 'From last time' } };
  // "Other" is passed twice and kept once, which makes four rows. Each call builds a new array
  // with equal contents.
  const picker = () => <Reasons reasons={[OTHER, ...REASONS, OTHER]} notePlaceholder="Why?" {...holders} />;
  render(picker());
  expect(holders.noteRef.current).toBe('');
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  const order = labels();
  expect(order).toHaveLength(4);
  expect(order.at(-1)).toBe('Other');

  fireEvent.press(screen.getByRole('radio', { name: 'Other' }));
  fireEvent.changeText(screen.getByLabelText('Why?'), 'My dog is ill.');
  screen.rerender(picker());
  expect(labels()).toEqual(order);
  expect([holders.reasonRef.current, holders.noteRef.current]).toEqual(['Other', 'My dog is ill.']);

  // Leaving "Other" takes the field away and empties the note with it.
  fireEvent.press(screen.getByRole('radio', { name: 'Too far away' }));
  expect(screen.queryByLabelText('Why?')).toBeNull();
  expect([holders.reasonRef.current, holders.noteRef.current]).toEqual(['Too far away', '']);
});
