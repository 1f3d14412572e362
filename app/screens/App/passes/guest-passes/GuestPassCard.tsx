/*
 * Draws one bought pass and owns the three sheets that belong to it: managing, canceling with a
 * refund, and ending a used pass with its month. The steps of the first two live here, because
 * closing, going back and resetting depend on them. Choices in the manage sheet close it before
 * they open a screen or another sheet. The parent hears of a refunded cancellation only when that
 * sheet has gone.
 */
import { colors, presets, shadows, Text } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, moderateScale, type SheetHandle, useAppNavigation } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ZENDESK_CONTACT_SUPPORT_LINK } from '@/core/constants';
import { PassAndListingInfo } from '@/domain/passes/guest-pass/PassAndListingInfo';
import { PassHours } from '@/domain/passes/guest-pass/PassHours';
import { getPassPhase } from '@/domain/passes/guest-pass/passStates';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getGuestPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { MembershipCancel } from '@/screens/App/passes/for-you/cancel/MembershipCancel';
import { HeldPassSheet } from '@/screens/App/passes/held-pass/HeldPassSheet';
import { useRenewPass } from '@/screens/App/passes/held-pass/useRenewPass';
import { CancelationStep } from './cancel/CancelationStep';
import type { CancelationReason } from './cancel/cancelationReasons';
import { GuestPassCancelationSheet } from './cancel/GuestPassCancelationSheet';
import { GuestPassAction } from './GuestPassAction';
import { ManagePassBottomSheet } from './manage/ManagePassBottomSheet';
import { ManageStep } from './manage/ManageStep';
import { PassTerms } from './PassTerms';

type Props = {
  guestPass: GuestPass;
  /** The guest holds a newer one for the same listing. */
  isReplaced?: boolean;
  /** Among many: its terms are shown on request. */
  isFolded?: boolean;
  /** For a pass that is not paid for yet: other rules hold for it, and cancelling it may cost something. */
  onManageUnpaid(): void;
  /** After a cancellation, once its sheet has gone, however the guest closed it. */
  onCancelCompleted(): void;
};

