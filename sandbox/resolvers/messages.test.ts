/*
 * Plays a guest and a host against a marketplace made afresh for each test, sending GraphQL
 * requests and watching what the realtime channels announce. open builds that marketplace around a
 * clock that stands still until pass moves it; settle is then called to carry out what has fallen
 * due. Requests made through as must come back without an error, so tests that expect one call ask
 * themselves. The heard array collects events from the start, and some tests empty it before the
 * step they want to look at.
 */
import { demoUser } from '../data/lookups';
import { DAY, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import type { ChannelEvent } from '../engine/Channels';
import { createMarketplace } from '../marketplace';
import { messagesOf } from '../messages/Message';
import { findRoom } from '../messages/roomOf';

/**
 * Pages hold 20 messages here, which the arithmetic of the paging test relies on.
 */
const CONVERSATION = `query conversation($with: Int!, $page: Int!) {
  conversation(input: { participantUserId: $with, page: $page, pageSize: 20 }) {
    __typename
    ... on ConversationResponse { roomId participant { firstName } messages { id senderId message readAt } }
  }
}`;
const LIST = `query conversationList($search: String!) {
  conversationList(input: { search: $search, page: 1, pageSize: 100 }) {
    ... on ConversationListResponse {
      conversationListItems { participant { id firstName } message { message receiverId readAt } }
    }
  }
}`;
/**
 * Both answers have a field called message, one an object and the other a string, so the second
 * needs an alias for GraphQL to accept the query.
 */
const SEND = `mutation sendMessage($to: ID!, $message: String!) {
  sendMessage(input: { participantUserId: $to, message: $message }) {
    __typename
    ... on SendMessageResponse { succeeded message { id message } }
    ... on ConversationBlockedError { reason: message }
  }
}`;
const READ =
  'mutation readMessages($of: ID!) { readMessages(input: { participantUserId: $of }) { succeeded } }';
const UNREAD =
  'mutation markUnread($of: ID!) { markUnread(input: { participantUserId: $of }) { succeeded } }';
const BLOCK =
  'mutation blockUser($id: Int!) { blockUser(data: { block_user_id: $id }) { meUser { blocked_user_ids } } }';

interface Answers {
  conversation: {
    __typename: string;
    roomId: string;
    messages: { id: string; message: string; readAt: string }[];
  };
  conversationList: {
    conversationListItems: {
      participant: { id: string; firstName: string };
      message: { message: string; receiverId: string; readAt: string | null };
    }[];
  };
  sendMessage: { __typename: string; message: { id: string; message: string } };
  markUnread: { succeeded: boolean };
}

function open() {
  // The marketplace reads this variable through a closure, so reassigning it in pass moves its
  // time too. Noon at -07:00 is 19:00 UTC, the created_at that the first test expects.
  let now = new Date('2027-06-21T12:00-07:00');
  const marketplace = createMarketplace({ now: () => now });
  const tokens = { guest: marketplace.signIn('guest'), host: marketplace.signIn('host') };
  const heard: ChannelEvent[] = [];
  // The listener keeps pushing to this one array, so a test has to empty it through its length
  // rather than replace it.
  marketplace.channels.listen((event) => heard.push(event));
  return {
    ...marketplace,
    heard,
    guestId: demoUser(marketplace.world, 'guest').id,
    hostId: demoUser(marketplace.world, 'host').id,
    pass(ms: number) {
      now = shifted(now, ms);
    },
    as: async (role: DemoRole, query: string, variables: Record<string, unknown>) => {
      const { data, error } = await ask<Answers>(marketplace, query, { token: tokens[role], variables });
      expect(error).toBeUndefined();
      return data as Answers;
    },
  };
}

test('a message is trimmed, reaches both phones and waits unread for the other', async () => {
  const { as, heard, guestId, hostId } = open();
  const { sendMessage } = await as('guest', SEND, { to: hostId, message: '  See you soon!\n' });
  const { conversation } = await as('host', CONVERSATION, { with: guestId, page: 1 });
  expect(conversation.messages[0]).toEqual({
    id: sendMessage.message.id,
    senderId: String(guestId),
    message: 'See you soon!',
    readAt: null,
  });

  // One event goes to each of the two, the sender's channel first, so heard[1] below is the
  // host's.
  expect(heard.map(({ channel, event }) => [channel, event])).toEqual([
    [`private-chat.${guestId}`, 'message.created'],
    [`private-chat.${hostId}`, 'message.created'],
  ]);
  expect(heard[1]?.data).toMatchObject({
    message: {
      id: Number(sendMessage.message.id),
      room_id: conversation.roomId,
      sender_id: guestId,
      reciever_id: hostId,
      created_at: '2027-06-21 19:00:00',
      status: null,
      user: { id: guestId },
    },
  });

  const latest = async () =>
    (await as('guest', CONVERSATION, { with: hostId, page: 1 })).conversation.messages[0];
  // Its writer has looked at it, not its receiver.
  await as('guest', READ, { of: hostId });
  expect((await latest())?.readAt).toBeNull();
  await as('host', READ, { of: guestId });
  expect((await latest())?.readAt).toBeTruthy();
  // Only the receiver of the latest message can put it back to unread, so the host succeeds and
  // the guest, who wrote it, does not.
  expect((await as('host', UNREAD, { of: guestId })).markUnread.succeeded).toBe(true);
  expect((await latest())?.readAt).toBeNull();
  expect((await as('guest', UNREAD, { of: hostId })).markUnread.succeeded).toBe(false);
});

test('a message that waits stays in its row, which still moves to the top with whatever its reader sends', async () => {
  const { as, guestId, hostId, world } = open();
  const others = messagesOf(world).filter(({ receiverId }) => receiverId === hostId);
  // With everything older marked as read, only what the guest sends next can be waiting for the
  // host.
  for (const message of others) message.readAt ??= message.at;
  const topRow = async () => {
    const [row] = (await as('host', LIST, { search: '' })).conversationList.conversationListItems;
    return [row?.participant.id, row?.message.message, !!row?.message.readAt];
  };
  const friend = others.findLast(({ senderId }) => senderId !== guestId)?.senderId;
  // Two unread messages show that the row displays the newest one that waits. The host's note to
  // the friend then puts another row on top, so the guest's row has somewhere to rise from.
  for (const message of ['Hello!', 'Are there bees?']) await as('guest', SEND, { to: hostId, message });
  await as('host', SEND, { to: friend, message: 'Welcome!' });
  expect((await topRow())[0]).toBe(String(friend));

  await as('host', SEND, { to: guestId, message: 'Thanks for booking!' });
  expect(await topRow()).toEqual([String(guestId), 'Are there bees?', false]);
  await as('host', READ, { of: guestId });
  // Once nothing waits, the row shows the latest message, which is the host's own; false means
  // that the guest has not read it.
  expect(await topRow()).toEqual([String(guestId), 'Thanks for booking!', false]);
});

test('only people who have dealt with each other can talk, and a room is for its two alone', async () => {
  const { as, world, guestId, hostId, ...marketplace } = open();
  // This person shares a room with neither of the two, so the same one serves for the guest's
  // message and for the host's offer.
  const stranger = world.users.find(
    ({ id }) =>
      id !== guestId && id !== hostId && !findRoom(world, id, guestId) && !findRoom(world, id, hostId),
  );
  const { conversation } = await as('guest', CONVERSATION, { with: stranger?.id, page: 1 });
  expect(conversation.__typename).toBe('ConversationUserNotFoundError');
  const token = marketplace.signIn('guest');
  const sent = await ask({ ...marketplace, world }, SEND, {
    token,
    variables: { to: stranger?.id, message: 'Hi' },
  });
  expect(sent.error).toMatch(/can't write/);
  const offer = `mutation { createBookingSpecialOffer(data: { guest_user_id: ${stranger?.id}, listing_id: 1,
    adult_guests: 2, special_offer_price: 60, note: "Hi",
    start_datetime_utc: "2027-07-01T19:00-07:00", end_datetime_utc: "2027-07-01T21:00-07:00"
  }) { id } }`;
  const offered = await ask({ ...marketplace, world }, offer, { token: marketplace.signIn('host') });
  expect(offered.error).toMatch(/couldn't find/);

  const others = world.rooms.find(({ userIds }) => !userIds.includes(guestId));
  const { error } = await ask(
    { ...marketplace, world },
    `mutation authorize { authorizeRealtimeChannel(socket_id: "1.2", channel_name: "private-room.${others?.id}") { auth } }`,
    { token },
  );
  expect(error).toMatch(/not yours/);
});

test('no message is missed by paging back while others arrive', async () => {
  const { as, hostId, world } = open();
  const countIn = (id: number) => messagesOf(world).filter(({ roomId }) => roomId === id).length;
  // The room must be long, so that three pages and the messages sent in between come nowhere near
  // its oldest end.
  const room = world.rooms.find(({ id }) => countIn(id) >= 2000);
  const friend = room?.userIds.find((id) => id !== hostId);
  const held = messagesOf(world).filter(({ roomId }) => roomId === room?.id);

  const seen: number[] = [];
  for (const page of [1, 2, 3]) {
    const { messages } = (await as('host', CONVERSATION, { with: friend, page })).conversation;
    seen.push(...messages.map(({ id }) => Number(id)));
    await as('host', SEND, { to: friend, message: 'One more thing' });
  }
  // Each send pushes the older messages one place down. Counting held from its newest, page 1
  // shows 1 to 20, page 2 shows 20 to 39 and page 3 shows 39 to 58. The two repeats drop out in
  // the Set, which leaves 60 - 2 = 58 in the order they were first seen.
  const latest = held.slice(-(60 - 2)).map(({ id }) => id);
  expect([...new Set(seen)]).toEqual(latest.reverse());
});

test('what days have brought is told in its order', () => {
  const { pass, settle, world, heard } = open();
  const before = messagesOf(world).length;
  pass(5 * DAY);
  settle();
  const told = messagesOf(world).slice(before);
  expect(new Set(told.map(({ kind }) => kind)).size).toBeGreaterThan(2);
  expect(told).toEqual([...told].sort((one, other) => one.at.getTime() - other.at.getTime()));
  const ids = heard.flatMap(({ event, data }) =>
    event === 'message.created' ? (data as { message: { id: number } }).message.id : [],
  );
  // Each message is announced twice in a row, once for each of its two people, before the next one
  // is.
  expect(ids).toEqual(told.flatMap(({ id }) => [id, id]));
});

// The guest is the one who blocks in both cases; the patterns check that each side is told its own
// reason.
test.each<[DemoRole, RegExp]>([
  ['host', /Maya can't receive/],
  ['guest', /You have blocked Daniel/],
])('nobody writes past a block: the %s', async (role, reason) => {
  const { as, guestId, hostId, heard } = open();
  await as('guest', BLOCK, { id: hostId });
  const { sendMessage } = await as(role, SEND, {
    to: role === 'guest' ? hostId : guestId,
    message: 'Hello?',
  });
  expect(sendMessage).toEqual({
    __typename: 'ConversationBlockedError',
    reason: expect.stringMatching(reason),
  });
  expect(heard).toEqual([]);
});

test('whoever has deleted their account gets no more messages', async () => {
  const { as, guestId, heard } = open();
  await as('guest', 'mutation { deleteUserAccount { message } }', {});
  heard.length = 0;
  const { sendMessage } = await as('host', SEND, { to: guestId, message: 'See you soon!' });
  expect(sendMessage).toEqual({
    __typename: 'ConversationBlockedError',
    reason: expect.stringMatching(/left Lagunex/),
  });
  expect(heard).toEqual([]);
});

test('a search finds names and what was written, the latest first', async () => {
  const { as } = open();
  const find = async (search: string) => {
    const { conversationListItems } = (await as('host', LIST, { search })).conversationList;
    return conversationListItems.map(({ participant }) => participant.firstName);
  };
  // An empty search matches every conversation, and the search after it shows that case and outer
  // spaces are ignored.
  expect((await find('')).length).toBeGreaterThan(20);
  expect(await find(' MAYA ')).toEqual(['Maya']);
  expect(await find('ukulele')).toEqual(['Zainab']);
  expect(await find('no such words')).toEqual([]);
});

test('whoever is not at a phone of ours answers in time, with something else each time', async () => {
  const { as, pass, settle, isStirring, heard, world, guestId } = open();
  const { conversationListItems } = (await as('guest', LIST, { search: 'cooler' })).conversationList;
  const host = Number(conversationListItems[0]?.participant.id);
  const said: string[] = [];
  for (let round = 0; round < 3; round++) {
    await as('guest', SEND, { to: host, message: 'Where can we park?' });
    // The announcements of the guest's own message are cleared, which leaves the typing signal as
    // the sole event after 4 seconds.
    heard.length = 0;
    pass(4000);
    settle();
    expect(heard).toEqual([
      {
        channel: `private-room.${findRoom(world, guestId, host)?.id}`,
        event: 'client-typing',
        data: { user: host },
      },
    ]);
    expect(isStirring()).toBe(true);
    // Ten seconds after the question the answer is in and nothing more is pending. The answer is
    // the newest message, so the question has moved to messages[1], and it has been read.
    pass(6000);
    settle();
    expect(isStirring()).toBe(false);
    const { messages } = (await as('guest', CONVERSATION, { with: host, page: 1 })).conversation;
    expect(messages[1]).toMatchObject({ message: 'Where can we park?', readAt: expect.any(String) });
    said.push(messages[0]?.message ?? '');
  }
  expect(said.join()).toMatch(/park|street|driveway/i);
  // Neighbouring answers must differ; the first and the third may be alike.
  expect(said[1]).not.toBe(said[0]);
  expect(said[2]).not.toBe(said[1]);

  await as('guest', SEND, { to: host, message: 'Never mind.' });
  // The block comes while an answer is still due. Ten seconds, enough for each answer above, must
  // now bring neither typing nor a message.
  await as('guest', BLOCK, { id: host });
  heard.length = 0;
  pass(10_000);
  settle();
  expect(heard).toEqual([]);
});
