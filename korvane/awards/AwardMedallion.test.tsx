/*
 * Holds the medal and the detailed tag to the same rules, since both take the same props: which
 * words and numeral they show, and when they draw nothing.
 */
import { render, screen } from '@testing-library/react-native';
import { AwardMedallion } from './AwardMedallion';
import { AwardTagDetailed } from './AwardTagDetailed';

const won = { city: 'Austin', year: 2031 };

describe.each([AwardMedallion, AwardTagDetailed])('%p', (Award) => {
  test.each([
    [undefined, '1'],
    [3, '3'],
    [10, '10'],
  ])('of our own award, rank %s, bears a %s', (rank, numeral) => {
    render(<Award type="LAGUNEX" rank={rank} {...won} />);
    for (const words of ['Choice Award', 'Austin', '2031']) expect(screen.getByText(words)).toBeOnTheScreen();
    // The wreath is hidden from screen readers, so the query finds the numeral only when told to
    // include hidden elements.
    expect(screen.getByText(numeral, { includeHiddenElements: true })).toBeOnTheScreen();
  });

  // These are the whole numbers just outside 1 to 10. The second render keeps the rank and changes
  // the type, which shows that the type decides.
  test.each([0, 11])('has no place %i, which the other awards ignore', (rank) => {
    render(<Award type="LAGUNEX" rank={rank} {...won} />);
    expect(screen.toJSON()).toBeNull();
    screen.rerender(<Award type="PETS" rank={rank} {...won} />);
    expect(screen.getByText('Pet Paradise')).toBeOnTheScreen();
  });
});
