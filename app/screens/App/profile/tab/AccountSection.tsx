/*
 * Builds the rows of the account section from the user's role, the view and the user store. Rows
 * that do not apply stay in the list as false instead of being filtered out. The store is read
 * through selectors, so the rows follow a change of the membership or of the Stripe account.
 */
import { useAppNavigation } from '@/components';
import { useUserStore } from '@/core/stores/userStore';
import { useOpenStripe } from '@/domain/hosting/payouts/useOpenStripe';
import { Section } from './Section';
import { PAYOUT_ROW_TITLE, type SectionRow } from './SectionRow';

type Props = { isHost: boolean; isHostView: boolean; setLoading(isLoading: boolean): void };

/**
 * In the host view a host gets private info, payment methods, the payout row and notifications. In
 * the guest view the same host also gets the passes, and the membership if it is idle.
 */
export function AccountSection({ isHost, isHostView, setLoading }: Props) {
  const { navigate } = useAppNavigation();
  const canBePaid = useUserStore((state) => state.userHasStripeConnectedAccount());
  const openStripe = useOpenStripe(setLoading);

  // The card above leads active members there. A paused one goes on by itself, and must be found again.
  const hasIdleMembership = useUserStore(
    (state) => state.userHasLagunexPremium() && !state.userIsLagunexPremiumActive(),
  );

  // The row depends on a connected Stripe account, and hosts see it in both views.
  const payoutRow: SectionRow = canBePaid
    ? { title: 'Manage Stripe', testID: 'manageStripe', onPress: openStripe }
    : { title: PAYOUT_ROW_TITLE, testID: 'connectToStripe', hasReviewBadge: true };

  return (
    <Section
      title="Account"
      hideSeparator
      setLoading={setLoading}
      rows={[
        { title: 'Private info', testID: 'privateInfo', onPress: () => navigate('EditPrivateInfoScreen') },
        { title: 'Payment methods', testID: 'paymentMethods', onPress: () => navigate('SavedCards') },
        isHost && payoutRow,
        !isHostView &&
          hasIdleMembership && {
            title: 'Your membership',
            testID: 'membership',
            onPress: () => navigate('LagunexPremium'),
          },
        !isHostView && { title: 'Your passes', testID: 'passes', onPress: () => navigate('ManagePasses') },
        { title: 'Notifications', testID: 'notifications', onPress: () => navigate('EditNotifications') },
      ]}
    />
  );
}
