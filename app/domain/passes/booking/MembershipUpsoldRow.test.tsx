/*
 * Checks how a sold pass's name is shortened for the host.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { screen } from '@testing-library/react-native';
import { MembershipUpsoldRow } from './MembershipUpsoldRow';

// Only " - " separates parts, so "All-Star" stays whole, and "Pass" is added just where the name
// lacks it.
test.each([
  ['Blue Lagoon - Weekday', 'weekday Pass'],
  ['Weekday Pass', 'weekday pass'],
  ['All-Star', 'all-star Pass'],
  ['Sun-Deck - North - Early Bird Pass', 'early bird pass'],
])('the host of "%s" reads of a sold "%s"', async (guestPassName, name) => {
  await renderWithApp(<MembershipUpsoldRow reservation={{ guestPassName }} />);
  expect(screen.getByText(name)).toBeOnTheScreen();
});
