/*
 * Offers a sheet with a menu for one held pass: write to its host, look at past purchases, contact
 * support or cancel. One `view` state picks the menu, the history or the cancellation, all inside
 * the same `HeldPassSheet`, which lends its content a way to dismiss the sheet and a ref for going
 * back. Closing the history returns to the menu, and closing the menu dismisses the sheet.
 */
import { presets } from 'korvane';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationRow, type SheetHandle, useAppNavigation } from '@/components';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { useSheetStep } from '@/components/sheet/parts/useSheetStep';
import { useQuery } from '@/core/graphql/hooks';
import type { GuestPass } from '@/domain/passes/passFragments';
import { canCancelPass } from '@/screens/App/passes/held-pass/canCancelPass';
import { HeldPassSheet, type HeldPassSheetControls } from '@/screens/App/passes/held-pass/HeldPassSheet';
import { guestPassPurchaseHistoryV2 } from '@/screens/App/passes/held-pass/managePassDocuments';
import { RefundHint } from '@/screens/App/passes/held-pass/RefundHint';
import { useZendesk } from '@/screens/App/support/useZendesk';
import { MembershipCancel } from './cancel/MembershipCancel';
import { Purchase } from './Purchase';

type Props = { sheetRef: Ref<SheetHandle>; guestPass: GuestPass };

/**
 * All that a guest can do with a pass, besides booking: from its card in the favorites tab, and wherever it is not paid
 * yet. For the others "Manage Passes" has `ManagePassBottomSheet`.
 */
export const ManageMembershipSheet = ({ sheetRef, guestPass }: Props) => (
  <HeldPassSheet sheetRef={sheetRef} accessibilityLabel="Manage Pass">
    {(controls) => <Content guestPass={guestPass} {...controls} />}
  </HeldPassSheet>
);

type ContentProps = HeldPassSheetControls & { guestPass: GuestPass };

function Content({ guestPass, backRef, dismiss }: ContentProps) {
  const navigation = useAppNavigation();
  const { openZendesk } = useZendesk();
  const [view, setView] = useState<'intro' | 'history' | 'cancel'>('intro');
  useSheetStep(view);
  // A cached history shows at once, while the network is still asked for a newer one.
  const { data } = useQuery(guestPassPurchaseHistoryV2, {
    variables: { input: { guestPassId: guestPass.id } },
    fetchPolicy: 'cache-and-network',
    // Without a history, its row is left out.
    context: { skipGenericErrorHandler: true },
  });
  // Loading, failing and having bought nothing all end in an empty list here, so the menu needs
  // just one check of its length.
  const purchases = data?.guestPassPurchaseHistoryV2.purchases ?? [];
  // Decides on the last row, and with it whether the support row above needs a divider.
  const canCancel = canCancelPass(guestPass);

  const toIntro = () => setView('intro');
  const handleClose = view === 'intro' ? dismiss : toIntro;
  // The cancellation has steps of its own to go back.
  useImperativeHandle(view === 'cancel' ? null : backRef, () => handleClose);

  // With this view the hook above is given null and lets go of `backRef`, which `MembershipCancel`
  // receives instead. The early returns have to stay below the hooks, since React needs the same
  // hooks in the same order on each render.
  if (view === 'cancel')
    return <MembershipCancel item={guestPass} backRef={backRef} onBack={toIntro} onFinish={dismiss} />;

  // The list must come newest first, because the purchase at place 0 is marked as the latest.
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
              isLatest={place === 0}
              isLast={place === purchases.length - 1}
            />
          ))}
        </View>
      </ScreenLayout>
    );

  function messageHost() {
    dismiss();
    const id = String(guestPass.pass.listing?.ownerId);
    // Of the receiver only the id is filled in, and the names and the image are passed empty. The
    // user writes as the guest of the thread, not as its host.
    navigation.navigate('ConversationScreen', {
      receivers: [{ id, firstName: '', imageUrl: '', lastName: '' }],
      isHostForThread: false,
    });
  }

  function contactSupport() {
    dismiss();
    void openZendesk();
  }

  return (
    <ScreenLayout insideSheet leftIcon="Close" onBack={handleClose} title="Manage Pass" addHorizontalSpacing>
      <View style={styles.body}>
        <View>
          <NavigationRow small showDivider title="Message Host" onPress={messageHost} />
          {purchases.length > 0 && (
            <NavigationRow small showDivider title="Purchase History" onPress={() => setView('history')} />
          )}
          <NavigationRow small showDivider={canCancel} title="Contact Support" onPress={contactSupport} />
          {canCancel && <NavigationRow small title="Cancel Pass" onPress={() => setView('cancel')} />}
        </View>
        <RefundHint guestPass={guestPass} onLeave={dismiss} />
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[2], paddingTop: presets[2], paddingBottom: presets[4] },
});
