import { presets } from 'korvane';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationRow, type SheetHandle, useAppNavigation } from '@/components';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { useSheetStep } from '@/components/sheet/useSheetStep';
import { GuestPassAutoRenewState } from '@/core/enums/passes';
import { useQuery } from '@/core/graphql/hooks';
import type { GuestPass } from '@/domain/passes/passFragments';
import { isKept } from '@/domain/passes/passStates';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { guestPassPurchaseHistoryV2 } from '@/screens/App/passes/held-pass/managePassDocuments';
import { useZendesk } from '@/screens/App/support/useZendesk';
import { MembershipCancel } from './cancel/MembershipCancel';
import { Purchase } from './Purchase';

type Props = { sheetRef: Ref<SheetHandle>; guestPass: GuestPass };

/** All that a guest can do with a pass, besides booking. */
export function ManageMembershipSheet({ sheetRef, guestPass }: Props) {
  const sheet = useSheetHandle(sheetRef);
  const goBack = useRef<() => void>(null);
  const isPaying = usePaymentLock((state) => state.isPaying);

  return (
    <CustomSheet
      sheetRef={sheet}
      hideHandle
      disableBounce
      // Whoever left during a cancellation would not learn how it ended.
      enableGestureToClose={!isPaying}
      backdropPressBehavior={isPaying ? 'none' : 'close'}
      accessibilityLabel="Manage Pass"
      onRequestClose={isPaying ? undefined : () => goBack.current?.()}
    >
      <Content guestPass={guestPass} backRef={goBack} dismiss={() => sheet.current?.dismiss()} />
    </CustomSheet>
  );
}

type ContentProps = {
  guestPass: GuestPass;
  /** What the phone's back button does. */
  backRef: Ref<() => void>;
  dismiss(): void;
};

function Content({ guestPass, backRef, dismiss }: ContentProps) {
  const navigation = useAppNavigation();
  const { openZendesk } = useZendesk();
  const [view, setView] = useState<'intro' | 'history' | 'cancel'>('intro');
  useSheetStep(view);
  const { data } = useQuery(guestPassPurchaseHistoryV2, {
    variables: { input: { guestPassId: guestPass.id } },
    fetchPolicy: 'cache-and-network',
    // Without a history, its row is left out.
    context: { skipGenericErrorHandler: true },
  });
  const purchases = data?.guestPassPurchaseHistoryV2.purchases ?? [];
  const { autoRenewState, bookingStats } = guestPass;
  // One that won't renew is over by itself, but an unused one still brings its money back.
  const hasEffect = autoRenewState !== GuestPassAutoRenewState.DISABLED || bookingStats?.guestCanCancel;
  const canCancel = hasEffect && isKept(guestPass);

  const toIntro = () => setView('intro');
  const handleClose = view === 'intro' ? dismiss : toIntro;
  // The cancellation has steps of its own to go back.
  useImperativeHandle(view === 'cancel' ? null : backRef, () => handleClose);

  if (view === 'cancel')
    return <MembershipCancel item={guestPass} backRef={backRef} onBack={toIntro} onFinish={dismiss} />;

  if (view === 'history')
    return (
      <ScreenLayout
        insideSheet
        leftIcon="Close"
        onBack={handleClose}
        title="Purchase history"
        addHorizontalSpacing
      >
        <View style={styles.body}>
          {purchases.map((purchase, place) => (
            <Purchase
              // biome-ignore lint/suspicious/noArrayIndexKey: A purchase has no id, and its place does not change.
              key={`purchase-${place}`}
              guestPass={guestPass}
              guestPassPurchase={purchase}
              isLast={place === purchases.length - 1}
            />
          ))}
        </View>
      </ScreenLayout>
    );

  function messageHost() {
    dismiss();
    const id = String(guestPass.pass.listing?.ownerId);
    navigation.navigate('ConversationScreen', {
      receivers: [{ id, firstName: '', imageUrl: '', lastName: '' }],
    });
  }

  function contactSupport() {
    dismiss();
    void openZendesk();
  }

  return (
    <ScreenLayout insideSheet leftIcon="Close" onBack={handleClose} title="Manage Pass" addHorizontalSpacing>
      <View style={styles.body}>
        <NavigationRow small showDivider title="Message Host" onPress={messageHost} />
        {purchases.length > 0 && (
          <NavigationRow small showDivider title="Purchase History" onPress={() => setView('history')} />
        )}
        <NavigationRow small showDivider={canCancel} title="Contact Support" onPress={contactSupport} />
        {canCancel && <NavigationRow small title="Cancel Pass" onPress={() => setView('cancel')} />}
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ body: { paddingTop: presets[2], paddingBottom: presets[4] } });
