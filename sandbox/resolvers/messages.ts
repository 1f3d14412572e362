/*
 * Serves the chat between two users: reading a conversation, listing them all, sending, marking as
 * read or unread, and blocking. Queries and mutations first ask for the signed-in user and then,
 * where another person is involved, look up that person or the shared room. Messages are taken as
 * stored from oldest to newest, so the last one of a room is its latest, and a conversation is
 * paged from a reversed copy. When sending, a block or a deleted account comes back as a typed
 * answer, whereas an unknown receiver ends the request through refuse.
 */
import { describeChatBooking } from '../booking/bookingForChat';
import { freeFromPolicy } from '../booking/changePolicy';
import { type Context, type Resolvers, refuse, requireUser } from '../context';
import { userById } from '../data/lookups';
import { sliceOf } from '../data/paging';
import { isDeleted, type User } from '../data/User';
import type { World } from '../data/World';
import { addMessage } from '../messages/addMessage';
import { describeMessage } from '../messages/describeMessage';
import { findPartner, isBlocked } from '../messages/findPartner';
import { type Message, messagesOf } from '../messages/Message';
import { readText } from '../messages/readText';
import { findRoom, roomOf } from '../messages/roomOf';
import { endPassesOfBarred } from '../passes/cancelPass';

const LARGEST_PAGE = 100;

type PageInput = { page: number; pageSize: number };

/**
 * Page 3 of 20 skips (3 - 1) * 20 = 40 items. The bounds are checked first, so a page of 0 never
 * turns into a negative start.
 */
function pageOf<Item>(items: Item[], { page, pageSize }: PageInput): Item[] {
  if (page < 1 || pageSize < 1 || pageSize > LARGEST_PAGE)
    refuse(`Pages count from 1 and hold up to ${LARGEST_PAGE}.`);
  return sliceOf(items, (page - 1) * pageSize, pageSize).data;
}

/**
 * Gives a fresh array in stored order, which callers may reverse, but the messages in it are the
 * stored ones, so changes to them last. Two people without a room simply have no messages.
 */
function messagesWith({ world }: Context, viewer: User, partnerId: number) {
  const room = findRoom(world, viewer.id, partnerId);
  return room ? messagesOf(world).filter(({ roomId }) => roomId === room.id) : [];
}

