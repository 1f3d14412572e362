/*
 * Checks that what a guest began before logging out leaves no mark on the host who signs in next.
 * startAsGuest renders one hook that holds five actions, and hands back a switch to the host and a
 * list of the operations asked so far. The first test holds back an answer until the switch is
 * done and then watches userStore for changes; the second makes the switch while the review prompt
 * is open.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { PremiumType } from '@/core/enums/membership';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { useSeePopup } from '@/core/popups/useSeePopup';
import { useAppstoreReview } from '@/core/review/useAppstoreReview';
import { setAccessToken } from '@/core/session/accessToken';
import { handleLogout } from '@/core/session/handleLogout';
import { refreshUser } from '@/core/session/refreshUser';
import { useRefreshUserStatus } from '@/core/session/useRefreshUserStatus';
import { userStore } from '@/core/stores/userStore';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { storeReview } from '@/platform/storeReview';
import { usePurchasePremium } from '@/screens/App/memberships/purchase/usePurchasePremium';
import { useSaveProfile } from '@/screens/App/profile/public/useSaveProfile';
import { offerPopups } from '../../sandbox/accounts/popups';
import { demoUser } from '../../sandbox/data/lookups';

const POPUP = { id: '1', name: 'guest_referral', isSeen: false };
const DRAFT = {
  firstName: 'Mia',
  lastName: 'Lopez',
  bio: 'Swims a lot',
  image: '',
  imageSource: '',
  isModify: false,
};

/**
 * The keys are the operation names the sandbox sees, so one string from the table picks the
 * action, stalls its request and finds it among those asked.
 */
function useActions() {
  const popup = useSeePopup();
  const review = useAppstoreReview();
  const purchase = usePurchasePremium({ premiumType: PremiumType.SUMMER, expectedPriceCents: 7900 });
  return {
    setPopupVal: () => popup.setPopupValue(POPUP.name),
    setAppRating: () => review.requestReview('booking_confirmation'),
    getMeValidations: useRefreshUserStatus(),
    createProfile: useSaveProfile(DRAFT, () => {})[0],
    startPremium: purchase.handleBuy,
  };
}

async function startAsGuest() {
  const { client, marketplace } = await connectToSandbox({ as: 'guest', now: new Date('2027-06-01T12:00Z') });
  offerPopups(marketplace.world, demoUser(marketplace.world, 'guest').id, ['guest_referral']);
  await getUserPaymentMethods(client);
  userStore.getState().setUserPopups([POPUP]);
  const { result } = renderHook(useActions, {
    wrapper: ({ children }) => <GraphQLProvider client={client}>{children}</GraphQLProvider>,
  });

  // The order counts: the guest's session ends first, then the host's token is stored, and only
  // then is the user loaded. The popup is set again as unseen, so that a late answer to
  // setPopupVal would have something to change.
  async function switchToHost() {
    handleLogout();
    await setAccessToken({ accessToken: marketplace.signIn('host') });
    await refreshUser(client);
    userStore.getState().setUserPopups([POPUP]);
  }
  const asked = () => marketplace.requests.map(({ operationName }) => operationName);
  return { client, faults: marketplace.faults, actions: result.current, switchToHost, asked };
}

afterEach(() => jest.restoreAllMocks());

test.each(['setPopupVal', 'setAppRating', 'getMeValidations', 'createProfile', 'startPremium'] as const)(
  "the former user's answer to %s changes nothing of the next one",
  async (operation) => {
    const { client, faults, actions, switchToHost, asked } = await startAsGuest();
    // Emptying the cache cancels a query, but only a moment after the session has ended.
    jest.spyOn(client, 'clearStore').mockResolvedValue([]);
    faults.stall({ operation });
    // Not awaited, as no answer comes while the operation is stalled.
    await act(async () => void actions[operation]());
    await waitFor(() => expect(asked()).toContain(operation));
    await act(switchToHost);
    // Also for a moment: a reload of the user would mend it.
    const seen = new Set([JSON.stringify(userStore.getState())]);
    const stopListening = userStore.subscribe((state) => seen.add(JSON.stringify(state)));

    faults.clear();
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)));

    stopListening();
    // The first entry is the state right after the switch. The set keeps distinct states in order,
    // so a change that is undone within the 300 ms still leaves a second entry.
    expect([...seen].slice(1)).toEqual([]);
  },
);

test('a review that the former user gives is not sent in the name of the next', async () => {
  const { actions, switchToHost, asked } = await startAsGuest();
  // The prompt resolves to true only after the host has signed in, so a rating sent after it would
  // go out in the host's session.
  const prompt = jest.spyOn(storeReview, 'request').mockImplementation(() => switchToHost().then(() => true));

  await act(actions.setAppRating);

  expect(prompt).toHaveBeenCalled();
  expect(asked()).not.toContain('setAppRating');
});
