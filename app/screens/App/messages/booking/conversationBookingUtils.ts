/*
 * Decides what a conversation shows of its booking and which single action it offers the viewer.
 * One path maps a booking, with the viewer's role and id, to a label, a card and a button: a
 * pending special offer goes first, then the status decides, with open change requests and missing
 * reviews filling in the button. The other path looks up the type of a system message in a table,
 * works out who the viewer is to that message and returns a link or nothing. It reads the
 * signed-in user from the store, whereas the first path is handed the id.
 */
import { readSql } from '@/components/utils/time/readTime';
import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import { TypeMessage } from '@/core/enums/messages';
import { userStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import { readMetadata } from '@/screens/App/messages/records/readMetadata';
import { buttonToConversationActionMap, ConversationActionType } from './ConversationActionType';
import type { ChatBooking } from './getBookingForChat';
import { navigationCheckoutForInquiry } from './navigationCheckoutForInquiry';

/** What a press on the booking's card opens. */
export enum ConversationDetailsCtaType {
  viewBooking = 0,
  reviewBookingRequest = 1,
  viewListing = 2,
  viewInquiry = 3,
  viewSpecialOffer = 4,
  manageSpecialOffer = 5,
}

/** Where the action under a system message leads. */
export enum MessageNavigationType {
  booking = 0,
  inquiry = 1,
  specialOffer = 2,
  bookingRequestAccept = 3,
  bookingLeaveReview = 4,
  bookingRespondToEdit = 5,
  refund = 6,
  reservation = 7,
}

export type BookingDisplayData = {
  /** Empty for none. */
  stateLabel: string;
  cta: string;
  shouldCtaUsePrimaryColor: boolean;
  ctaType: ConversationDetailsCtaType;
  /** What the one button in the conversation does. */
  action?: ConversationActionType;
};

export type MessageCTA = {
  cta: string;
  navigateTo: MessageNavigationType;
  bookingId?: string;
  specialOfferId?: string;
};

type ShownBooking = Pick<
  ChatBooking,
  | 'status'
  | 'end_datetime_utc'
  | 'booking_special_offer'
  | 'booking_update_request'
  | 'host_review'
  | 'swimmer_review'
>;

const { viewBooking, reviewBookingRequest, viewListing, viewInquiry, viewSpecialOffer, manageSpecialOffer } =
  ConversationDetailsCtaType;

/**
 * Cards start uncoloured; emphasize makes a coloured copy where the host has something to decide.
 */
const show = (
  stateLabel: string,
  cta: string,
  ctaType: ConversationDetailsCtaType,
  action?: ConversationActionType,
): BookingDisplayData => ({ stateLabel, cta, ctaType, action, shouldCtaUsePrimaryColor: false });

const emphasize = (data: BookingDisplayData): BookingDisplayData => ({
  ...data,
  shouldCtaUsePrimaryColor: true,
});

const showBooking = (stateLabel: string, action?: ConversationActionType) =>
  show(stateLabel, 'View booking', viewBooking, action);

/** What a conversation says of its booking and offers to do about it. Nothing for a state that it doesn't know. */
function mapBookingToDisplayData(
  booking: ShownBooking | null | undefined,
  isHost: boolean,
  userId?: string,
): BookingDisplayData | undefined {
  if (!booking) return undefined;
  // Checked before the status, so a confirmed booking with a pending offer shows 'Special offers'.
  // An offer in another state, such as accepted, leaves the choice to the status.
  if (booking.booking_special_offer?.status === BookingSpecialOfferStatus.Pending) {
    return isHost
      ? show('Special offers', 'Manage offer', manageSpecialOffer)
      : show(
          'Special offers',
          'View special offer',
          viewSpecialOffer,
          ConversationActionType.reviewSpecialOffer,
        );
  }

  // Each side reviews for itself: a review by the guest takes the action away from the guest and
  // leaves it to the host.
  const ownReview = isHost ? booking.host_review : booking.swimmer_review;
  const review = ownReview ? undefined : ConversationActionType.leaveReview;

  const requester = booking.booking_update_request?.requested_by.id;
  const hasOpenChange = requester !== undefined;
  // Compared as text, so 2 and '2' match. Without a change, requester is undefined and can match a
  // missing userId, so this counts only together with hasOpenChange.
  const isOwnChange = String(requester) === String(userId);
  const answer = hasOpenChange && !isOwnChange ? ConversationActionType.bookingRespondToEdit : undefined;

  switch (booking.status) {
    case BookingStatuses.Empty:
      return isHost
        ? emphasize(show('Inquiry', 'Review inquiry', viewInquiry, ConversationActionType.reviewInquiry))
        : show('', 'View listing', viewListing, ConversationActionType.requestToBook);
    case BookingStatuses.PreApproved:
      return show(
        'Inquiry',
        'View inquiry',
        viewInquiry,
        isHost ? undefined : ConversationActionType.finalizeBooking,
      );
    // The test below holds when the change is the host's, whoever is looking: own for the host,
    // foreign for the guest. The guest then gets the button to respond and the host none. With a
    // change asked by the guest it fails, and the host sees the booking request as usual.
    case BookingStatuses.Pending:
      // A host may have answered with a change of their own.
      if (hasOpenChange && isOwnChange === isHost) return showBooking('Pending', answer);
      return isHost
        ? emphasize(
            show(
              'Pending',
              'View booking request',
              reviewBookingRequest,
              ConversationActionType.reviewBookingRequest,
            ),
          )
        : showBooking('Pending');
    // Without an open change, an approved booking gives nothing to show here.
    case BookingStatuses.Approved:
      return hasOpenChange ? showBooking('Approved', answer) : undefined;
    // A confirmed booking whose end has passed is labelled 'Recently Completed' while its status
    // is still Confirmed. An open change to answer outranks the review: an hour after the end,
    // with a change asked by the guest, the host gets bookingRespondToEdit and the guest
    // leaveReview.
    case BookingStatuses.Confirmed: {
      const hasEnded = readSql(booking.end_datetime_utc) < Date.now();
      return showBooking(
        hasEnded ? 'Recently Completed' : 'Confirmed',
        answer ?? (hasEnded ? review : undefined),
      );
    }
    case BookingStatuses.Completed:
      return showBooking('Completed', review);
    case BookingStatuses.Cancelled:
    case BookingStatuses.CancelledAdmin:
    case BookingStatuses.CancelledAdminHost:
    case BookingStatuses.CancelledAdminGuest:
      return showBooking('Canceled');
    case BookingStatuses.Declined:
      return showBooking('Declined');
    case BookingStatuses.Expired:
      return showBooking('Expired');
    case BookingStatuses.InquiryExpired:
      return show('Expired Inquiry', 'View listing', viewListing);
    case BookingStatuses.PaymentFailed:
      return showBooking('Failed');
    // A status without a case yields nothing, so a new one stays invisible until it is added
    // above.
    default:
      return undefined;
  }
}

/**
 * Without 'for' the action is meant for both sides; 'receiver' is whoever didn't send the message.
 */
type Lead = { cta: string; navigateTo: MessageNavigationType; for?: 'host' | 'guest' | 'receiver' };

const LEADS: Partial<Record<TypeMessage, Lead>> = {
  [TypeMessage.BookingInquiryCreated]: {
    cta: buttonToConversationActionMap[ConversationActionType.reviewInquiry],
    navigateTo: MessageNavigationType.inquiry,
    for: 'host',
  },
  [TypeMessage.BookingPreApproved]: {
    cta: buttonToConversationActionMap[ConversationActionType.finalizeBooking],
    navigateTo: MessageNavigationType.booking,
    for: 'guest',
  },
  [TypeMessage.SpecialOfferCreated]: {
    cta: 'Review special offer',
    navigateTo: MessageNavigationType.specialOffer,
    for: 'guest',
  },
  [TypeMessage.BookingRequestCreated]: {
    cta: 'View request',
    navigateTo: MessageNavigationType.bookingRequestAccept,
    for: 'host',
  },
  [TypeMessage.BookingEditRequestCreated]: {
    cta: buttonToConversationActionMap[ConversationActionType.bookingRespondToEdit],
    navigateTo: MessageNavigationType.bookingRespondToEdit,
    for: 'receiver',
  },
  // The page of what a host has called off lets its guest choose the refund.
  [TypeMessage.BookingCanceled]: {
    cta: 'View booking',
    navigateTo: MessageNavigationType.reservation,
    for: 'guest',
  },
  [TypeMessage.BookingCompleted]: {
    cta: buttonToConversationActionMap[ConversationActionType.leaveReview],
    navigateTo: MessageNavigationType.bookingLeaveReview,
  },
  [TypeMessage.RequestRefundMessage]: {
    cta: 'Tap here to initiate refund',
    navigateTo: MessageNavigationType.refund,
    for: 'host',
  },
};

type CallingMessage = Pick<MessageEntity, 'type' | 'bookingId' | 'senderId' | 'receiverId' | 'metadata'>;

/**
 * The action under a system message, for whom it is meant. Where the message doesn't name the host, the viewer is what
 * they are in the conversation.
 */
function mapMessageToMessageCTA(message: CallingMessage, isHost: boolean): MessageCTA | undefined {
  const lead = LEADS[message.type];
  if (!lead) return undefined;

  const metadata = readMetadata(message);
  const specialOffer = metadata?.__typename === 'SpecialOfferMessageMetadata' ? metadata : undefined;
  // Both kinds of metadata can name the host and the booking, so the rest reads them through this
  // one value; metadata of another kind counts as none.
  const about = metadata?.__typename === 'BookingMessageMetadata' ? metadata : specialOffer;
  // Only a host is ever asked for a refund.
  const isRefund = lead.navigateTo === MessageNavigationType.refund;
  // Where no host is named, the receiver of a refund request stands in; for other messages hostId
  // stays empty and the role decides.
  const hostId = about?.hostId ?? (isRefund ? message.receiverId : undefined);
  const userId = userStore.getState().user?.id;
  // A named host outweighs the isHost that was passed in. With hostId 2 and user '2' the viewer is
  // the host even if isHost is false.
  const isForHost = hostId == null ? isHost : String(hostId) === userId;
  const viewer = { host: isForHost, guest: !isForHost, receiver: String(message.senderId) !== userId };
  if (lead.for && !viewer[lead.for]) return undefined;
  const specialOfferId = specialOffer?.specialOfferId;
  // The link to an offer needs its id; without one there is no action.
  if (lead.navigateTo === MessageNavigationType.specialOffer && !specialOfferId) return undefined;

  // The booking named in the metadata goes before the message's own: with 7 there and 3 on the
  // message, 7 is opened. Without either there is nothing to open.
  const bookingId = about?.bookingId ?? message.bookingId;
  if (bookingId == null) return undefined;
  return {
    cta: lead.cta,
    navigateTo: lead.navigateTo,
    bookingId: String(bookingId),
    specialOfferId: specialOfferId ? String(specialOfferId) : undefined,
  };
}

/**
 * canCreateSpecialOffer is false once there is an offer in any state, an expired one included, and
 * while the booking is pending.
 */
export const conversationBookingUtils = {
  mapBookingToDisplayData,
  mapMessageToMessageCTA,
  /**
   * Whether the sheet of an inquiry offers to make a special offer. For the conversation itself, the server decides.
   */
  canCreateSpecialOffer: (booking: Pick<ChatBooking, 'status' | 'booking_special_offer'>) =>
    !booking.booking_special_offer && booking.status !== BookingStatuses.Pending,
  navigationCheckoutForInquiry,
};
