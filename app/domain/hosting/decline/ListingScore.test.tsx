/*
 * Checks what the score component shows for a score of zero, no score, a failed query and a
 * missing listing.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { screen, waitFor } from '@testing-library/react-native';
import { refuse } from '../../../../sandbox/context';
import { ListingScore } from './ListingScore';

const score = {
  listingId: '1',
  date: '2031-07-04',
  bookabilityScore: 0,
  bookabilityScoreStatus: 'AT_RISK',
  bookabilityScoreLabel: 'Hardly found',
  categories: [],
  momentum: null,
};

// Each row gives the listing's id, the server's answer and the text expected on screen.
test.each([
  ['a score of nothing', '1', score, '0 out of 100, Hardly found'],
  ['none yet', '1', null, 'No Vexta score is available for this listing yet.'],
  ['a failure', '1', () => refuse('No.'), 'We could not load your Vexta score. Try again later.'],
  ['no listing', '', score, 'Listing information is unavailable.'],
])('%s', async (_case, listingId, listingBookabilityScore, shown) => {
  const answers = { listingBookabilityScore };
  const { sent } = await renderWithApp(<ListingScore listingId={listingId} />, { as: 'host', answers });
  // The gauge carries its text as an accessibility label, while the notices are plain text, so
  // both are tried.
  await waitFor(() => screen.queryByLabelText(shown) ?? screen.getByText(shown));
  // An empty id must not reach the server at all.
  expect(sent('GetListingBookabilityScore')).toHaveLength(listingId ? 1 : 0);
});
