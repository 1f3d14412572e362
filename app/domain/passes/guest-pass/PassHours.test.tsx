/*
 * Checks the wording for hours within a month's count, above it, at zero, and for a pass that has
 * no count.
 */
import { render, screen } from '@testing-library/react-native';
import { PassHours } from './PassHours';

test.each([
  [5, '5/16 hours left'],
  [16, '16/16 hours left'],
  // Of three months.
  [44, '44 hours left'],
  [0, 'No hours left'],
])('%d hours of a pass for 16 a month', (hoursLeft, words) => {
  const pass = { hoursPerMonth: 16, totalHours: 16 };
  render(<PassHours guestPass={{ hoursLeft, isActive: true, state: 'RENEWED', pass }} />);
  expect(screen.getByText(words)).toBeOnTheScreen();
});

// Here -1 is the mark for uncounted, so it must not fall into "No hours left" as other negative
// numbers do.
test('of a pass without an hour count, only that it can be used', () => {
  const pass = { hoursPerMonth: null, totalHours: null };
  render(<PassHours guestPass={{ hoursLeft: -1, isActive: true, state: 'RENEWED', pass }} />);
  expect(screen.getByText('Ready to use')).toBeOnTheScreen();
  expect(screen.queryByText(/hour/)).toBeNull();
});
