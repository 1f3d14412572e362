/*
 * Counts the images and reads the count badge for several mixes of invitees and empty places.
 */
import { render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { InviteesBubble } from './InviteesBubble';

test.each([
  { count: 3, pictures: 3, others: undefined },
  { count: 5, fillUpTo: 4, pictures: 3, others: '+2' },
  { count: 200, pictures: 3, others: '+99' },
  { count: 1, fillUpTo: 4, pictures: 4, others: undefined },
])('$count invitees, filled up to $fillUpTo', ({ count, fillUpTo, pictures, others }) => {
  render(
    <InviteesBubble invitees={Array.from({ length: count }, (_, id) => ({ id }))} fillUpTo={fillUpTo} />,
  );
  expect(screen.UNSAFE_getAllByType(Image)).toHaveLength(pictures);
  // The plus sign and the number may be separate children, hence the join. Without a badge this
  // gives `undefined`.
  expect(screen.queryByText(/^\+/)?.children.join('')).toBe(others);
});
