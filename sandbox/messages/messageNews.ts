import { areaState } from '../data/areaState';
import type { World } from '../data/World';
import { describeEvent } from './describeMessage';
import type { Message } from './Message';

const newsOf = areaState((): Message[] => []);

/** Both people's phones hear of it. */
export const announceMessage = (world: World, message: Message) => newsOf(world).push(message);

/** Time brings messages too, so their news waits here for the next chance to go out. */
export function publishMessageNews(
  world: World,
  origin: string,
  publish: (channel: string, event: string, data: unknown) => void,
): void {
  for (const message of newsOf(world).splice(0)) {
    const event = { message: describeEvent(world, message, origin) };
    for (const userId of [message.senderId, message.receiverId])
      publish(`private-chat.${userId}`, 'message.created', event);
  }
}
