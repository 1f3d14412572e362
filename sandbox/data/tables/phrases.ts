/*
 * Holds the wording, directions, parking facts and promo codes from which listings and reviews can
 * be filled. Nothing here replaces a placeholder: {host}, {guest} and {code} stay in the strings
 * until a caller puts the real values in. The way in and the parking are keyed by the same three
 * places, so one key fetches a matching pair: "dock" gives the gate with the pennant and the
 * passes for the marina lot. The lists differ in length, three entries for a house and one for the
 * other two, so a pick has to go by the length of the list at hand.
 */
import type { WayIn } from '../../pictures/scenes/waysIn';
import type { Arrival } from '../Listing';

/** What guests and hosts say whatever the space. {host} and {guest} stand for first names. */
export const reviewPhrases = {
  aboutHost: [
    '{host} answered every message within minutes.',
    '{host} said hello, showed us around and then left us to it.',
    'The directions from {host} were spot on.',
    '{host} has thought of everything.',
    'You can tell how much {host} cares about this place.',
    '{host} was so kind when we ran ten minutes late.',
    'Thank you, {host}!',
  ],
  endings: ['We will be back.', 'Highly recommend.', 'Already planning the next one.', 'Worth the drive.'],
  quibbles: [
    'Parking took a little hunting, so leave a few extra minutes.',
    'The entrance is easy to miss the first time.',
    'A little smaller than it looks in the photos, but it worked for us.',
    'It was a bit noisy next door for a while, which is nobody’s fault.',
    'The restroom was out of paper towels, but that is my only complaint.',
    'The gate code took us three tries.',
  ],
  letdowns: [
    'Nice enough, but the group before us ran over and we lost the first fifteen minutes.',
    'It was fine. Things could have been tidier when we arrived, though {host} did apologize.',
    'Good space, but there was construction next door the whole time. I wish we had been told.',
  ],
  thanks: [
    'Thank you, {guest}! Come back any time.',
    'This made our day, {guest}. You left everything spotless.',
    'It was a pleasure having you, {guest}.',
  ],
  apologies: [
    'Thanks for the honest note, {guest}. I will make sure the next visit goes more smoothly.',
    'Sorry about that, {guest}, and thank you for telling me. I hope we get to host you again.',
  ],
  /** By those whom the guest had brought along. */
  fromFriends: [
    'I was only a plus-one, and now I am the one who keeps suggesting we go back.',
    'Came along with friends and left with the address saved.',
    'My friend booked, I swam. The better half of the deal.',
  ],
  aboutGuest: [
    '{guest} was on time, friendly and left everything as it was. Welcome back any time.',
    'Easy to talk to and respectful of the neighbors. I would gladly host {guest} again.',
    'You would hardly know anyone had been here. Thanks, {guest}!',
    '{guest} read the house rules, which already puts them in my top ten.',
    'A lovely guest. Clear messages, and out right on time.',
  ],
};

/**
 * Words and pictures share an entry because they describe the same route: the text that sends
 * guests to a lockbox comes with a lockbox photo. The photos follow the walk from the street
 * inwards, as in driveway, path, gate, lockbox, so their order matters as much as their choice.
 */
type WayInPhrase = { instructions: string; photos: readonly WayIn[] };

/**
 * Each text contains {code}, and a new one needs it too, or the guest would read directions
 * without the code. The list of photos may be empty, as at the dock, so a reader cannot count on a
 * first picture.
 */
export const arrivalPhrases: Record<'house' | 'downtown' | 'dock', readonly WayInPhrase[]> = {
  house: [
    {
      instructions: 'Use the side gate to the left of the garage. The code is {code}.',
      photos: ['driveway', 'gate', 'keypad'],
    },
    {
      instructions:
        'Follow the stepping stones past the front door. The lockbox on the gate opens with {code}.',
      photos: ['driveway', 'path', 'gate', 'lockbox'],
    },
    {
      instructions: 'Come down the driveway to the blue gate and enter {code} on the keypad.',
      photos: ['driveway', 'keypad'],
    },
  ],
  downtown: [
    {
      instructions: 'Enter {code} at the street door and follow the signs with the yellow duck.',
      photos: ['streetDoor'],
    },
  ],
  dock: [
    {
      instructions: 'The dock gate opens with {code}. Look for the yellow pennant halfway along.',
      photos: [],
    },
  ],
};

/**
 * The note says in words what the numbers say, so they change together: 2 spaces go with "Two cars
 * fit in the driveway". Zero spaces do not mean that parking is impossible, since the options can
 * still name the street or a public lot. The arrays are not readonly, and pushing into one would
 * change the table for its next reader.
 */
export const parking: Record<
  'house' | 'downtown' | 'dock',
  Pick<Arrival, 'parkingSpaces' | 'parkingOptions' | 'parkingNote'>[]
> = {
  house: [
    {
      parkingSpaces: 2,
      parkingOptions: ['Street parking'],
      parkingNote: 'Two cars fit in the driveway, and the street is free.',
    },
    {
      parkingSpaces: 4,
      parkingOptions: [],
      parkingNote: 'Pull all the way in, and please keep the neighbor’s gate clear.',
    },
    {
      parkingSpaces: 0,
      parkingOptions: ['Street parking'],
      parkingNote: 'There is nearly always free parking right out front.',
    },
  ],
  downtown: [
    {
      parkingSpaces: 0,
      parkingOptions: ['Metered street parking', 'Public parking lot'],
      parkingNote: 'The lot is on the next block, and free on Sundays.',
    },
  ],
  dock: [
    {
      parkingSpaces: 2,
      parkingOptions: ['Marina parking lot'],
      parkingNote: 'Two passes for the marina lot are waiting on board.',
    },
  ],
};

/**
 * The digits at the end of a code repeat its percentOff, as in SUNNY15 and 15, so a new percentage
 * needs a new code as well. It is a whole percentage and not a fraction: 20 means a fifth off.
 */
export const promos = [
  { code: 'HELLO10', percentOff: 10, text: 'A welcome from your host' },
  { code: 'SUNNY15', percentOff: 15, text: 'This month only' },
  { code: 'TREAT20', percentOff: 20, text: 'While it lasts' },
];
