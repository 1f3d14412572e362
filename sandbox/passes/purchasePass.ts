import { changeCredits, enter } from '../booking/ledger';
import { countries } from '../data/countries';
import type { GuestPass } from '../data/Pass';
import { nextId, type World } from '../data/World';
import { tellOfPass } from '../messages/systemMessages';
import { addGuestPass } from './addGuestPass';
import { paidUntil, passesHeldFor } from './heldPasses';
import { monthEnd, wasCutShort } from './passSeason';
import type { PassPurchase } from './planPurchase';
import { monthOf, rolledOver } from './renewPass';
import { tellOfClosure } from './tellingMembers';

/**
 * The guest's record that a purchase takes up again, with its history and the visits that it pays for: that of the
 * same pass, or of another for the same place whose time is not over.
 */
function findFormer(world: World, { pass, listing, guest }: PassPurchase, now: Date): GuestPass | undefined {
  const isSame = ({ guestId, passId }: GuestPass) => guestId === guest.id && passId === pass.id;
  return world.guestPasses.findLast(isSame) ?? passesHeldFor(world, listing.id, guest.id, now).at(-1);
}

const monthBought = ({ pass, listing, guest, due, credits, paidWith, autoRenew }: PassPurchase, now: Date) =>
  ({
    passId: pass.id,
    guestId: guest.id,
    state: 'PAID',
    start: now,
    end: monthEnd(listing, now),
    hoursLeft: pass.hoursPerMonth,
    paid: due,
    creditsUsed: credits,
    paymentSourceId: paidWith,
    paidWith,
    autoRenew,
    trialBookingId: undefined,
    cancellation: null,
    createdAt: now,
  }) satisfies Partial<GuestPass>;

/** What the guest is to have once the payment is confirmed. The world does not know of it yet. */
export function announcePass(world: World, purchase: PassPurchase, now: Date): GuestPass {
  const id = findFormer(world, purchase, now)?.id ?? nextId(world, 'guestPass');
  return { ...monthBought(purchase, now), id, state: 'PENDING', pastMonths: [] };
}

/** Charges the month and makes the pass the guest's, under the id that was announced, if any. */
export function completePurchase(
  world: World,
  purchase: PassPurchase,
  now: Date,
  announcedId?: number,
): GuestPass {
  const { pass, listing, guest, due, credits, paidWith } = purchase;
  const former = findFormer(world, purchase, now);
  const earlier = passesHeldFor(world, listing.id, guest.id, now).filter((held) => held !== former);
  const replaced = former ? [...earlier, former] : earlier;
  const hoursKept = replaced
    .filter(({ state, end }) => (state === 'CANCELED' && end > now) || state === 'RENEWAL_FAILED')
    .reduce((hours, { hoursLeft }) => hours + hoursLeft, 0);
  // Days that are paid for already are not lost to whoever brings a cancelled pass back.
  const from = paidUntil(world, listing.id, guest.id, now);

  const { currency } = countries[listing.address.country];
  const entry = { purpose: 'pass', currency, bookingId: null, at: now } as const;
  changeCredits(world, guest, { ...entry, amount: -credits });
  enter(world, { ...entry, kind: 'charge', amount: due, userId: guest.id, paidWith });

  const end = monthEnd(listing, from);
  const month = {
    ...monthBought(purchase, now),
    end,
    // The checkout has said that it doesn't renew.
    autoRenew: purchase.autoRenew && !wasCutShort(listing, { start: now, end }),
    hasTakenOver: from > now,
    hoursLeft: pass.hoursPerMonth + rolledOver(hoursKept, pass),
  };
  const pastMonths = former ? [monthOf(former, now), ...former.pastMonths] : [];
  const bought = former
    ? Object.assign(former, month, { pastMonths })
    : addGuestPass(world, { ...month, id: announcedId });
  for (const held of earlier) makeWay(world, held, bought, now);
  tellOfPass(world, bought, { kind: 'PassPurchased', by: 'guest', at: now });
  // Until its first use, it can be given back.
  tellOfClosure(world, bought, now);
  return bought;
}

/** Visits ahead go on with the new pass, so that their hours can still come back. */
function makeWay({ bookings }: World, held: GuestPass, bought: GuestPass, now: Date): void {
  Object.assign(held, {
    state: 'CANCELED',
    end: now,
    hoursLeft: 0,
    autoRenew: false,
  } satisfies Partial<GuestPass>);
  for (const booking of bookings)
    if (booking.guestPassId === held.id && booking.end > now) booking.guestPassId = bought.id;
}
