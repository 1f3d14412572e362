import { useRef } from 'react';
import type { SheetHandle } from '@/components';
import { GuestPressedSecurityDepositLearnMoreEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { InfoItem } from '@/domain/listings/InfoItem';
import { SecurityDepositIntroSheet } from '@/domain/price-breakdown/SecurityDepositIntroSheet';
import { ItemAction } from './ItemAction';

type Props = {
  listingId: string;
  /** As it is shown. */
  amount: string;
  /** The size of a party that pays it. */
  threshold: number;
};

export function DepositItem({ listingId, amount, threshold }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const report = { enteredFrom: EnteredFrom.PDP, listingId };

  function explain() {
    SegmentService.client?.guestPressedSecurityDepositLearnMore(report);
    sheet.current?.present();
  }

  return (
    <>
      <InfoItem
        title="Security Deposit"
        subtitle={`A ${amount} deposit is required for bookings with ${threshold} or more guests`}
      >
        <ItemAction onPress={explain}>Learn how security deposit work</ItemAction>
      </InfoItem>
      <SecurityDepositIntroSheet
        guestMode
        sheetRef={sheet}
        amount={amount}
        threshold={threshold}
        onClose={() => SegmentService.client?.guestPressedSecurityDepositLearnMoreExit(report)}
      />
    </>
  );
}
