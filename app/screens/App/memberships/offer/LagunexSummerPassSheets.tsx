import {
  Button,
  colors,
  findOnlyVersion,
  getShownCopy,
  SummerPass,
  type SummerPassCopies,
  type SummerPassVersion,
} from 'korvane';
import { type RefObject, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomSheet, type SheetHandle } from '@/components';
import { useClearHeight } from '@/components/utils/device/useClearHeight';
import { writeForRegion } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { PremiumType, PurchaseSource } from '@/core/enums/membership';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { getPurchaseFigures } from '@/domain/memberships/offer/getPurchaseFigures';
import { PaymentMark } from '@/screens/App/memberships/purchase/PaymentMark';
import { PurchaseSheet } from '@/screens/App/memberships/purchase/PurchaseSheet';
import {
  type CardChoiceCallbacks,
  usePaymentMethodSelection,
} from '@/screens/App/memberships/purchase/usePaymentMethodSelection';
import { LagunexSummerPassHeader, type LagunexSummerPassHeaderProps } from './LagunexSummerPassHeader';
import { openTerms } from './openTerms';
import { SummerPassConfirmSubscription } from './SummerPassConfirmSubscription';

type Props = CardChoiceCallbacks & {
  /** Presenting this one starts the purchase. */
  summerPassSheetRef: RefObject<SheetHandle | null>;
  confirmSubscriptionSheetRef: RefObject<SheetHandle | null>;
  boughtSheetRef: RefObject<SheetHandle | null>;
  summerPassProps: SummerPassCopies;
  purchaseSource: PurchaseSource;
  /** After a purchase, and again when the success sheet's button closes it. */
  onRefresh?(): void;
  /** In place of the offer's own close. */
  onClose?(): void;
  /** In place of what the success sheet's button does. */
  onContinueBooking?(): void;
  /** The open sheet has gone and no other takes its place. It may be back from another screen, such as the cards. */
  onDismiss?(): void;
};

/** Offer, confirmation and success: one sheet at a time. */
export function LagunexSummerPassSheets({
  summerPassSheetRef,
  confirmSubscriptionSheetRef,
  boughtSheetRef,
  summerPassProps,
  purchaseSource,
  onRefresh,
  onClose,
  onContinueBooking,
  onDismiss,
  ...cardChoiceCallbacks
}: Props) {
  const [version, setVersion] = useState<SummerPassVersion>('summer');
  const [success, setSuccess] = useState<LagunexSummerPassHeaderProps>({ expirationDate: '' });

  const isReplaced = useRef(false);

  function noteGone() {
    if (!isReplaced.current) onDismiss?.();
    isReplaced.current = false;
  }

  const onlyVersion = findOnlyVersion(summerPassProps);
  if (onlyVersion && onlyVersion !== version) setVersion(onlyVersion);

  function showConfirmation() {
    isReplaced.current = true;
    summerPassSheetRef.current?.dismiss();
    confirmSubscriptionSheetRef.current?.present();
  }

  function showOffer() {
    isReplaced.current = true;
    confirmSubscriptionSheetRef.current?.dismiss();
    summerPassSheetRef.current?.present();
  }

  function showSuccess(bought?: Premium) {
    isReplaced.current = true;
    const end = bought?.endDatetimeUtc;
    setSuccess(({ expirationDate }) => ({
      expirationDate: end ? writeForRegion(new Date(end), 'Jul 4, 2024', DEVICE_ZONE) : expirationDate,
      isMonthly: bought?.type === PremiumType.REGULAR,
      wasAlreadyMember: !bought,
    }));
    confirmSubscriptionSheetRef.current?.dismiss();
    boughtSheetRef.current?.present();
    onRefresh?.();
  }

  function finish() {
    onRefresh?.();
    boughtSheetRef.current?.dismiss();
  }

  return (
    <>
      <LagunexSummerPass
        sheetRef={summerPassSheetRef}
        summerPass={summerPassProps}
        version={version}
        onSelectVersion={setVersion}
        onConfirm={showConfirmation}
        onClose={onClose}
        onDismiss={noteGone}
      />
      <SummerPassConfirmSubscription
        {...getPurchaseFigures(getShownCopy({ ...summerPassProps, selectedVersion: version }))}
        {...cardChoiceCallbacks}
        sheetRef={confirmSubscriptionSheetRef}
        type={version === 'monthly' ? PremiumType.REGULAR : PremiumType.SUMMER}
        purchaseSource={purchaseSource}
        onChange={showOffer}
        onBuySuccess={showSuccess}
        onDismiss={noteGone}
      />
      <SummerPassSuccess
        sheetRef={boughtSheetRef}
        isBooking={purchaseSource === PurchaseSource.BOOKING_UPSELL}
        {...success}
        onContinueBooking={onContinueBooking ?? finish}
        onDismiss={noteGone}
      />
    </>
  );
}

