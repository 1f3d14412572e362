/*
 * Checks that a promotion which arrives after the results stays hidden until another search has
 * ended. The test drives the header's loading state by hand and answers the partnership query with
 * one entry.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen, waitFor } from '@testing-library/react-native';
import { createRef, type Ref, useImperativeHandle, useState } from 'react';
import { usePartnershipStore } from '@/domain/partnerships/partnershipStore';
import { sunsetSessions } from '../../../../../sandbox/partners/sunsetSessions';
import { ListHeader } from './ListHeader';

type SetLoading = (loading: boolean) => void;

function Results({ ref }: { ref: Ref<SetLoading> }) {
  const [loading, setLoading] = useState(false);
  // Hands the state setter to the test through the ref, so that it can start and end a search.
  useImperativeHandle(ref, () => setLoading);
  return <ListHeader listings={[]} listingsAmount={3} loading={loading} />;
}

test('a promotion that comes after the results does not push them down, and waits for the next search', async () => {
  const search = createRef<SetLoading>();
  const banner = () => screen.queryByRole('button', { name: 'Explore Sunset Sessions' });
  await renderWithApp(<Results ref={search} />, {
    answers: { getActivePartnerships: [sunsetSessions('https://static.test')] },
  });
  // Waits until the promotion is in the store; otherwise its absence below would prove nothing.
  await waitFor(() => expect(usePartnershipStore.getState().activePartnerships).toHaveLength(1));
  expect(banner()).toBeNull();

  // Two separate acts, because a single one could batch both changes and the header would never
  // render as loading.
  act(() => search.current?.(true));
  act(() => search.current?.(false));
  expect(banner()).toBeOnTheScreen();
});
