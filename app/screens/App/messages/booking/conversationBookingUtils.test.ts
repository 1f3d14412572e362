/*
 * Tests both mappers of the conversation's booking by turning what they return into short strings,
 * so that a table row can state the outcome for host and guest side by side. The first table feeds
 * bookings by status and detail to the display mapper, the second feeds system messages to the
 * action mapper. Each row is run twice, once as the host and once as the guest. For messages the
 * viewer is also put into the user store, where that mapper looks up who is reading.
 */
import type { TypeMessage } from '@/core/enums/messages';

import { type User, userStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { ConversationActionType } from './ConversationActionType';
import {
  ConversationDetailsCtaType,
  conversationBookingUtils,
  MessageNavigationType,
} from './conversationBookingUtils';
import type { ChatBooking } from './getBookingForChat';

/**
 * Ids are text here, while the metadata below carries the host's as a number, so the comparison
 * has to work across both types.
 */
const HOST = '2';
const GUEST = '1';
const { Empty, PreApproved, Pending, Confirmed, Completed, Cancelled, CancelledAdminHost } = BookingStatuses;
const { Approved, Declined, Expired, InquiryExpired, PaymentFailed } = BookingStatuses;

/**
 * Gives a UTC time in the form '2031-07-05 02:00:00': the ISO text has its T replaced by a space,
 * and the cut at 19 characters drops the milliseconds and the Z. 36e5 is the milliseconds in an
 * hour.
 */
const hour = (from: number) =>
  new Date(Date.now() + from * 36e5).toISOString().replace('T', ' ').slice(0, 19);

type Details = {
  /** In hours from now. */
  end?: number;
  offer?: string;
  reviewedBy?: 'host' | 'guest';
  /**
   * Id of whoever asked for the open change.
   */
  changeBy?: string;
};

/**
 * Without details the booking ends two hours from now, so a confirmed one hasn't ended yet; a
 * negative end puts it in the past. A review by the guest lands in swimmer_review.
 */
const bookingOf = (status: BookingStatuses, { end = 2, offer, reviewedBy, changeBy }: Details = {}) =>
  ({
    status,
    end_datetime_utc: hour(end),
    booking_special_offer: offer ? { status: offer } : null,
    booking_update_request: changeBy ? { id: '9', requested_by: { id: changeBy } } : null,
    host_review: reviewedBy === 'host' ? '5' : null,
    swimmer_review: reviewedBy === 'guest' ? '5' : null,
  }) as ChatBooking;

// State, card, button. A star marks the card's coloured action.
const SHOWN: [BookingStatuses, Details, host: string, guest: string][] = [
  [
    Empty,
    {},
    'Inquiry | Review inquiry* viewInquiry | reviewInquiry',
    ' | View listing viewListing | requestToBook',
  ],
  [
    PreApproved,
    {},
    'Inquiry | View inquiry viewInquiry |',
    'Inquiry | View inquiry viewInquiry | finalizeBooking',
  ],
  [
    Pending,
    {},
    'Pending | View booking request* reviewBookingRequest | reviewBookingRequest',
    'Pending | View booking viewBooking |',
  ],
  [
    Pending,
    { changeBy: HOST },
    'Pending | View booking viewBooking |',
    'Pending | View booking viewBooking | bookingRespondToEdit',
  ],
  [
    Pending,
    { changeBy: GUEST },
    'Pending | View booking request* reviewBookingRequest | reviewBookingRequest',
    'Pending | View booking viewBooking |',
  ],
  [
    Approved,
    { changeBy: HOST },
    'Approved | View booking viewBooking |',
    'Approved | View booking viewBooking | bookingRespondToEdit',
  ],
  [Confirmed, {}, 'Confirmed | View booking viewBooking |', 'Confirmed | View booking viewBooking |'],
  [
    Confirmed,
    { end: -1, reviewedBy: 'guest' },
    'Recently Completed | View booking viewBooking | leaveReview',
    'Recently Completed | View booking viewBooking |',
  ],
  [
    Confirmed,
    { end: -1, changeBy: GUEST },
    'Recently Completed | View booking viewBooking | bookingRespondToEdit',
    'Recently Completed | View booking viewBooking | leaveReview',
  ],
  [
    Confirmed,
    { changeBy: HOST },
    'Confirmed | View booking viewBooking |',
    'Confirmed | View booking viewBooking | bookingRespondToEdit',
  ],
  [
    Confirmed,
    { offer: 'Pending' },
    'Special offers | Manage offer manageSpecialOffer |',
    'Special offers | View special offer viewSpecialOffer | reviewSpecialOffer',
  ],
  [
    Completed,
    { end: -99, reviewedBy: 'host', offer: 'Accepted' },
    'Completed | View booking viewBooking |',
    'Completed | View booking viewBooking | leaveReview',
  ],
  ...(
    [
      [Cancelled, 'Canceled | View booking viewBooking |'],
      [CancelledAdminHost, 'Canceled | View booking viewBooking |'],
      [Declined, 'Declined | View booking viewBooking |'],
      [Expired, 'Expired | View booking viewBooking |'],
      [InquiryExpired, 'Expired Inquiry | View listing viewListing |'],
      [PaymentFailed, 'Failed | View booking viewBooking |'],
      [Approved, 'nothing'],
    ] as const
  ).map(([status, both]): [BookingStatuses, Details, string, string] => [status, {}, both, both]),
];

/**
 * The viewer's id has to fit the role, since whether a change is one's own is decided by id.
 */
function describeShown(booking: ChatBooking, isHost: boolean) {
  const data = conversationBookingUtils.mapBookingToDisplayData(booking, isHost, isHost ? HOST : GUEST);
  if (!data) return 'nothing';
  // Numeric enums map back from value to name, which lets the tables show names.
  const card = `${data.cta}${data.shouldCtaUsePrimaryColor ? '*' : ''} ${ConversationDetailsCtaType[data.ctaType]}`;
  // reviewInquiry is 0, so a plain truth test would lose it.
  const action = data.action === undefined ? '' : ` ${ConversationActionType[data.action]}`;
  return `${data.stateLabel} | ${card} |${action}`;
}

test.each(SHOWN)(
  'what a conversation shows of a booking with status %s %j',
  (status, details, host, guest) => {
    const booking = bookingOf(status, details);
    expect([describeShown(booking, true), describeShown(booking, false)]).toEqual([host, guest]);
  },
);

/**
 * The test below recognises this very object by reference, so a spread copy of it counts as
 * different.
 */
const booked = { bookingId: '7', hostId: Number(HOST) };

test.each<[TypeMessage, object | undefined, host: string | undefined, guest: string | undefined]>([
  ['BookingInquiryCreated', booked, 'Review inquiry > inquiry 7', undefined],
  ['BookingPreApproved', booked, undefined, 'Finalize booking > booking 7'],
  ['BookingPreApproved', undefined, undefined, 'Finalize booking > booking 3'],
  ['BookingPreApproved', { bookingId: '7' }, undefined, 'Finalize booking > booking 7'],
  [
    'SpecialOfferCreated',
    { ...booked, specialOfferId: 4 },
    undefined,
    'Review special offer > specialOffer 7 4',
  ],
  ['SpecialOfferCreated', booked, undefined, undefined],
  ['SpecialOfferCreated', { ...booked, specialOfferId: null }, undefined, undefined],
  ['BookingRequestCreated', booked, 'View request > bookingRequestAccept 7', undefined],
  ['BookingEditRequestCreated', booked, 'Review edit request > bookingRespondToEdit 7', undefined],
  [
    'BookingCompleted',
    booked,
    'Leave a review > bookingLeaveReview 7',
    'Leave a review > bookingLeaveReview 7',
  ],
  ['BookingCanceled', booked, undefined, 'View booking > reservation 7'],
  ['BookingConfirmed', booked, undefined, undefined],
  ['RequestRefundMessage', booked, 'Tap here to initiate refund > refund 7', undefined],
  ['RequestRefundMessage', undefined, 'Tap here to initiate refund > refund 3', undefined],
])('the action under %s, about %j', (type, metadata, host, guest) => {
  // For a row with the booked object itself, the role passed in is turned round: the host, id 2,
  // gets isHost false, so that hostId from the metadata has to outweigh it. Other rows pass the
  // true role, which decides where no host is named.
  const describe = (id: string) => {
    userStore.setState({ user: { id } as User });
    // Two people can rent from each other, so whom the message names as its host comes first.
    const isHost = (id === HOST) !== (metadata === booked);
    // The guest is the sender in each row, which makes the host the receiver who answers the edit
    // request and the refund.
    const between = { senderId: GUEST, receiverId: HOST };
    const message = { type, bookingId: '3', ...between, metadata: (metadata ?? null) as never };
    const cta = conversationBookingUtils.mapMessageToMessageCTA(message, isHost);
    // The offer's id is left out where there is none, so '> booking 7' has no trailing gap.
    const target = cta && [MessageNavigationType[cta.navigateTo], cta.bookingId, cta.specialOfferId];
    return cta && `${cta.cta} > ${target?.filter(Boolean).join(' ')}`;
  };
  expect([describe(HOST), describe(GUEST)]).toEqual([host, guest]);
});
