/*
 * Lets a guest manage one pass in a sheet whose step the parent holds. The pass from the list
 * gives the heading and the id, while a fresh copy from the server decides about renewal, changed
 * terms and cancelling. One `useAutoRenew` serves both the review step and the renewal section, so
 * a change begun in the first goes on showing in the second. Messages, support and purchase
 * history work without the fresh copy.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  horizontalSpacing,
  type IconName,
  LagunexSvg,
  LoadFailure,
  SkeletonLoader,
} from '@/components';
import { useSheetStep } from '@/components/sheet/parts/useSheetStep';
import { GuestPassState } from '@/core/enums/passes';
import type { GuestPassWithRenewPassFragment } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { MembershipWarningCard } from '@/domain/passes/guest-pass/MembershipWarningCard';
import { getRenewCta } from '@/domain/passes/guest-pass/membershipStatusMap';
import { formatPassDay } from '@/domain/passes/guest-pass/passEnding';
import { getPassPhase, isSetToRenew } from '@/domain/passes/guest-pass/passStates';
import { guestPassToManage } from '@/domain/passes/guestPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import { BackControl } from '@/domain/passes/steps/BackControl';
import { ReviewPassModalContent } from '@/screens/App/passes/guest-passes/review/ReviewPassModalContent';
import { usePassUpdates } from '@/screens/App/passes/guest-passes/review/usePassUpdates';
import { canCancelPass } from '@/screens/App/passes/held-pass/canCancelPass';
import { guestPassPurchaseHistory } from '@/screens/App/passes/held-pass/managePassDocuments';
import { RefundHint } from '@/screens/App/passes/held-pass/RefundHint';
import { AutoRenewSection } from './AutoRenewSection';
import { ManageStep } from './ManageStep';
import { Purchase } from './Purchase';
import { useAutoRenew } from './useAutoRenew';

type Props = {
  manageStep: ManageStep;
  setManageStep(step: ManageStep): void;
  guestPass: GuestPass;
  onMessageHost(): void;
  onContactSupport(): void;
  /**
   * `isRefunded` is read from the freshly loaded pass, not from the `guestPass` prop.
   */
  onCancel(terms: { isRefunded: boolean }): void;
  /** Only where a renewal fits. */
  onRenew?(): void;
  /** For a screen that the sheet would lie over. */
  onLeave(): void;
};

/** What a guest can do with a pass, besides booking. One that is not paid yet has `ManageMembershipSheet`. */
export function ManagePassBottomSheet({
  manageStep,
  setManageStep,
  guestPass,
  onMessageHost,
  onContactSupport,
  onCancel,
  onRenew,
  onLeave,
}: Props) {
  // This and the hooks below have to stay above the early returns: React needs the same hooks in
  // the same order on each render, whichever step is shown.
  useSheetStep(manageStep);
  // A booking, or the host, may have changed since the list was loaded what can be cancelled and renewed.
  const { data, error, reload } = useQuery(guestPassToManage, {
    variables: { guestPassId: Number(guestPass.id) },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });
  // Undefined while loading, and also when the server answers with null. `useAutoRenew` accepts
  // that, and its `updateAutoRenew` then returns without sending.
  const latest = data?.guestPass ?? undefined;
  // Called here and not further down, because its state has to outlive a change of step:
  // `PassFuture` is unmounted during the review and mounted again after it.
  const renewal = useAutoRenew(latest);
  const backToOptions = () => setManageStep(ManageStep.SelectOption);

  // Needs no more than the id, so the history opens even while the fresh copy is loading or has
  // failed.
  if (manageStep === ManageStep.PurchaseHistory) {
    return (
      <View style={styles.sheet}>
        <BackControl onPress={backToOptions} />
        <PurchaseHistory guestPassId={guestPass.id} />
      </View>
    );
  }

  // Without a `renewPass` there is nothing to compare. The step then falls through to the options
  // below, for example when a reload brings back a pass that has lost its `renewPass`.
  if (manageStep === ManageStep.ReviewChanges && latest?.renewPass) {
    return (
      <View style={styles.sheet}>
        <BackControl onPress={backToOptions} />
        <ReviewPassModalContent
          oldPass={latest.pass}
          newPass={latest.renewPass}
          onAutoRenewEnabled={() => {
            // Goes back first, because the sheet that asks for a missing card is drawn by
            // `AutoRenewSection`, which the review step does not mount. `updateAutoRenew` is
            // called directly, as the section's own switch would open the review again.
            backToOptions();
            void renewal.updateAutoRenew(true);
          }}
        />
      </View>
    );
  }

  // A pass at hand is shown even if there is an error as well. `error || data` also catches an
  // answer without a pass: `{ guestPass: null }` leads to the failure with its retry, where
  // testing `error` alone would leave the skeleton up for good. Cancelling is offered only once
  // the fresh copy is there, since both the check and `isRefunded` read it.
  return (
    <View style={styles.sheet}>
      <View>
        <Text role="heading" preset="title-3" weight="bold">
          Manage Pass
        </Text>
        <Text preset="subheadline" color="secondary">
          {[guestPass.pass.name, guestPass.pass.listing?.title].filter(Boolean).join(' · ')}
        </Text>
      </View>
      {latest ? (
        <PassFuture
          guestPass={latest}
          renewal={renewal}
          onReview={() => setManageStep(ManageStep.ReviewChanges)}
          onRenew={onRenew}
        />
      ) : error || data ? (
        <LoadFailure message="We couldn’t load how this Pass goes on." onRetry={reload} />
      ) : (
        <SkeletonLoader height={140} style={styles.loading} />
      )}
      <View>
        <ManageOption icon="TabChat" title="Message Host" onPress={onMessageHost} />
        <ManageOption icon="BenefitCancellations" title="Contact Support" onPress={onContactSupport} />
        <ManageOption
          icon="BenefitCredits"
          title="Purchase history"
          onPress={() => setManageStep(ManageStep.PurchaseHistory)}
        />
        {latest && canCancelPass(latest) && (
          <ManageOption
            isGrave
            icon="CalendarX"
            title="Cancel Pass"
            onPress={() => onCancel({ isRefunded: latest.bookingStats.guestCanCancel })}
          />
        )}
      </View>
      {latest && <RefundHint guestPass={latest} onLeave={onLeave} />}
    </View>
  );
}

