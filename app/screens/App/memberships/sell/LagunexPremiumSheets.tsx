/*
 * Leads a guest from the offer through confirmation to success, and handles a downgrade in a
 * dialog of its own. The parent owns the sheets' refs and the current action; this component keeps
 * which pass was chosen, which was bought and whether the dialog is open. `confirm` splits the
 * path: a downgrade goes to the dialog, anything else to the confirmation. Before one sheet is
 * presented, the one before it is dismissed, so that they do not pile up.
 */
import { colors, evenLines, MIN_TARGET, presets, radius, shadows, Touchable, Typography } from 'korvane';
import { type RefObject, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button, Loader, ModalView, type SheetHandle, StrokeGlyphIcon, useAppNavigation } from '@/components';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import type { PremiumActionType } from '@/screens/App/memberships/purchase/usePurchasePremium';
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
  /**
   * Presented here after a purchase. A switch to the Nivlo pass does not present it; the caller
   * hears of that through `onUpgradeOrDowngrade`.
   */
  boughtSheetRef: RefObject<SheetHandle | null>;
  touchpointScreen?: TouchpointScreen;
  /** In currency units. Named where a booking is being checked out. */
  savings?: number;
  /** Of the listing that is being booked. */
  countryCode?: string;
  /**
   * The pass of a renewal, and of the confirmation until something has been chosen in the offer.
   */
  nivloMode?: boolean;
  /** What the offer opens on; by default the kind of `nivloMode`. */
  clickedPass?: PassOption;
  showToggle?: boolean;
  mostRecentPass?: Premium | null;
  /** The caller keeps it, since a renewal begins with the caller. */
  actionType?: PremiumActionType;
  /**
   * Called with the action of a purchase or an upgrade, but not for a downgrade.
   */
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
  countryCode,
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
  // Undefined means that nothing has been chosen yet, which a plain boolean could not tell from a
  // choice of Premium.
  const [chosen, setChosen] = useState<{ isNivlo: boolean }>();
  // Fixed at the moment of purchase, so the success sheet keeps naming the right pass when a
  // refresh changes the props afterwards.
  const [bought, setBought] = useState<{ isNivlo: boolean }>();
  const [isDowngrading, setIsDowngrading] = useState(false);
  // The callback records the Nivlo pass before it tells the caller, so a success sheet that the
  // caller then presents is about that pass.
  const [switchToNivlo, isSwitching] = useSwitchToNivlo(() => {
    setBought({ isNivlo: true });
    onUpgradeOrDowngrade?.();
  });

  // A renewal is of what the guest had, whatever an earlier offer was left with.
  const isNivlo = actionType === 'renew' || !chosen ? nivloMode : chosen.isNivlo;

  // The choice is stored for a downgrade as well, but that path returns before the caller's action
  // is touched and before the confirmation is presented. For the rest, the action is passed on
  // first, so price and labels belong to it when the sheet opens.
  function confirm(isNivloChosen: boolean, action: PremiumActionType) {
    checkoutSheetRef.current?.dismiss();
    setChosen({ isNivlo: isNivloChosen });
    if (action === 'downgrade') return setIsDowngrading(true);
    setActionType?.(action);
    confirmSubscriptionSheetRef.current?.present();
  }

  // For a renewal that should become something else. The action stays "renew" until the offer is
  // confirmed, and `confirm` then replaces it.
  function showOffer() {
    confirmSubscriptionSheetRef.current?.dismiss();
    checkoutSheetRef.current?.present();
  }

  // The bought pass is recorded first, from the `isNivlo` of this render. `onRefresh` comes last,
  // once the success sheet has been asked to open, so whatever the caller reloads cannot alter
  // what is celebrated.
  function showSuccess() {
    setBought({ isNivlo });
    confirmSubscriptionSheetRef.current?.dismiss();
    boughtSheetRef.current?.present();
    onRefresh?.();
  }

  // Before any purchase the success sheet follows the current choice.
  const hasBoughtNivlo = (bought ?? { isNivlo }).isNivlo;
  const openExplore = (category: 'all' | 'nivlo') =>
    navigation.navigate('GuestView', {
      screen: 'ExploreTab',
      params: { initialTab: category, initialUseCase: category },
    });

  // After an upsell the guest is taken to listings where the new pass counts: a Nivlo pass opens
  // 'nivlo', Premium opens 'all'. From a checkout or a details page they stay where they are.
  function finish() {
    if (touchpointScreen === 'upsell') openExplore(hasBoughtNivlo ? 'nivlo' : 'all');
    onRefresh?.();
    boughtSheetRef.current?.dismiss();
  }

  // Wraps a button's handler so that the dialog is closed before the switch or the navigation
  // starts; otherwise it would still lie over the loader or the next screen.
  const closingDialog = (next: () => void) => () => {
    setIsDowngrading(false);
    next();
  };

  // All the sheets stay mounted and are opened through their refs; the dialog and the loader are
  // driven by state instead.
  return (
    <>
      <LagunexPremiumCheckout
        sheetRef={checkoutSheetRef}
        {...{ touchpointScreen, savings, countryCode, clickedPass, showToggle, mostRecentPass }}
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
        nivloMode={hasBoughtNivlo}
        onContinueBooking={finish}
      />
      <DowngradeNivloConfirmModal
        isVisible={isDowngrading}
        onClose={() => setIsDowngrading(false)}
        onSwitchNivlo={closingDialog(switchToNivlo)}
        onSeeMoreNivlo={closingDialog(() => openExplore('nivlo'))}
      />
      <Loader loading={isSwitching} transparent />
    </>
  );
}

