/*
 * Pins the exact wording of the invite card, first for the booker in the different experiment
 * groups, then for an invited friend. Each case lays a few changed facts over a shared base and
 * compares the card that comes out.
 */
import { writeInviteCard } from './writeInviteCard';

/**
 * The base is a party with three adult places and nobody joined, so a row names only what differs
 * from that.
 */
const booker = { isPrime: true, isAttendee: false, bookerName: 'Maya', joined: 0, adultPlaces: 3 };
const friend = { ...booker, isPrime: false, isAttendee: true };
const credits = { cap: '$30', referred: '$10', referrer: '$20' };

const JOIN = 'Invite guests to join your reservation!';
const ADD = 'Add adult guests to your booking';
/**
 * The number is passed with its leading space, so that the sentence has no double space when a
 * party of two leaves the number out.
 */
const earn = (guests: string) =>
  `Get all${guests} of your adult guests to join your reservation and earn $30 in Lagunex credit after your reservation is complete.`;
const INVITE = 'Invite your 18+ adult guests to join.';
const FRIENDS = 'Friends who are new to Lagunex receive $10 in Lagunex credit.';
const YOU = 'You’ll also receive $20 when they make their first booking over $150!';
const WILL_RECEIVE = 'You will receive $30 in Lagunex credit when your booking is completed!';

// The columns are the changed facts, title, subtitle, count and button text. Control and null have
// no entry of their own and get the plain words. Only Test1 counts as a fraction, such as 0/3. In
// the row with isOvercrowded, two of two have joined, yet the notice of the smaller party wins
// over the completed title.
test.each([
  [{ variant: 'Control', joined: 1, adultPlaces: 2 }, JOIN, undefined, '1', 'Invite more friends'],
  // Nobody is left to invite.
  [{ variant: 'Control', joined: 3 }, 'All your guests joined', undefined, '3', 'Invite more friends'],
  [{ variant: null }, JOIN, undefined, '0', 'Invite more friends'],
  [{ variant: 'Test1' }, 'Invite guests, earn $30!', earn(' 3'), '0/3', 'Invite more friends'],
  [{ variant: 'Test1', adultPlaces: 2 }, 'Invite guests, earn $30!', earn(''), '0/2', 'Invite more friends'],
  [{ variant: 'Test1', joined: 3 }, 'All your guests joined', WILL_RECEIVE, '3/3', 'Invite more friends'],
  [{ variant: 'Test2' }, ADD, `${INVITE} ${FRIENDS} ${YOU}`, '0', 'Invite my friends'],
  [{ variant: 'Test3', joined: 3 }, 'All of your guests joined!', undefined, '3', 'Invite my friends'],
  [
    { variant: 'Test1', joined: 2, adultPlaces: 2, isOvercrowded: true },
    'Your party is smaller now',
    'Friends who joined can still see this booking and its address.',
    '2',
    'Invite more friends',
  ],
  // Of what is unknown nothing is promised.
  [{ variant: 'Test1', cap: undefined }, JOIN, undefined, '0/3', 'Invite more friends'],
  [
    { variant: 'Test1', cap: undefined, joined: 3 },
    'All your guests joined',
    undefined,
    '3/3',
    'Invite more friends',
  ],
  [{ variant: 'Test3', referrer: undefined }, ADD, `${INVITE} ${FRIENDS}`, '0', 'Invite my friends'],
  [{ variant: 'Test3', referred: undefined }, ADD, INVITE, '0', 'Invite my friends'],
])('to the booker, %j', (facts, title, subtitle, count, ctaText) => {
  // The row's facts are spread last, so an explicit undefined, as in cap: undefined, takes the $30
  // away again.
  const card = writeInviteCard({ ...booker, ...credits, ...facts });
  const { joined, adultPlaces } = { ...booker, ...facts };
  // toEqual treats an undefined subtitle like an absent one, so cards that leave the key out match
  // too. Equality is enough for isCompleted here, as no row has more joined than places; the card
  // itself also counts a surplus as complete.
  expect(card).toEqual({
    title,
    subtitle,
    guestListCount: `See who joined (${count})`,
    ctaText,
    isCompleted: joined === adultPlaces,
  });
});

// The friend is in Test1 too but reads a bare count and no reward, since the group matters to the
// booker alone. One guest takes the singular, none leaves the subtitle out, and three of three
// fill the list.
test.each([
  [0, 'Help Maya invite guests', undefined],
  [1, 'Help Maya invite guests', '1 guest has joined this reservation'],
  [2, 'Help Maya invite guests', '2 guests have joined this reservation'],
  [3, 'Guest list is full', '3 guests have joined this reservation'],
])('to a friend, once %i have joined', (joined, title, subtitle) => {
  expect(writeInviteCard({ ...friend, ...credits, variant: 'Test1', joined })).toMatchObject({
    title,
    subtitle,
    guestListCount: `See who joined (${joined})`,
  });
});
