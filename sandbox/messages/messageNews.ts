import { areaState } from '../data/areaState';
import type { World } from '../data/World';
import { describeEvent } from './describeMessage';
import type { Message } from './Message';

/** What has yet to go out. */
export const messageNewsOf = areaState((): Message[] => []);

/** Both people's phones hear of it. */
export const announceMessage = (world: World, message: Message) => messageNewsOf(world).push(message);

/** Time brings messages too, so their news waits here for the next chance to go out. */
export function publishMessageNews(
  world: World,
  origin: string,
  publish: (channel: string, event: string, data: unknown) => void,
): void {
  const news = messageNewsOf(world).splice(0);
  for (const message of news.sort((one, other) => one.id - other.id)) {
    const event = { message: describeEvent(world, message, origin) };
    for (const userId of [message.senderId, message.receiverId])
      publish(`private-chat.${userId}`, 'message.created', event);
  }
}
