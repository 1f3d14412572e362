import { Logger } from '@/core/logging/Logger';
import type { ChannelListener } from '@/core/realtime/ChannelListener';
import { pusher } from '@/core/realtime/pusher';
import type { RealtimeEvents } from '@/core/realtime/RealtimeEvents';
import { monitoring } from '@/platform/monitoring';

const SHOWN_MS = 3000;
const SEND_EVERY_MS = 2000;
/** The last sign of typing can come after the message that was typed. */
const IGNORED_MS = 3500;

type Timer = ReturnType<typeof setTimeout>;

/** Tells the other phone in a room that the user types, and hears the same from there, until it is closed. */
export function openTypingLine(roomId: string, userId: string, setTyping: (isTyping: boolean) => void) {
  const channelName = `private-room.${roomId}`;
  let hideTimer: Timer | undefined;
  let ignoredUntil = 0;
  let sendTimer: Timer | undefined;
  let hasMoreToSend = false;

  function hide() {
    clearTimeout(hideTimer);
    setTyping(false);
  }

  function receive(event: RealtimeEvents['.client-typing']) {
    if (String(event?.user) === userId || Date.now() < ignoredUntil) return;
    setTyping(true);
    clearTimeout(hideTimer);
    hideTimer = setTimeout(hide, SHOWN_MS);
  }

  let channel: ChannelListener | undefined;
  try {
    channel = pusher.acquireChannel(channelName).listen('.client-typing', receive);
  } catch (error) {
    Logger.error('Failed to subscribe to Pusher room channel:', error);
  }

  /** At once, then every two seconds for as long as it is called, and once after the last call. */
  function sendTyping() {
    hasMoreToSend = !!sendTimer;
    if (sendTimer) return;
    sendTimer = setTimeout(() => {
      sendTimer = undefined;
      if (hasMoreToSend) sendTyping();
    }, SEND_EVERY_MS);
    pusher.trigger(channelName, 'client-typing', { user: userId }).catch((error) =>
      monitoring.log('warn', 'Typing whisper send failed', {
        channel: channelName,
        connectionState: pusher.connectionState,
        errorMeta: { error: String(error) },
      }),
    );
  }

  return {
    sendTyping,
    clearTypingIndicator() {
      ignoredUntil = Date.now() + IGNORED_MS;
      hide();
    },
    close() {
      clearTimeout(sendTimer);
      hide();
      if (!channel) return;
      try {
        channel.stopListening('.client-typing', receive);
        pusher.releaseChannel(channelName);
      } catch (error) {
        Logger.error('Failed to unsubscribe from Pusher room channel:', error);
      }
    },
  };
}