/**
 * Mounted only while its step is open, so the purchases are not asked for until the guest wants to
 * see them.
 */
function PurchaseHistory({ guestPassId }: { guestPassId: string }) {
  const { data, error, reload } = useQuery(guestPassPurchaseHistory, {
    variables: { input: { guestPassId } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });
  // Undefined means that nothing has arrived yet, an empty list that nothing was paid. Purchases
  // that are already there stay in view when a later request fails, as the failure and the
  // skeleton both require that there are none.
  const purchases = data?.guestPassPurchaseHistory;

  return (
    <View>
      <Text role="heading" preset="title-3" weight="bold">
        Purchase history
      </Text>
      {purchases?.map((purchase, place) => (
        <Purchase key={purchase.id} guestPass={purchase} isLast={place === purchases.length - 1} />
      ))}
      {purchases?.length === 0 && (
        <Text color="secondary" style={styles.notice}>
          You haven’t paid for this Pass yet
        </Text>
      )}
      {!purchases && error && <LoadFailure message="We couldn’t load your purchases." onRetry={reload} />}
      {!purchases && !error && (
        <View role="progressbar" aria-label="Loading your purchases" style={styles.notice}>
          <SkeletonLoader height={64} style={styles.block} />
          <SkeletonLoader height={64} style={styles.block} />
        </View>
      )}
    </View>
  );
}

type PassFutureProps = {
  guestPass: GuestPassWithRenewPassFragment;
  /**
   * Created by the sheet and passed through to `AutoRenewSection`; a second call of the hook here
   * would have its own flags, and would miss a change begun in the review.
   */
  renewal: ReturnType<typeof useAutoRenew>;
  onReview(): void;
  onRenew?(): void;
};

/** What becomes of a pass once its month is over. */
function PassFuture({ guestPass, renewal, onReview, onRenew }: PassFutureProps) {
  const { state, end, pass, renewPass, renewAvailable } = guestPass;
  // The hook cannot be skipped, so a pass without a `renewPass` is compared with itself. One
  // truthy entry in the result is enough to count as new terms.
  const hasNewTerms = Object.values(usePassUpdates(pass, renewPass ?? pass)).some(Boolean);

  // Comes before the other cases, because their texts promise that the pass can still be booked
  // with.
  if (getPassPhase(guestPass) !== 'running') {
    // Not each state has to have a label: without one, or without `onRenew`, no button is drawn.
    const renewCta = getRenewCta(state);
    return onRenew && renewCta && <Button preset="fullWidthBlue" text={renewCta} onPress={onRenew} />;
  }

  const date = formatPassDay(end);
  // Tested before the offer is looked at: a cancelled pass that also has no `renewPass` is
  // reported as cancelled, not as discontinued.
  if (state === GuestPassState.CANCELED) {
    const text = `It won’t renew, and you can book with it until ${date}.`;
    return <MembershipWarningCard mode="warning" title="This Pass is cancelled" strings={[text]} />;
  }
  // Either of the two is enough to keep the switch. With `renewAvailable` true and no `renewPass`,
  // the section appears and leaves out the price.
  if (!renewPass && !renewAvailable) {
    const text = `Your host no longer sells this Pass. You can book with it until ${date}.`;
    return <MembershipWarningCard mode="warning" title="Pass discontinued" strings={[text]} />;
  }
  // Once the pass is set to renew, `onReview` is withheld even if the terms differ. That brings
  // the paying card back into the section and lets the switch act directly.
  return (
    <AutoRenewSection
      {...renewal}
      guestPass={guestPass}
      onReview={hasNewTerms && !isSetToRenew(guestPass) ? onReview : undefined}
    />
  );
}

type ManageOptionProps = { icon: IconName; title: string; isGrave?: boolean; onPress(): void };

/** Something that a guest can do with a pass. */
function ManageOption({ icon, title, isGrave = false, onPress }: ManageOptionProps) {
  // Always colours the icon; the title takes it over only for a grave option.
  const ink = isGrave ? colors['text-danger'] : colors['text-accent'];
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={[styles.tile, isGrave && styles.graveTile]}>
        <LagunexSvg icon={icon} width={22} height={22} color={ink} />
      </View>
      <Text weight="semibold" style={[styles.title, isGrave && { color: ink }]}>
        {title}
      </Text>
      <LagunexSvg icon="ChevronRight" />
    </Touchable>
  );
}

const TILE = 40;

/**
 * Rows use a minimum height and not a fixed one, so a title that wraps makes its row grow.
 */
const styles = StyleSheet.create({
  sheet: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[4] },
  loading: { borderRadius: radius.lg },
  notice: { gap: presets[3], paddingVertical: presets[4] },
  block: { borderRadius: presets[3] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: MIN_TARGET + presets[3],
  },
  tile: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    backgroundColor: colors['accent-100'],
  },
  graveTile: { backgroundColor: colors['red-100'] },
  title: { flex: 1 },
});
