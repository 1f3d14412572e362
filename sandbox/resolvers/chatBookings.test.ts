/*
 * Checks what a host and a guest can do about a booking from within their chat: which booking the
 * chat speaks of, when a special offer can be made or withdrawn, how the conversation list labels
 * the booking, and when an inquiry can be pre-approved. Each test opens its own marketplace
 * through `openChat`, often alters the seeded inquiry directly, and then asks through the engine.
 * Because the records are live, such a change shows in the next answer, and tests can look for
 * effects in the same objects.
 */
import { specialOffersOf } from '../booking/specialOffers';
import type { Booking } from '../data/Booking';
import { bookingById, demoUser } from '../data/lookups';
import { DAY, HOUR, shifted, zonedText } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { messagesOf } from '../messages/Message';

interface ForChat {
  canCreateSpecialOffer: boolean;
  booking: { id: string; booking_special_offer: { id: string; status: string } | null } | null;
}

/** Ben has asked the demo host about an evening in the hot tub, and Daniel has pre-approved it. */
function openChat() {
  let now = new Date('2031-07-04T10:00-07:00');
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  // Guest 1 is passed over because that user has a request of their own with the demo host, which
  // the first test relies on. The check below makes altered demo data fail here, with a clear
  // message, and not later on an undefined record.
  const inquiry = world.bookings.find(({ guestId, status }) => guestId !== 1 && status === 8);
  if (!inquiry) throw new Error('Nobody has asked the demo host.');
  // A failed operation does not throw: the error takes the place of the answer, so a test can read
  // `error` where it would otherwise read `id`.
  const send = async <Answer>(operation: string, as: DemoRole = 'host') => {
    const { data, error } = await ask<{ answer: Answer }>(marketplace, operation, {
      token: marketplace.signIn(as),
    });
    return data?.answer ?? ({ error } as Answer);
  };
  return {
    world,
    inquiry,
    send,
    letPass(time: number) {
      now = shifted(now, time);
    },
    // Without arguments, the host asks about the guest of the inquiry. An `as` that is left out
    // stays undefined, so the default of `send` applies.
    forChat: (userId = inquiry.guestId, as?: DemoRole) =>
      send<ForChat>(
        `{ answer: getBookingForChat(data: { user_id: ${userId} }) {
          canCreateSpecialOffer booking { id booking_special_offer { id status } } } }`,
        as,
      ),
    // Gives the host's entry for the inquiry's guest, or undefined if there is none among the
    // first 50. The API writes ids as text, hence the `String`.
    async listed() {
      const { conversationListItems } = await send<{
        conversationListItems: { participant: { id: string }; bookingForChat: object }[];
      }>(`{ answer: conversationList(input: { page: 1, pageSize: 50, search: "" }) { ... on ConversationListResponse {
        conversationListItems { participant { id } bookingForChat { bookingId status canHostReview } } } } }`);
      return conversationListItems.find(({ participant }) => participant.id === String(inquiry.guestId))
        ?.bookingForChat;
    },
    // `more` is put behind the last field as it stands, so it brings its own comma, as in `,
    // booking_id: 12`. The offer is for two hours in the evening, and only the day varies.
    offer: (more = '', day = '2031-07-12') =>
      send<{ id?: string; error?: string }>(`mutation { answer: createBookingSpecialOffer(data: {
        guest_user_id: ${inquiry.guestId}, listing_id: ${inquiry.listingId}, adult_guests: 2, special_offer_price: 60,
        start_datetime_utc: "${day}T19:00-07:00", end_datetime_utc: "${day}T21:00-07:00" ${more}
      }) { id } }`),
  };
}