/** A pass that the guest bought, with the sheets that manage and cancel it. */
export function GuestPassCard({
  guestPass,
  isReplaced = false,
  isFolded = false,
  onManageUnpaid,
  onCancelCompleted,
}: Props) {
  const navigation = useAppNavigation();
  // Also decides how the sheet closes: inside a step, a request to close leads back to the
  // options, and only from there does it dismiss the sheet.
  const [manageStep, setManageStep] = useState(ManageStep.SelectOption);
  const [cancelationStep, setCancelationStep] = useState(CancelationStep.Information);
  const [cancelationReason, setCancelationReason] = useState<CancelationReason>();
  // Read from the payment lock, not from this card's own state. While it is set, the cancelation
  // sheet can be neither swiped away nor left by going back.
  const isCanceling = usePaymentLock((state) => state.isPaying);
  const manageSheet = useRef<SheetHandle>(null);
  const cancelationSheet = useRef<SheetHandle>(null);
  // Opened in place of `cancelationSheet` when the manage sheet reports that nothing is refunded.
  const endingSheet = useRef<SheetHandle>(null);
  // Called once, so that the card's button and the manage sheet start the same renewal.
  const [renew, isOpeningRenewal] = useRenewPass(guestPass);

  const { pass } = guestPass;
  const attributes = getGuestPassTrackingAttributes(guestPass);

  /** A screen opens below the sheets, so the open one closes first. */
  function leaveFor(open: () => void) {
    manageSheet.current?.dismiss();
    open();
  }

  // Goes from Refund to Reason to Information, and closes the sheet from any other step. After a
  // success it therefore closes too, instead of returning to a refund that is already done.
  function goBack() {
    // A cancellation under way must end where the guest can see its result.
    if (isCanceling) return;
    // Just as the arrow on that step does.
    if (cancelationStep === CancelationStep.Reason) setCancelationReason(undefined);
    // Subtracting 1 below relies on the steps being consecutive numbers, in the order in which the
    // guest passes through them.
    const isInside = cancelationStep === CancelationStep.Reason || cancelationStep === CancelationStep.Refund;
    if (isInside) setCancelationStep(cancelationStep - 1);
    else cancelationSheet.current?.dismiss();
  }

  // Runs on every way of closing the sheet. Setting the step does not change the `cancelationStep`
  // that this render holds, so the check below still sees the step at which the sheet was closed.
  function endCancelation() {
    setCancelationStep(CancelationStep.Information);
    // Only now: the list may lose this card, and with it the sheet that told of the refund.
    if (cancelationStep === CancelationStep.Success) onCancelCompleted();
  }

  // When false, the manage sheet receives no `onRenew` at all.
  const canRenew = guestPass.renewAvailable && !isReplaced;

  return (
    <View style={styles.card}>
      <PassAndListingInfo
        guestPass={guestPass}
        onManageTapped={() => {
          SegmentService.client?.guestPressedManagePass(attributes);
          const phase = getPassPhase(guestPass);
          // These two phases never reach the manage sheet; the parent takes over.
          if (phase === 'pending' || phase === 'unpaid') onManageUnpaid();
          else manageSheet.current?.present();
        }}
      />
      <PassHours guestPass={guestPass} />
      {!!pass.description && (
        <Text preset="subheadline" color="secondary">
          {pass.description}
        </Text>
      )}
      <PassTerms pass={pass} isFolded={isFolded} />
      <GuestPassAction
        guestPass={guestPass}
        isReplaced={isReplaced}
        isOpeningRenewal={isOpeningRenewal}
        onRenew={renew}
      />

      <CustomSheet
        isModal
        canClose={manageStep === ManageStep.SelectOption}
        sheetRef={manageSheet}
        accessibilityLabel="Manage Pass"
        enableDynamicResize
        useScrollView
        handleComponent={null}
        onRequestClose={() =>
          manageStep === ManageStep.SelectOption
            ? manageSheet.current?.dismiss()
            : setManageStep(ManageStep.SelectOption)
        }
        onDismiss={() => setManageStep(ManageStep.SelectOption)}
      >
        <ManagePassBottomSheet
          guestPass={guestPass}
          manageStep={manageStep}
          setManageStep={setManageStep}
          onMessageHost={() => {
            SegmentService.client?.guestPressedManagePassMessageHost(attributes);
            const id = String(pass.listing?.ownerId);
            // Only the id is known here, so the name and picture are left blank.
            const receivers = [{ id, firstName: '', lastName: '', imageUrl: '' }];
            leaveFor(() => navigation.navigate('ConversationScreen', { receivers, isHostForThread: false }));
          }}
          onContactSupport={() => {
            SegmentService.client?.guestPressedManagePassContactSupport(attributes);
            leaveFor(() => navigation.navigate('WebViewComponent', { url: ZENDESK_CONTACT_SUPPORT_LINK }));
          }}
          onCancel={({ isRefunded }) => {
            SegmentService.client?.guestPressedManagePassCancelPass(attributes);
            // A refund is confirmed in steps on one sheet, while a used pass goes through
            // `MembershipCancel` on the other.
            leaveFor(() => (isRefunded ? cancelationSheet : endingSheet).current?.present());
          }}
          onRenew={canRenew ? () => leaveFor(renew) : undefined}
          onLeave={() => manageSheet.current?.dismiss()}
        />
      </CustomSheet>

      <CustomSheet
        isModal
        sheetRef={cancelationSheet}
        accessibilityLabel="Cancel Pass"
        enableDynamicResize
        useScrollView
        handleComponent={null}
        hideSpacing
        // Whoever left while it runs would not learn how it ended.
        enablePanDownToClose={!isCanceling}
        backdropBehavior={isCanceling ? 'none' : 'close'}
        onRequestClose={goBack}
        onDismiss={endCancelation}
      >
        <GuestPassCancelationSheet
          guestPass={guestPass}
          cancelationStep={cancelationStep}
          setCancelationStep={setCancelationStep}
          cancelationReason={cancelationReason}
          setCancelationReason={setCancelationReason}
          onDismiss={() => cancelationSheet.current?.dismiss()}
          onCompleted={() => cancelationSheet.current?.dismiss()}
        />
      </CustomSheet>

      {/* For a pass that was used, which then ends with its month. */}
      <HeldPassSheet sheetRef={endingSheet} accessibilityLabel="Cancel Pass">
        {({ backRef, dismiss }) => (
          <MembershipCancel item={guestPass} backRef={backRef} onBack={dismiss} onFinish={dismiss} />
        )}
      </HeldPassSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: presets[3],
    padding: presets[3],
    paddingTop: 0,
    borderRadius: moderateScale(14),
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
});
