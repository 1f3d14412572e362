import { BookingStatus } from '../data/Booking';
import { demoUser, listingById, listingsOfHost } from '../data/lookups';
import { DAY, HOUR, MINUTE, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { messagesOf } from '../messages/Message';

interface Template {
  id: string | null;
  eventName: string | null;
  isConfigured: boolean;
  enabled: boolean;
  messageContent: string;
}

const FIELDS = 'id eventName isConfigured enabled messageContent';

function openTemplates() {
  let now = new Date('2031-07-04T10:00-07:00');
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const listingId = demoUser(world, 'host').selectedListingId;
  const run = async <Answer>(operation: string, as: DemoRole = 'host') => {
    const { data, error } = await ask<{ answer: Answer }>(marketplace, operation, {
      token: marketplace.signIn(as),
    });
    return data?.answer ?? ({ error } as Answer);
  };
  return {
    world,
    listingId,
    run,
    letPass(time: number) {
      now = shifted(now, time);
    },
    list: (as?: DemoRole) =>
      run<Template[]>(
        `{ answer: listingMessageTemplates(input: { listingId: ${listingId} }) { ${FIELDS} } }`,
        as,
      ),
    save: (input: string, listing = listingId) =>
      run<Partial<Template> & { error?: string }>(`mutation { answer: saveListingMessageTemplate(input: {
        listingId: ${listing}, ${input} }) { ${FIELDS} } }`),
  };
}

test('a listing has one message for each event, which is the host’s own once it is saved', async () => {
  const { list, save, run, listingId } = openTemplates();
  const events = (await list()).slice(0, 4);
  expect(events.map(({ id, isConfigured, enabled }) => [id, isConfigured, enabled])).toEqual(
    Array(4).fill([null, false, false]),
  );
  const event = 'eventName: BOOKING_COMPLETION, enabled: true';
  const { id } = await save(`${event}, messageContent: " Thanks! "`);
  expect(await save(`${event}, messageContent: "Thank you!"`)).toEqual({
    id,
    eventName: 'BOOKING_COMPLETION',
    isConfigured: true,
    enabled: true,
    messageContent: 'Thank you!',
  });
  expect((await list()).map(({ eventName }) => eventName).filter(Boolean)).toHaveLength(4);
  const forChat = await run<Template[]>(
    `{ answer: listingMessageTemplatesForChat(input: { listingId: ${listingId} }) { ${FIELDS} } }`,
  );
  expect(forChat.every(({ isConfigured }) => isConfigured)).toBe(true);
  expect(forChat.map((template) => template.id)).toContain(id);

  const [own] = (await list()).filter(({ eventName }) => !eventName);
  expect((await save(`id: "${own?.id}", ${event}, messageContent: "Bye"`)).error).toMatch(/already has/);
  expect((await save(`${event}, messageContent: "  "`)).error).toMatch(/Write a message/);
  expect((await save(`${event}, messageContent: "Mine"`, 50)).error).toMatch(/among yours/);
  const foreign = { error: expect.stringMatching(/among yours/) };
  expect(await list('guest')).toEqual(foreign);
  const one = `{ answer: listingMessageTemplate(input: { id: "${id}" }) { ${FIELDS} } }`;
  expect(await run(one)).toMatchObject({ id });
  expect(await run(one, 'guest')).toEqual(foreign);
});

test('a message that is switched on goes out when its moment comes, once, with all filled in, to who has booked', async () => {
  const { world, save, list, letPass } = openTemplates();
  const ownIds = listingsOfHost(world, 2).map(({ id }) => id);
  const visit = world.bookings.find(
    ({ guestId, listingId, status }) => guestId === 1 && status === 3 && ownIds.includes(listingId),
  );
  if (!visit) throw new Error('The demo guest has no booking at the demo host.');
  const inquiry = { ...visit, id: 90_000, status: BookingStatus.PreApproved };
  world.bookings.push(inquiry);
  await save(
    'eventName: BEFORE_RESERVATION_24H, enabled: true, messageContent: "See you at {{start_time}}, {{guest_first_name}} {{nonsense}}!"',
    visit.listingId,
  );
  const sent = () =>
    messagesOf(world).filter(
      ({ kind, bookingId }) =>
        kind === 'AutomatedMessage' && (bookingId === visit.id || bookingId === inquiry.id),
    );
  letPass(visit.start.getTime() - DAY - new Date('2031-07-04T10:00-07:00').getTime() - 1);
  await list();
  expect(sent()).toEqual([]);
  for (const time of [1, HOUR]) {
    letPass(time);
    await list();
  }
  expect(sent()).toMatchObject([{ text: 'See you at 1:00 PM, Maya!', senderId: 2, receiverId: 1 }]);
});

test('a message on confirmation goes out within the moment, but to nobody who had booked before, or has cancelled', async () => {
  const { world, listingId, save, list, letPass } = openTemplates();
  const confirmedAt = new Date('2031-07-04T10:01-07:00');
  const [booked, cancelled, former] = world.bookings.filter(
    (booking) => booking.listingId === listingId && booking.status === BookingStatus.Confirmed,
  );
  if (!booked || !cancelled || !former) throw new Error('The demo pool has too few bookings.');
  former.confirmedAt = shifted(confirmedAt, -1);
  letPass(MINUTE);
  await save(
    'eventName: BOOKING_CONFIRMATION, enabled: true, messageContent: "Welcome! {{access_instructions}}"',
  );
  // Which waits until the day before.
  listingById(world, booked.listingId).arrival.toldWhen = 'TwentyFourHoursBefore';
  Object.assign(booked, { confirmedAt, start: shifted(confirmedAt, 2 * DAY) });
  Object.assign(cancelled, { confirmedAt, status: BookingStatus.Cancelled });
  await list();
  letPass(MINUTE);
  await list();
  const sent = messagesOf(world).filter(({ text }) => /^Welcome! \(your booking will show it/.test(text));
  expect(sent.map(({ bookingId }) => bookingId)).toEqual([booked.id]);
});

test('thanks go out an hour after a guest has left, and to nobody whose stay was refunded', async () => {
  const { world, listingId, run, save, letPass } = openTemplates();
  await save('eventName: BOOKING_COMPLETION, enabled: true, messageContent: "Thanks!"');
  const end = new Date('2031-07-04T11:00-07:00');
  const stays = world.bookings.filter(
    (booking) => booking.listingId === listingId && booking.status === BookingStatus.Confirmed,
  );
  const [whole, part, refunded] = stays;
  if (!whole || !part || !refunded) throw new Error('The demo pool has too few bookings.');
  for (const stay of [whole, part, refunded]) Object.assign(stay, { start: shifted(end, -3 * HOUR), end });
  letPass(HOUR + MINUTE);
  await run(`mutation { answer: editBooking(data: { booking_id: ${part.id}, end_datetime: "${shifted(end, -HOUR).toISOString()}",
    is_from_refund_flow: true }) { status } }`);
  await run(
    `mutation { answer: fullRefund(data: { booking_id: ${refunded.id}, reason: "Other" }) { succeeded } }`,
  );
  const thanked = () =>
    messagesOf(world).flatMap(({ text, bookingId }) => (text === 'Thanks!' ? bookingId : []));
  expect(thanked()).toEqual([]);
  letPass(HOUR);
  await run('{ answer: meQuery { id } }');
  expect(thanked().sort()).toEqual([whole.id, part.id].sort());
});
