import { type RefObject, useState } from 'react';
import { Loader, type SheetHandle, useAppNavigation } from '@/components';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import type { PremiumActionType } from '@/screens/App/memberships/purchase/usePurchasePremium';
import { DowngradeNivloConfirmModal } from './DowngradeNivloConfirmModal';
import { LagunexPremiumCheckout } from './LagunexPremiumCheckout';
import { LagunexPremiumConfirmSubscription } from './LagunexPremiumConfirmSubscription';
import { LagunexPremiumSuccess } from './LagunexPremiumSuccess';
import type { PassOption, TouchpointScreen } from './TouchpointScreen';
import { useSwitchToNivlo } from './useSwitchToNivlo';

export type LagunexPremiumSheetsProps = {
  /** Presenting this one starts the purchase. */
  checkoutSheetRef: RefObject<SheetHandle | null>;
  /** A renewal starts here, with the action "renew". */
  confirmSubscriptionSheetRef: RefObject<SheetHandle | null>;
  boughtSheetRef: RefObject<SheetHandle | null>;
  touchpointScreen?: TouchpointScreen;
  /** In currency units. Named where a booking is being checked out. */
  savings?: number;
  nivloMode?: boolean;
  /** What the offer opens on; by default the kind of `nivloMode`. */
  clickedPass?: PassOption;
  showToggle?: boolean;
  mostRecentPass?: Premium | null;
  /** The caller keeps it, since a renewal begins with the caller. */
  actionType?: PremiumActionType;
  setActionType?(actionType: PremiumActionType): void;
  /** After a switch to the Nivlo pass, and after an upgrade. */
  onUpgradeOrDowngrade?(): void;
  /** After a purchase, and again when the success sheet's button closes it. */
  onRefresh?(): void;
};

/** Offer, confirmation and success of the monthly membership and of the Nivlo pass: one at a time. */
export function LagunexPremiumSheets({
  checkoutSheetRef,
  confirmSubscriptionSheetRef,
  boughtSheetRef,
  touchpointScreen = 'checkout',
  savings,
  nivloMode = false,
  clickedPass = nivloMode ? 'Nivlo' : 'Premium',
  showToggle = true,
  mostRecentPass,
  actionType = 'regular',
  setActionType,
  onUpgradeOrDowngrade,
  onRefresh,
}: LagunexPremiumSheetsProps) {
  const navigation = useAppNavigation();
  const [chosen, setChosen] = useState<{ isNivlo: boolean }>();
  const [bought, setBought] = useState<{ isNivlo: boolean }>();
  const [isDowngrading, setIsDowngrading] = useState(false);
  const [switchToNivlo, isSwitching] = useSwitchToNivlo(() => {
    setBought({ isNivlo: true });
    onUpgradeOrDowngrade?.();
  });

  // A renewal is of what the guest had, whatever an earlier offer was left with.
  const isNivlo = actionType === 'renew' || !chosen ? nivloMode : chosen.isNivlo;

  function confirm(isNivloChosen: boolean, action: PremiumActionType) {
    checkoutSheetRef.current?.dismiss();
    setChosen({ isNivlo: isNivloChosen });
    if (action === 'downgrade') return setIsDowngrading(true);
    setActionType?.(action);
    confirmSubscriptionSheetRef.current?.present();
  }

  function showOffer() {
    confirmSubscriptionSheetRef.current?.dismiss();
    checkoutSheetRef.current?.present();
  }

  function showSuccess() {
    setBought({ isNivlo });
    confirmSubscriptionSheetRef.current?.dismiss();
    boughtSheetRef.current?.present();
    onRefresh?.();
  }

  const openExplore = (initialTab: string, initialUseCase: string) =>
    navigation.navigate('GuestView', { screen: 'ExploreTab', params: { initialTab, initialUseCase } });

  function finish() {
    if (touchpointScreen === 'upsell') openExplore('all', 'all');
    onRefresh?.();
    boughtSheetRef.current?.dismiss();
  }

  const closingDialog = (next: () => void) => () => {
    setIsDowngrading(false);
    next();
  };

  return (
    <>
      <LagunexPremiumCheckout
        sheetRef={checkoutSheetRef}
        {...{ touchpointScreen, savings, clickedPass, showToggle, mostRecentPass }}
        onConfirm={confirm}
      />
      <LagunexPremiumConfirmSubscription
        sheetRef={confirmSubscriptionSheetRef}
        {...{ touchpointScreen, actionType, mostRecentPass, onUpgradeOrDowngrade }}
        nivloMode={isNivlo}
        onBuySuccess={showSuccess}
        onChange={showOffer}
      />
      <LagunexPremiumSuccess
        sheetRef={boughtSheetRef}
        touchpointScreen={touchpointScreen}
        nivloMode={(bought ?? { isNivlo }).isNivlo}
        onContinueBooking={finish}
      />
      <DowngradeNivloConfirmModal
        isVisible={isDowngrading}
        onClose={() => setIsDowngrading(false)}
        onSwitchNivlo={closingDialog(switchToNivlo)}
        onSeeMoreNivlo={closingDialog(() => openExplore('nivlo', 'nivlo'))}
      />
      <Loader loading={isSwitching} transparent />
    </>
  );
}
