/*
 * Turns one entry of a pass's purchase history into at most two rows, one for each charge that
 * took money. Both rows share the same title, icon and flags, and differ in their charge and
 * label.
 */
import { GuestPassState } from '@/core/enums/passes';
import type { GuestPassPurchaseHistoryV2Query } from '@/core/graphql/generated';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getMonthlyHours } from '@/domain/passes/prices/passFigures';
import { PurchaseRow } from '@/screens/App/passes/held-pass/PurchaseRow';

type Props = {
  guestPass: GuestPass;
  guestPassPurchase: GuestPassPurchaseHistoryV2Query['guestPassPurchaseHistoryV2']['purchases'][number];
  /** A cancellation ends no earlier month. */
  isLatest: boolean;
  isLast: boolean;
};

/**
 * The states in which the latest purchase is marked as cancelled.
 */
const CANCELLED: readonly GuestPassState[] = [GuestPassState.CANCELED, GuestPassState.PAYMENT_FAILED];

/** What was paid for a month of a pass, and for the booking with which it was sold. */
export function Purchase({ guestPass, guestPassPurchase, isLatest, isLast }: Props) {
  const { activationCharge, upsoldCharge } = guestPassPurchase;
  const hours = getMonthlyHours(guestPass);
  // Spread before the charge, so a charge's field of the same name would win. With 8 monthly hours
  // the title is "8-hour Pass"; with 0 it is plain "Pass".
  const row = {
    guestPass,
    icon: 'PassesColored',
    title: hours > 0 ? `${hours}-hour Pass` : 'Pass',
    isLast,
    isCancelled: isLatest && CANCELLED.includes(guestPass.state),
  } as const;
  // A missing charge and one of 0 both give no row.
  return (
    <>
      {!!activationCharge && activationCharge.amount > 0 && (
        <PurchaseRow {...row} {...activationCharge} label="Pass Purchase" />
      )}
      {!!upsoldCharge && upsoldCharge.amount > 0 && (
        <PurchaseRow {...row} {...upsoldCharge} label="Original Booking" />
      )}
    </>
  );
}
