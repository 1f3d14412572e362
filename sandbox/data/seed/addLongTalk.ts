/*
 * Fills a single conversation with a fixed number of messages that run from the distant past to a
 * few days before the world was made. Scripted chats are dealt from a deck until none are left to
 * write. Each chat gets one day and one set of words for its placeholders, and its lines then go
 * to addMessage in spoken order, with the clock moving on before each.
 */
import { addMessage } from '../../messages/addMessage';
import { gardenTalk, gardenWords } from '../tables/gardenTalk';
import { losAngeles } from '../tables/metros';
import { briefTime, DAY, dayIn, HOUR, instantIn, MINUTE, shifted } from '../time';
import type { User } from '../User';
import type { World } from '../World';
import type { Dice } from './Dice';

const MESSAGES = 2000;
/** In days ago. */
const FROM = 640;
const UNTIL = 3;

const choices = Object.entries(gardenWords);

const capitalized = (word = '') => word.charAt(0).toUpperCase() + word.slice(1);

/** Two friends who have written to each other for years. */
export function addLongTalk(world: World, dice: Dice, guest: User, host: User): void {
  const deal = dice.deck(gardenTalk);
  let left = MESSAGES;
  while (left > 0) {
    const chat = deal().slice(0, left);
    // The fewer messages are left, the nearer the day: 2000 left gives 3 + 637 = 640 days ago, and
    // 1000 left gives 321.5.
    const daysAgo = UNTIL + ((FROM - UNTIL) * left) / MESSAGES;
    // People write between breakfast and dinner, about what is two hours away.
    const day = dayIn(losAngeles.timeZone, shifted(world.createdAt, -daysAgo * DAY));
    let at = instantIn(losAngeles.timeZone, day, dice.between(8, 18));
    // The same day and plant all through a chat.
    const words = new Map(choices.map(([name, choice]) => [name, dice.pick(choice)]));
    words.set('hour', briefTime(losAngeles.timeZone, shifted(at, 2 * HOUR)));
    for (const line of chat) {
      at = shifted(at, dice.between(1, 9) * MINUTE);
      const isByHost = line.startsWith('host: ');
      addMessage(world, {
        senderId: isByHost ? host.id : guest.id,
        receiverId: isByHost ? guest.id : host.id,
        text: line
          .slice(line.indexOf(' ') + 1)
          .replace(
            /\{(\w+)\}/g,
            (_, name: string) => words.get(name) ?? capitalized(words.get(name.toLowerCase())),
          ),
        at,
        readAt: at,
      });
    }
    left -= chat.length;
  }
}
