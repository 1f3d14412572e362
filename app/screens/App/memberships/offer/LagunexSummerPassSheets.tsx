import { findOnlyVersion, getShownCopy, type SummerPassCopies, type SummerPassVersion } from 'korvane';
import { type RefObject, useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { writeForRegion } from '@/components/utils/time/writeTime';
import { PremiumType, PurchaseSource } from '@/core/enums/membership';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { getPurchaseFigures } from '@/domain/memberships/offer/getPurchaseFigures';
import type { CardChoiceCallbacks } from '@/screens/App/memberships/purchase/usePaymentMethodSelection';
import { LagunexSummerPass } from './LagunexSummerPass';
import type { LagunexSummerPassHeaderProps } from './LagunexSummerPassHeader';
import { SummerPassConfirmSubscription } from './SummerPassConfirmSubscription';
import { SummerPassSuccess } from './SummerPassSuccess';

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
      expirationDate: end ? writeForRegion(new Date(end), 'Jul 4, 2024') : expirationDate,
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
