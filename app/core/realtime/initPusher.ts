import { onReconnect } from '@/core/graphql/connectionStore';
import { Logger } from '@/core/logging/Logger';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import type { ChannelListener } from './ChannelListener';
import { pusher, pusherRn } from './pusher';
import { pusherConnection } from './pusherConnection';
import type { RealtimeEvents } from './RealtimeEvents';
import { realtimeOptions } from './realtimeOptions';
import { refreshUnread } from './refreshUnread';

let isFollowing = false;
let isInitialized = false;
let chatChannel: ChannelListener | undefined;

const signedInId = () => userStore.getState().user?.id;

/** Connects whoever is signed in, now or later, and keeps the unread flag true to the messages that reach them. */
export function initPusher() {
  if (isFollowing) return;
  isFollowing = true;
  userStore.subscribe(({ user }, previous) => {
    if (user?.id !== previous.user?.id) void follow(user?.id);
  });
  // The marketplace signs the channels. During its outage, the attempts to join them or to connect may have run out.
  onReconnect(() => {
    pusher.resubscribeFailedChannels();
    pusherConnection.connectAnew();
    if (signedInId()) void refreshUnread();
  });
  void follow(signedInId());
}

async function follow(userId: string | undefined) {
  chatChannel?.stopListening('.message.created', markUnread).stopListening('subscribed', refreshUnread);
  if (!userId) return;
  if (!isInitialized) await initialize();

  if (signedInId() !== userId) return;
  // The channel is taken even without a connection: the client joins it when `pusherConnection` brings one up.
  await pusherRn.connect().catch(logFailure);

  if (signedInId() !== userId) return;
  try {
    chatChannel = pusher
      .channel(`private-chat.${userId}`)
      .listen('.message.created', markUnread)
      // Also after each lost connection, and only now: what comes before is not heard.
      .listen('subscribed', refreshUnread);
  } catch (error) {
    logFailure(error);
  }
}

async function initialize() {
  try {
    await pusherRn.init(realtimeOptions);
    isInitialized = true;
  } catch (error) {
    Logger.error('Failed to initialize Pusher:', error);
  }
}

function markUnread(event: RealtimeEvents['.message.created'] | undefined) {
  if (String(event?.message?.user?.id) !== signedInId()) appStore.getState().setHasUnreadMessages(true);
}

function logFailure(error: unknown) {
  Logger.error('Failed to connect Pusher for user:', error);
}
