/*
 * Lets a test play both guest and host at one pool. Both are signed in once, and their actions
 * pass through one `send`, which throws when a request fails, so tests need not check each answer.
 * Results are then read from the world and its ledger. `clearPool` changes the world directly and
 * belongs before the dealing, since it declines whatever is booked there.
 */
import { ledgerOf } from '../sandbox/booking/ledger';
import { BookingStatus } from '../sandbox/data/Booking';
import { bookingById, listingById } from '../sandbox/data/lookups';
import type { PassType } from '../sandbox/data/Pass';
import type { World } from '../sandbox/data/World';
import { ask } from '../sandbox/engine/ask';
import type { Marketplace } from '../sandbox/marketplace';
import { forgetCancellations } from './forgetCancellations';

/**
 * `GUEST` picks the ledger entries in `paidBack`, so it must be the id of the account that signs
 * in as `guest`.
 */
export const [GUEST, POOL] = [1, 1];
/** A party of this size is a request. */
export const ASKED_FROM = 12;
const card = { paymentSourceId: 'card_1_visa' };

/**
 * The variable is called `$input` throughout, even where the field's own argument is `data`,
 * because `send` passes it under that one name.
 */
const mutations = {
  blockUser: 'mutation ($input: BlockUserInput!) { blockUser(data: $input) { meUser { id } } }',
  bookPool: 'mutation ($input: BookPoolInput!) { bookPool(data: $input) { booking_id } }',
  acceptChange:
    'mutation ($input: ApproveEditReservationInput!) { approveEditReservation(data: $input) { status } }',
  askForRefund: 'mutation ($input: RequestRefundInput!) { requestRefund(data: $input) { succeeded } }',
  availability: `mutation ($input: SetGeneralListingAvailabilityInput!) {
    setGeneralListingAvailability(input: $input) { __typename } }`,
  bundles: 'mutation ($input: PassInput!) { savePassV2(input: $input) { __typename } }',
  cancel: 'mutation ($input: CancelReservationInput!) { cancelReservation(data: $input) { status } }',
  edit: 'mutation ($input: EditBookingInput!) { editBooking(data: $input) { status } }',
  inquire: 'mutation ($input: BookingInquiryInput!) { bookingInquiry(data: $input) { message { id } } }',
  offer:
    'mutation ($input: CreateBookingSpecialOfferInput!) { createBookingSpecialOffer(data: $input) { id } }',
  purchasePass: 'mutation ($input: PurchasePassInput!) { purchaseFullPass(input: $input) { __typename } }',
  refund: 'mutation ($input: FullRefundInput!) { fullRefund(data: $input) { succeeded } }',
};

/** Daniel's pool is free. */
export function clearPool(world: World) {
  const pool = listingById(world, POOL);
  // With `ASKED_FROM` at 12, parties of up to 11 are booked at once.
  pool.instantUpTo = ASKED_FROM - 1;
  world.guestPasses = [];
  forgetCancellations(world);
  for (const booking of world.bookings)
    if (booking.listingId === POOL) booking.status = BookingStatus.Declined;
}

/** What guest and host do there. */
export function dealAtPool(marketplace: Marketplace) {
  const { world } = marketplace;
  const tokens = { guest: marketplace.signIn('guest'), host: marketplace.signIn('host') };
  // Only errors of the request throw. A `status` in the answer is not looked at, so a test that
  // cares must check the world.
  const send = async (by: keyof typeof tokens, name: keyof typeof mutations, input: object) => {
    const { error } = await ask(marketplace, mutations[name], { token: tokens[by], variables: { input } });
    if (error) throw new Error(error);
  };

  return {
    world,
    byGuest: (name: keyof typeof mutations, input: object) => send('guest', name, input),
    byHost: (name: keyof typeof mutations, input: object) => send('host', name, input),
    // Takes the first pass in the world for the new one, which holds only if there was none
    // before, as after `clearPool`.
    async buyPass(type: PassType = 'FAMILY_AND_FRIENDS') {
      const sold = world.passes.find((pass) => pass.listingId === POOL && pass.type === type);
      await send('guest', 'purchasePass', { passId: sold?.id, ...card });
      const [held] = world.guestPasses;
      if (!held || !sold) throw new Error('Maya has no pass.');
      return { held, sold };
    },
    async book(
      date: string,
      wish: Partial<{
        adult_guests: number;
        from: string;
        guest_pass_id: number;
        pool_id: number;
        to: string;
        useAward: boolean;
      }> = {},
    ) {
      // The wish comes last and so overrides the defaults, the pool included.
      const visit = { pool_id: POOL, date, from: '10:00', to: '12:00', adult_guests: 2, ...wish };
      await send('guest', 'bookPool', { ...visit, payment_source_id: card.paymentSourceId });
      // The mutation's answer is dropped, so the new booking is found by its id: this relies on
      // new ids being the highest.
      return bookingById(world, Math.max(...world.bookings.map(({ id }) => id)));
    },
    paidBack() {
      // Refunds count whatever their amount, credit only when it is added: a refund of 40, a
      // credit of 10 and one of -15 make 50.
      const isBack = (kind: string, amount: number) => kind === 'refund' || (kind === 'credit' && amount > 0);
      return ledgerOf(world)
        .filter(({ userId, kind, amount }) => userId === GUEST && isBack(kind, amount))
        .reduce((sum, { amount }) => sum + amount, 0);
    },
  };
}
export type Pool = ReturnType<typeof dealAtPool>;