test('a host makes an offer once there is no request to answer', async () => {
  const { forChat, world } = openChat();
  // Asks the chat for its booking, then fetches the record itself from the world. That is why
  // setting `request.status` below changes what the chat answers next.
  const spokenOf = async () => bookingById(world, Number((await forChat(1)).booking?.id));
  const request = await spokenOf();
  expect(request).toMatchObject({ guestId: 1, status: 0 });
  // No offer before the request is answered.
  expect(await forChat(1)).toMatchObject({ canCreateSpecialOffer: false });
  request.status = 2;
  // Once the request is no longer waiting, the chat turns to another booking of the same guest,
  // and the offer becomes possible.
  expect(await spokenOf()).toMatchObject({ status: 3 });
  // User 2 is the host, so this is the same chat seen from the guest's side, where no offer can be
  // made.
  expect(await forChat(2, 'guest')).toMatchObject({ canCreateSpecialOffer: false });
  expect((await forChat(1)).canCreateSpecialOffer).toBe(true);
  expect(await forChat(9999)).toEqual({ canCreateSpecialOffer: false, booking: null });
});

test('an offer is known by its own id, and takes the place of the former until it is withdrawn', async () => {
  const { inquiry, offer, forChat, listed, send, world } = openChat();
  expect(await listed()).toMatchObject({ status: 'PreApprovedInquiry' });
  const first = await offer(`, booking_id: ${inquiry.id}`);
  // This one names no booking, yet it has to land on the same inquiry and replace the first.
  const second = await offer();
  expect(second.id).not.toBe(first.id);
  expect((await forChat()).booking).toEqual({
    id: String(inquiry.id),
    booking_special_offer: { id: second.id, status: 'Pending' },
  });
  expect(await listed()).toMatchObject({ bookingId: String(inquiry.id), status: 'SpecialOffer' });
  // A function, so that each call reads the two latest messages afresh.
  const told = () => messagesOf(world).slice(-2);
  // The second offer is for the same hours, so the guest hears only of the new one; a notice of
  // withdrawal would show up here between the two.
  expect(told().map(({ kind }) => kind)).toEqual(['SpecialOfferCreated', 'SpecialOfferCreated']);

  // At another time, the guest hears that the former one is gone.
  const third = await offer('', '2031-07-13');
  expect(told()).toMatchObject([
    { specialOfferId: Number(second.id), text: 'Daniel withdrew the special offer for Saturday, July 12' },
    {
      specialOfferId: Number(third.id),
      text: expect.stringMatching(/ Sunday, July 13\. It is open for 72 hours/),
    },
  ]);

  // The note reaches the guest as a message of its own, after the notice, and both are sent by the
  // host. The inquiry does not return to being pre-approved.
  await send(
    `mutation { cancelBookingSpecialOffer(data: { booking_id: ${inquiry.id}, note: "The tub is leaking." }) }`,
  );
  expect(await listed()).toMatchObject({ status: 'ExpiredInquiry' });
  expect(told()).toMatchObject([
    { kind: 'SpecialOfferCanceled', specialOfferId: Number(third.id), senderId: 2 },
    { kind: 'Message', text: 'The tub is leaking.', senderId: 2 },
  ]);

  // Blocking the guest has to stop both the hint that an offer is possible and the offer itself,
  // since a client could send the mutation without asking first.
  demoUser(world, 'host').blockedUserIds = [inquiry.guestId];
  expect([(await forChat()).canCreateSpecialOffer, (await offer()).error]).toEqual([
    false,
    expect.stringMatching(/can't send/),
  ]);
});

test.each([
  ['takes the place of a question about its day', 7, true],
  ['leaves what its host has agreed to', 8, false],
])('an offer that names no inquiry %s', async (_, status, isAnswer) => {
  const { inquiry, offer, world } = openChat();
  inquiry.status = status as Booking['status'];
  // The first ten characters are the date, taken in Los Angeles time, so that the offer falls on
  // the very day the guest asked about.
  await offer('', zonedText('America/Los_Angeles', inquiry.start).slice(0, 10));
  const { bookingId } = specialOffersOf(world).at(-1) ?? {};
  expect(bookingId === inquiry.id).toBe(isAnswer);
});

// Each row gives the expected label, the booking's status, who asks for the change, and whether it
// is still unpaid. Null stands for a booking that gets no label.
test.each([
  ['Pending', 0, 'guest', false],
  [null, 1, 'guest', false],
  ['PendingEdit', 3, 'guest', false],
  ['Confirmed', 3, 'host', false],
  // Until it is paid, it is the guest's own.
  ['Confirmed', 3, 'guest', true],
] as const)(
  'the host reads %s of a booking with status %d, whose %s asks for a change',
  async (state, status, by, isUnpaid) => {
    const { inquiry, listed } = openChat();
    const at = new Date('2031-07-04T10:00-07:00');
    const change = { id: 1, by, at, needsAnswer: true, isUnpaid };
    // The terms are a copy of the inquiry taken before its status is altered, so the change
    // proposes what is already there and only its state matters.
    inquiry.change = { ...change, paidWith: null, note: null, hostDiscount: 0, terms: { ...inquiry } };
    Object.assign(inquiry, { status, createdAt: at });
    expect(await listed()).toMatchObject({ status: state });
  },
);

test('a stay counts as recent for three days, and a guest who has been there is offered another', async () => {
  const { inquiry, letPass, listed, offer, forChat } = openChat();
  Object.assign(inquiry, { status: 3 });
  // Moves the clock to the exact moment the visit ends, which already counts as completed.
  letPass(inquiry.end.getTime() - new Date('2031-07-04T10:00-07:00').getTime());
  expect(await listed()).toMatchObject({ status: 'RecentlyCompleted', canHostReview: true });
  // One millisecond short of three days is still recent. The hour added next brings it to three
  // days and almost an hour, clearly beyond the limit.
  letPass(3 * DAY - 1);
  expect(await listed()).toMatchObject({ status: 'RecentlyCompleted' });
  letPass(HOUR);
  expect(await listed()).toMatchObject({ status: 'Completed' });

  const { id } = await offer(`, booking_id: ${inquiry.id}`, '2031-07-20');
  expect((await forChat()).booking).toMatchObject({ booking_special_offer: { id } });
  // The test set the status to 3; it reads 6 now that the visit is over, and an offer that names
  // the booking must leave it so.
  expect(inquiry.status).toBe(6);
});

// Each row lays a state over the inquiry, then names who tries to pre-approve it and how the
// answer's status has to end, letter for letter.
test.each<[string, { status: number; end?: Date; leftOpen?: 'day' | 'hours' }, DemoRole, string]>([
  ['an open inquiry', { status: 7 }, 'host', 'SUCCESSFULL'],
  ['one that is pre-approved already', { status: 8 }, 'host', 'SUCCESSFULL'],
  ['a booking', { status: 3 }, 'host', 'FAILED'],
  ['an expired inquiry', { status: 13 }, 'host', 'FAILED'],
  ['a question about a time that is over', { status: 7, end: new Date(0) }, 'host', 'FAILED'],
  ['a question that names no day', { status: 7, leftOpen: 'day' }, 'host', 'FAILED'],
  ["somebody else's inquiry", { status: 7 }, 'guest', 'FAILED'],
])('pre-approval of %s', async (_name, state, as, ending) => {
  const { inquiry, send, world } = openChat();
  Object.assign(inquiry, state);
  const before = messagesOf(world).length;
  const answer = await send(
    `mutation { answer: preApproveReservation(data: { booking_id: ${inquiry.id} }) { status message } }`,
    as,
  );
  expect(answer).toEqual({ status: `PRE_APPROVE_BOOKING_${ending}`, message: expect.any(String) });
  // A refusal leaves the status as it was, while a success ends at 8, whether it started from 7 or
  // was there already.
  expect(inquiry.status).toBe(ending === 'FAILED' ? state.status : 8);
  const told = messagesOf(world).slice(before);
  // Pre-approving a second time succeeds without a change, so the guest must not be told again: 8
  // to 8 gives no message, 7 to 8 gives one.
  expect(told.map(({ kind }) => kind)).toEqual(inquiry.status === state.status ? [] : ['BookingPreApproved']);
});
