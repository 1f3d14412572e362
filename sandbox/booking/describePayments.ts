/*
 * Lists what was paid for a booking, one line for each way of paying. The booking's own payments
 * come from paymentsOf, and a lifeguard and credits are added after them. Amounts are in cents
 * until the last step.
 */
import type { Context } from '../context';
import type { Booking } from '../data/Booking';
import { listingById, userById } from '../data/lookups';
import { moneyText } from '../pricing/money';
import { paymentsOf } from './refund';

const WALLETS: Record<string, string> = { google_pay: 'Google Pay', klarna: 'Klarna' };

/** What each way of paying has paid, in the guest's words. */
export function describePayments(booking: Booking, { world, viewer }: Context) {
  const { price, guestId, listingId, services = [] } = booking;
  // Saved cards are tried first, then the wallets. An unknown or absent way is just called Card.
  const nameOf = (way?: string | null) => {
    const card = userById(world, guestId).cards.find(({ id }) => id === way);
    return card ? `${card.brand} ending in ${card.last4}` : (WALLETS[way ?? ''] ?? 'Card');
  };
  const lifeguard = services.find(({ kind }) => kind === 'lifeguard');
  // Klarna alone keeps its own method. Google Pay counts as a card and differs only in its name.
  const payments = [
    ...[...paymentsOf(world, booking)].map(([way, amount]) => ({
      amount,
      paymentMethod: way === 'klarna' ? way : 'card',
      name: nameOf(way),
    })),
    {
      amount: lifeguard?.price ?? 0,
      paymentMethod: 'card',
      name: `${nameOf(lifeguard?.cardId)} for the lifeguard`,
    },
    { amount: price.credits, paymentMethod: 'credits', name: 'Lagunex credits' },
  ];
  const { country } = listingById(world, listingId).address;
  // Drops the lines of 0, such as a lifeguard who was never booked. The amount is divided by 100,
  // while moneyText gets the cents.
  return payments
    .filter(({ amount }) => amount > 0)
    .map(({ amount, paymentMethod, name }) => ({
      icon: paymentMethod,
      paymentMethod,
      amount: amount / 100,
      displayLine: `${moneyText(amount, country, viewer?.country)} paid with ${name}`,
    }));
}