type LagunexSummerPassProps = {
  sheetRef: RefObject<SheetHandle | null>;
  summerPass: SummerPassCopies;
  /** The owner's choice, so that the sheet opens again on the offer that would be bought. */
  version?: SummerPassVersion;
  onSelectVersion(version: SummerPassVersion): void;
  onConfirm(): void;
  /** In place of dismissing the sheet. */
  onClose?(): void;
  onDismiss?(): void;
};

function getHeight({ passCopy, monthlyCopy }: SummerPassCopies) {
  if (passCopy && monthlyCopy) return '100%';
  return passCopy?.earlyBirdSpecial ? '90%' : '80%';
}

/** The plans on offer have to stand above the footer, or one could be bought without a look at the other. */
function fitWindow(height: number) {
  if (height >= 740) return undefined;
  return { paddingTopOverride: 12, imageMarginBottomOverride: 4, hidesImage: height < 680 };
}

function LagunexSummerPass({
  sheetRef,
  summerPass,
  version,
  onSelectVersion,
  onConfirm,
  onClose,
  onDismiss,
}: LagunexSummerPassProps) {
  const fit = fitWindow(useClearHeight());
  const { payment, onPayWith } = usePaymentMethodSelection({ sheetRef, isOneTime: false });
  const drawPaymentMark = () => <PaymentMark icon={payment.icon} color={colors.white} />;

  return (
    <CustomSheet
      sheetRef={sheetRef}
      isModal
      accessibilityLabel="Membership offer"
      snapPoints={[getHeight(summerPass)]}
      handleComponent={null}
      // On the phone, the sheet's drag would take the touches that scroll the offer.
      enableContentPanningGesture={false}
      borderRadius={24}
      sheetBackgroundColor={colors['pass-footer-blue']}
      customContent
      customStyle={styles.content}
      onDismiss={onDismiss}
    >
      <SummerPass
        {...summerPass}
        {...fit}
        initialVersion={version}
        paymentIcon={drawPaymentMark}
        paymentCopy={payment.description}
        onPayment={onPayWith}
        onSelectVersion={onSelectVersion}
        onCta={() => onConfirm()}
        onClose={onClose ?? (() => sheetRef.current?.dismiss())}
        onDisclaimerTerms={() => openTerms(sheetRef)}
      />
    </CustomSheet>
  );
}

type SummerPassSuccessProps = LagunexSummerPassHeaderProps & {
  sheetRef: RefObject<SheetHandle | null>;
  /** Whether it was bought on the way through a checkout. */
  isBooking: boolean;
  /** In place of dismissing the sheet. */
  onContinueBooking?(): void;
  onDismiss?(): void;
};

function SummerPassSuccess({
  sheetRef,
  isBooking,
  onContinueBooking = () => sheetRef.current?.dismiss(),
  onDismiss,
  ...header
}: SummerPassSuccessProps) {
  return (
    <PurchaseSheet sheetRef={sheetRef} accessibilityLabel="Your membership" onDismiss={onDismiss}>
      <LagunexSummerPassHeader {...header} />
      <Button size="xl" buttonStyle="capsule" fullWidth onPress={() => onContinueBooking()}>
        {isBooking ? 'Continue booking' : 'Continue'}
      </Button>
    </PurchaseSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 0 },
});
