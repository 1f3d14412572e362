import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import { placeMessage } from './placeMessage';

/** "D 10:05" is a message of Daniel's, "* 10:06" one of the marketplace. */
function write(line: string): MessageEntity {
  const [who = '', time] = line.split(' ');
  return {
    senderId: who === '*' ? 'D' : who,
    automated: who === '*',
    createdAt: `2027-06-07T${time}:00Z`,
  } as MessageEntity;
}

test.each([
  // A gap of more than ten minutes parts a group; ten are still together.
  [
    ['D 10:00', 'D 10:05', 'D 10:20'],
    ['starts', 'ends', 'starts ends'],
  ],
  [
    ['D 10:00', 'D 10:10'],
    ['starts', 'ends'],
  ],
  [
    ['D 10:00', 'M 10:01', 'D 10:02'],
    ['starts ends', 'starts ends', 'starts ends'],
  ],
  [
    ['D 10:00', '* 10:01', 'D 10:02'],
    ['starts ends', 'starts ends', 'starts ends'],
  ],
])('%j makes groups: %j', (lines, expected) => {
  const newestFirst = lines.map(write).reverse();
  const places = newestFirst.map((_, index) => {
    const { startsGroup, endsGroup } = placeMessage(newestFirst, index);
    return [startsGroup && 'starts', endsGroup && 'ends'].filter(Boolean).join(' ');
  });
  expect(places.reverse()).toEqual(expected);
});