const DOWNGRADE_TITLE = 'Are you sure?';

type DowngradeNivloConfirmModalProps = {
  isVisible: boolean;
  onClose(): void;
  onSwitchNivlo(): void;
  onSeeMoreNivlo(): void;
};

/**
 * Holds no state: each button reports to the parent, which closes the dialog. A press on the
 * backdrop counts as closing, and the pass stays as it was.
 */
function DowngradeNivloConfirmModal({
  isVisible,
  onClose,
  onSwitchNivlo,
  onSeeMoreNivlo,
}: DowngradeNivloConfirmModalProps) {
  return (
    <ModalView
      isVisible={isVisible}
      accessibilityLabel={DOWNGRADE_TITLE}
      duration={0}
      onBackdropPress={onClose}
    >
      <ScrollView style={styles.card} contentContainerStyle={styles.content}>
        <Touchable aria-label="Close" onPress={() => onClose()} style={styles.close}>
          <StrokeGlyphIcon name="x" size={24} color={colors['text-primary']} />
        </Touchable>
        <Typography role="heading" variant="title" size="md" weight="extrabold">
          {DOWNGRADE_TITLE}
        </Typography>
        <Typography color="text-secondary" style={[styles.text, evenLines]}>
          The Nivlo pass will only work for listings in the new NIVLO category
        </Typography>
        <Button preset="fullWidthNivlo" text="Switch to Nivlo pass" onPress={() => onSwitchNivlo()} />
        <Button preset="fullWidthNivloInverse" text="See Nivlos near me" onPress={() => onSeeMoreNivlo()} />
      </ScrollView>
    </ModalView>
  );
}

/**
 * `flexGrow: 0` keeps the scroll view as tall as its content instead of filling the screen; beyond
 * 90% of the height it scrolls. The negative margin of the close button offsets part of its touch
 * area, so the cross sits nearer the corner without a smaller target.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 0,
    width: '90%',
    maxWidth: 420,
    maxHeight: '90%',
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.floating,
  },
  // Large type takes more than a small phone has.
  content: { alignItems: 'center', gap: presets[3], padding: presets[4] },
  close: {
    alignSelf: 'flex-start',
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    margin: -10,
  },
  text: { textAlign: 'center' },
});
