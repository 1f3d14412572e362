import { getGuestsText } from '@/components/utils/text/getGuestsText';
import { Localization } from '@/core/localization/Localization';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { costOf, describeBooked } from './describeBooked';
import type { FoundBooking } from './lostAnswer';
import type { Submission } from './Submission';

/** Long enough to read the figures. */
const visibilityTime = 10_000;

const tellEarlier = (terms: string, advice: string) =>
  showToast({
    type: ToastTypes.API_SUCCESS,
    text1: `Your earlier booking went through: ${terms}. ${advice}`,
    visibilityTime,
  });

/** The booking on the screen is another one, and still to be made. */
export const tellOtherStay = (booking: FoundBooking) =>
  tellEarlier(describeBooked(booking), 'To book this one, too, please confirm again.');

/** The fate of the earlier booking was unknown until now, and another booking is about to be sent. */
export const tellNoEarlier = () =>
  showToast({
    type: ToastTypes.INFO,
    text1: 'Your earlier booking did not go through, and nothing was charged.',
    visibilityTime,
  });

/**
 * For an earlier booking of the same hours, which may have other guests, extras or another card than those on the
 * screen.
 */
export function tellEarlierTerms(booking: FoundBooking) {
  const guests = getGuestsText({
    adults: booking.adult_guests,
    children: booking.children_guests,
    infants: booking.infant_guests,
    pets: booking.pet_guests,
  });
  tellEarlier(`${guests}, for ${costOf(booking)}`, 'What you have changed since is not part of it.');
}

export type BookingCost = Partial<Pick<FoundBooking, 'reservation_price_total' | 'security_deposit'>>;

/**
 * A booking goes out without its price, which can change on the way: the host makes another offer, or the credits are
 * spent on another phone. So the guest hears what it has cost, if that is not what the screen said.
 */
export function tellOtherPrice({ listing, choices }: Submission, booking: BookingCost, isFound: boolean) {
  const { guestTotal, securityDeposit } = choices.pricing ?? {};
  const deposit = booking.security_deposit && booking.security_deposit.amount_minor / 100;
  const { formatCurrency } = Localization(listing.country_code);
  const compare = (what: string, shown?: number, actual?: number | null) =>
    shown === undefined || actual == null || actual === shown
      ? []
      : `${what} ${formatCurrency(actual)}, not ${formatCurrency(shown)}.`;

  const news = [
    compare('Your booking costs', guestTotal, booking.reservation_price_total),
    compare('The deposit is', securityDeposit, deposit),
  ].flat();
  if (news.length === 0) return;
  // One that was found may be older than the price on the screen.
  const text1 = [isFound ? [] : 'The price has just changed.', ...news].flat().join(' ');
  showToast({ type: ToastTypes.ERROR, text1, visibilityTime });
}