export const resolvers: Resolvers = {
  Query: {
    conversation(_root, { input }: { input: PageInput & { participantUserId: number } }, context) {
      const { world, origin } = context;
      const viewer = requireUser(context);
      const participant = findPartner(context, viewer, input.participantUserId);
      if (!participant) {
        const message = 'There is no conversation with this person.';
        return { __typename: 'ConversationUserNotFoundError', message };
      }
      const newestFirst = messagesWith(context, viewer, participant.id).reverse();
      return {
        __typename: 'ConversationResponse',
        roomId: roomOf(world, viewer.id, participant.id).id,
        participant,
        messages: pageOf(newestFirst, input).map((message) => describeMessage(world, message, origin)),
      };
    },

    conversationList(_root, { input }: { input: PageInput & { search: string } }, context) {
      const { world, origin } = context;
      const viewer = requireUser(context);
      // The page is cut before the rows are described, so bookings are looked up just for the rows
      // that are shown.
      return {
        __typename: 'ConversationListResponse',
        conversationListItems: pageOf(listConversations(world, viewer, input.search), input).map(
          ({ shown, partner }) => ({
            message: describeMessage(world, shown, origin),
            participant: partner,
            bookingForChat: describeChatBooking(viewer, partner, context),
          }),
        ),
      };
    },
  },

  Mutation: {
    sendMessage(_root, { input }: { input: { message: string; participantUserId: string } }, context) {
      const { world, origin, now } = context;
      const viewer = requireUser(context);
      const receiver =
        findPartner(context, viewer, Number(input.participantUserId)) ??
        refuse("You can't write to this person.");
      if (isBlocked(viewer, receiver)) {
        // If each has blocked the other, the viewer is told of their own block.
        const message = viewer.blockedUserIds.includes(receiver.id)
          ? `You have blocked ${receiver.firstName}.`
          : `${receiver.firstName} can't receive messages from you.`;
        return { __typename: 'ConversationBlockedError', message };
      }
      if (isDeleted(receiver))
        return { __typename: 'ConversationBlockedError', message: 'This person has left Lagunex.' };
      const text = readText(input.message);
      const sent = addMessage(world, { senderId: viewer.id, receiverId: receiver.id, text, at: now() });
      return {
        __typename: 'SendMessageResponse',
        succeeded: true,
        message: describeMessage(world, sent, origin),
      };
    },

    readMessages(_root, { input }: { input: { participantUserId: string } }, context) {
      const viewer = requireUser(context);
      // Only what the viewer received is marked, and ??= keeps the time of the first reading.
      for (const message of messagesWith(context, viewer, Number(input.participantUserId)))
        if (message.receiverId === viewer.id) message.readAt ??= context.now();
      return { succeeded: true };
    },

    markUnread(_root, { input }: { input: { participantUserId: string } }, context) {
      const viewer = requireUser(context);
      const latest = messagesWith(context, viewer, Number(input.participantUserId)).at(-1);
      // An empty room gives undefined here, which is no user's id, so it fails just like a latest
      // message that the viewer wrote.
      if (latest?.receiverId !== viewer.id) return { succeeded: false };
      latest.readAt = null;
      return { succeeded: true };
    },

    acceptChatRules(_root, { accept_chat_rules }: { accept_chat_rules: boolean }, context) {
      requireUser(context).acceptedChatRules = accept_chat_rules;
      return { status: true, message: null };
    },

    blockUser(_root, { data }: { data: { block_user_id: number } }, context) {
      const viewer = requireUser(context);
      const blocked = findPartner(context, viewer, data.block_user_id) ?? refuse('There is no such person.');
      // Blocking twice adds no second entry. The block is recorded before the calls below because
      // endPassesOfBarred gets no ids, just the world and the time, and has to find the barred
      // from what is stored.
      if (!viewer.blockedUserIds.includes(blocked.id)) viewer.blockedUserIds.push(blocked.id);
      freeFromPolicy(context.world, { hostId: viewer.id, guestId: blocked.id }, context.now());
      endPassesOfBarred(context.world, context.now());
      return { meUser: viewer };
    },
  },

  UserEntity: {
    // A user without a picture gets the empty avatarPath back instead of a bare origin.
    imageUrl: ({ avatarPath }: User, _args, { origin }) => avatarPath && origin + avatarPath,
  },
};

interface Conversation {
  partner: User;
  latest: Message;
  /** What the viewer has yet to read, or else the latest. */
  shown: Message;
}

/** The latest first. A search looks for its words in the other's name and in every message. */
function listConversations(world: World, viewer: User, search = ''): Conversation[] {
  const sought = search.trim().toLowerCase();
  const latestIn = new Map<number, Message>();
  const unreadIn = new Map<number, Message>();
  const found = new Set<number>();
  // One pass fills all three collections: later messages overwrite earlier ones, so each map ends
  // with the newest of its room. An empty search is contained in every text and so finds every
  // conversation.
  for (const message of messagesOf(world)) {
    const { roomId, senderId, receiverId, text, readAt } = message;
    if (senderId !== viewer.id && receiverId !== viewer.id) continue;
    latestIn.set(roomId, message);
    if (receiverId === viewer.id && !readAt) unreadIn.set(roomId, message);
    if (text.toLowerCase().includes(sought)) found.add(roomId);
  }
  // The order goes by latest, not by shown. If message 40 is unread, the viewer's reply is 45 and
  // another row's latest is 42, this row shows message 40 yet stands above the other.
  return [...latestIn.values()]
    .map((latest) => {
      const partnerId = latest.senderId === viewer.id ? latest.receiverId : latest.senderId;
      return { partner: userById(world, partnerId), latest, shown: unreadIn.get(latest.roomId) ?? latest };
    })
    .filter(
      ({ partner: { firstName, lastName }, latest }) =>
        found.has(latest.roomId) || `${firstName} ${lastName}`.toLowerCase().includes(sought),
    )
    .sort((one, other) => other.latest.id - one.latest.id);
}
