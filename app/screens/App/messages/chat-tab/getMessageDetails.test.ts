/*
 * Checks what a conversation's row shows for a range of booking statuses, seen once by a guest and
 * once by a host, and what is left when there is no booking. A shared message, participant and
 * stay form the base, and each case lays its own fields over them. The signed-in user is put in
 * the store once, with the id '1', so the booking's hostId alone decides whose side is looking.
 */
import { type User, userStore } from '@/core/stores/userStore';
import type { BookingChat, ConversationListItem } from './conversationListQuery';
import { getMessageDetails } from './getMessageDetails';

// The override would turn what follows it.
const message = { message: '\u202eHello!', createdAt: '2027-07-05 03:04:00' };
const participant = { id: '2', firstName: 'Daniel', lastName: 'Okafor' };
const stay = {
  hostId: '2',
  // The evening before in Los Angeles, where the phone may be.
  localStartDate: '2027-07-05T00:30:00',
  canGuestReview: true,
  canHostReview: false,
};

/**
 * A null booking stays null, as `&&` stops before the spread. Otherwise the case's fields win over
 * those of the stay.
 */
const detailsOf = (booking: Partial<BookingChat> | null, person = {}) =>
  getMessageDetails({
    message,
    participant: { ...participant, ...person },
    bookingForChat: booking && { ...stay, ...booking },
  } as ConversationListItem);

beforeAll(() => userStore.setState({ user: { id: '1' } as User }));

test.each<[BookingChat['status'], string, string, string]>([
  ['Inquiry', 'Inquiry', 'Request to book space', ''],
  ['PreApprovedInquiry', 'Inquiry', 'Finalize booking', ''],
  ['SpecialOffer', 'Special offer', 'View special offer', ''],
  ['Confirmed', 'Confirmed', '', ''],
  ['PendingEdit', 'Confirmed', 'Review edit request', 'Review edit request'],
  // Only the guest has yet to review it.
  ['RecentlyCompleted', 'Recently completed', 'Leave a review', ''],
  ['ExpiredInquiry', 'Expired Inquiry', '', ''],
  [null, '', '', ''],
  ['Postponed' as never, '', '', ''],
])('%s reads "%s", and offers the guest "%s" and the host "%s"', (status, bookingState, guest, host) => {
  // The date is expected even for a null or unknown status, since it comes from the stay and not
  // from the status.
  const common = { bookingState, bookingDate: 'Jul 5' };
  expect(detailsOf({ status })).toMatchObject({ ...common, isHost: false, bookingAction: guest });
  expect(detailsOf({ status, hostId: '1' })).toMatchObject({ ...common, isHost: true, bookingAction: host });
});

test('without a booking there is the person, and the time on this phone', () => {
  const { date, ...details } = detailsOf(null, { firstName: '\u202e', lastName: '' });
  // The row's date has no year, so one is put in: 'Jul 5 3:04 AM' becomes 'Jul 5, 2027 3:04 AM'.
  // That is parsed in the phone's own zone, so the comparison holds wherever the test runs.
  expect(new Date(`${date.replace(/(\d+) /, '$1, 2027 ')}`)).toEqual(new Date('2027-07-05T03:04:00Z'));
  expect(details).toEqual({
    name: 'Guest',
    message: 'Hello!',
    isHost: false,
    bookingState: '',
    bookingDate: '',
    bookingAction: '',
    messageAction: undefined,
  });
});
