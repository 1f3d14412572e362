import { Localization } from '@/core/localization/Localization';
import { GUEST_FRIEND_REFERRAL_BOOKING_MINIMUM_AMOUNT } from './referralConstants';

/** What an invited friend has to book before a reward is paid, for sentences such as "after their …". */
export const writeCountedBooking = () =>
  `first booking over ${Localization().formatCurrency(GUEST_FRIEND_REFERRAL_BOOKING_MINIMUM_AMOUNT)}`;
