import { presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadFailure, SkeletonLoader } from '@/components';
import { useSheetStep } from '@/components/sheet/useSheetStep';
import { useQuery } from '@/core/graphql/hooks';
import { guestPassToManage } from '@/domain/passes/guestPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import { BackControl } from '@/domain/passes/steps/BackControl';
import { ReviewPassModalContent } from '@/screens/App/passes/guest-passes/review/ReviewPassModalContent';
import { canCancelPass } from '@/screens/App/passes/held-pass/canCancelPass';
import { RefundHint } from '@/screens/App/passes/held-pass/RefundHint';
import { ManageOption } from './ManageOption';
import { ManageStep } from './ManageStep';
import { PassFuture } from './PassFuture';
import { PurchaseHistory } from './PurchaseHistory';
import { useAutoRenew } from './useAutoRenew';

type Props = {
  manageStep: ManageStep;
  setManageStep(step: ManageStep): void;
  guestPass: GuestPass;
  onMessageHost(): void;
  onContactSupport(): void;
  onCancel(terms: { isRefunded: boolean }): void;
  /** Only where a renewal fits. */
  onRenew?(): void;
  /** For a screen that the sheet would lie over. */
  onLeave(): void;
};

/** What a guest can do with a pass, besides booking. */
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
  useSheetStep(manageStep);
  // A booking, or the host, may have changed since the list was loaded what can be cancelled and renewed.
  const { data, error, reload } = useQuery(guestPassToManage, {
    variables: { guestPassId: Number(guestPass.id) },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });
  const latest = data?.guestPass ?? undefined;
  const renewal = useAutoRenew(latest);
  const backToOptions = () => setManageStep(ManageStep.SelectOption);

  if (manageStep === ManageStep.PurchaseHistory) {
    return (
      <View style={styles.sheet}>
        <BackControl onPress={backToOptions} />
        <PurchaseHistory guestPassId={guestPass.id} />
      </View>
    );
  }

  if (manageStep === ManageStep.ReviewChanges && latest?.renewPass) {
    return (
      <View style={styles.sheet}>
        <BackControl onPress={backToOptions} />
        <ReviewPassModalContent
          oldPass={latest.pass}
          newPass={latest.renewPass}
          onAutoRenewEnabled={() => {
            backToOptions();
            void renewal.updateAutoRenew(true);
          }}
        />
      </View>
    );
  }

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

const styles = StyleSheet.create({
  sheet: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[4] },
  loading: { borderRadius: radius.lg },
});
