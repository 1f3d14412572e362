/*
 * Runs the hook, the badge and the store together against the sandbox marketplace. The tests fill
 * the store through a first request, then age it, stall it or make it fail, and compare what is on
 * screen with what the store holds. The last table calls the listing check directly.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Button, Text } from 'react-native';
import { PartnershipBadge } from './PartnershipBadge';
import { usePartnershipStore } from './partnershipStore';
import { useActivePartnerships } from './useActivePartnerships';
import { useIsPartnershipListing } from './useIsPartnershipListing';

const ROOF_DECK = 16;

/**
 * The trailing "…" makes loading visible as text, so a plain "Sunset Sessions" also proves that no
 * request is running.
 */
function Names() {
  const { partnerships, loading } = useActivePartnerships();
  return <Text>{`${partnerships.map(({ name }) => name).join() || 'none'}${loading ? '…' : ''}`}</Text>;
}

/**
 * A new `key` makes React unmount `Names` and mount a fresh one, while the badges stay mounted.
 */
function Callers() {
  const [mounts, setMounts] = useState(0);
  return (
    <>
      <Names key={mounts} />
      <PartnershipBadge listingTypeId={ROOF_DECK} />
      <PartnershipBadge listingTypeId={1} />
      <PartnershipBadge />
      <Button title="Again" onPress={() => setMounts(mounts + 1)} />
    </>
  );
}

/**
 * Returns only once the first answer is on screen, so later counts start from one request.
 */
async function loadProgrammes() {
  const { marketplace } = await renderWithApp(<Callers />);
  await screen.findByText('Sunset Sessions');
  const requests = () =>
    marketplace.requests.filter((each) => each.operationName === 'getActivePartnerships');
  return { marketplace, requests };
}

const remount = () => fireEvent.press(screen.getByRole('button'));
/**
 * A time of 1 is long past. Setting it also notifies the subscribers, which makes mounted callers
 * evaluate `isValid` again and query.
 */
const expire = () => act(() => usePartnershipStore.setState({ liveUntil: 1 }));
const store = () => usePartnershipStore.getState();

test('all callers share one request, and only a listing of the programme wears its badge', async () => {
  const { requests } = await loadProgrammes();
  remount();

  await screen.findByText('Sunset Sessions');
  expect(requests()).toHaveLength(1);
  // Three badges are mounted, but only the one with `ROOF_DECK` matches a programme.
  expect(screen.getAllByTestId('partnership-badge')).toHaveLength(1);
});

test.each([
  [true, 'Sunset Sessions'],
  [false, 'none'],
])('a stale list shows until the server has spoken (still running: %s)', async (isRunning, names) => {
  const { marketplace, requests } = await loadProgrammes();
  marketplace.setFlag('partnerships', isRunning);
  // Holds the second answer back, so that the state between request and answer can be observed.
  marketplace.faults.stall({ operation: 'getActivePartnerships' });

  expire();
  await waitFor(() => expect(requests()).toHaveLength(2));
  expect(screen.getByText('Sunset Sessions…')).toBeOnTheScreen();
  expect(store().isValid()).toBe(false);

  marketplace.faults.clear();
  await screen.findByText(names);
  expect(store().isValid()).toBe(true);
});

test('a failure keeps the list and says nothing; the next caller tries again', async () => {
  const { marketplace, requests } = await loadProgrammes();
  // Only one request fails, so the one after the remount gets through.
  marketplace.faults.fail({ operation: 'getActivePartnerships', times: 1, message: 'Broken' });

  expire();
  await waitFor(() => expect(requests()).toHaveLength(2));
  await screen.findByText('Sunset Sessions');
  expect(store().isValid()).toBe(false);
  expect(screen.queryByText(/Broken/)).toBeNull();

  remount();
  await waitFor(() => expect(store().isValid()).toBe(true));
});

test('a refusal is no programme', async () => {
  const refusal = { __typename: 'MutationResult', succeeded: false, message: 'No.' };
  await renderWithApp(<Names />, { answers: { getActivePartnerships: [refusal] } });

  // An empty list is the default too, so the test first waits for `isValid` to show that an answer
  // was stored.
  await waitFor(() => expect(store().isValid()).toBe(true));
  expect(store().activePartnerships).toEqual([]);
});

const partnership = { listingTypeId: ROOF_DECK, listingTypeName: 'roofDeck' };

// The generic name counts only when the partnership brings no name of its own: in the third case 1
// is not 16 and "partnership" is not "roofDeck".
test.each([
  [{ partnership, listingTypeId: ROOF_DECK }, true],
  [{ partnership, listingTypeName: 'roofDeck' }, true],
  [{ partnership, listingTypeId: 1, listingTypeName: 'partnership' }, false],
  [{ listingTypeName: 'partnership' }, true],
  [{}, false],
])('%j belongs to a programme: %s', (listing, belongs) => {
  expect(useIsPartnershipListing(listing)).toBe(belongs);
});
