/*
 * Sends the guest's message through a mutation and puts the conversation in the place of the
 * inquiry. sendInquiry passes through sign-in and the chat's rules before submit runs. On success
 * submit clears the draft, reports to analytics in the background and navigates. On failure it
 * returns before any of that, so the draft stays, and explainFailure picks the words the guest
 * sees.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { ToastTypes, useSubmit } from '@/components';
import { findCover } from '@/components/image/findCover';
import { sumGuests } from '@/components/utils/sumGuests';
import { toUtcMidnight } from '@/components/utils/time/serverTimes';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { BookingInquiryMutation, BookingInquiryMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { ownErrors } from '@/core/graphql/ownErrors';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { whereabouts } from '@/core/navigation/whereabouts';
import { getCheckoutId, getRole } from '@/core/session/storedValues';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { showToast } from '@/core/toast/showToast';
import { afterChatRules } from '@/domain/account/gate/afterChatRules';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { getBookingDateTime } from '@/domain/bookings/getBookingDateTime';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { listingUtils } from '@/domain/listings/listingUtils';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { useInquiryDrafts } from './inquiryDrafts';
import type { InquiryPrice } from './useInquiryPrice';

type Inquiry = { listing: BookedListing; visit: BookingConfig; price: InquiryPrice; message: string };

/**
 * The second sentence holds because the draft is cleared after a confirmed send and not before.
 */
const FAILED = 'Your message did not go out. It is still here: please try again.';
const UNCERTAIN =
  'We cannot tell whether your message went out. Please look under Chat before you send it again.';

/** Sends the guest's question, and leads on to the conversation in which the host answers. */
export function useSendInquiry(inquiry: Inquiry) {
  const { listing } = inquiry;
  const navigation = useNavigation();
  const { searchId } = useSearchAnalytics();
  const { onNeedsAuthOrCompletion } = useNeedsAuth();
  const [send] = useMutation(bookingInquiry, ownErrors);

  const [submit, isSending] = useSubmit(async (isInFront) => {
    const { data, error } = await send({ variables: { data: toInput(inquiry) } });
    // A reply without the inquiry counts as a failure, even when no error came with it.
    if (!data?.bookingInquiry) return showError(explainFailure(error));

    useInquiryDrafts.getState().keep(listing.id, undefined);
    // Not awaited, so that slow analytics can't hold up the conversation. The message has gone out
    // by now, so a failed report is logged and not shown to the guest.
    trackInquiry(data.bookingInquiry, { ...inquiry, searchId: searchId.current }).catch(Logger.ddReport);

    const { id, firstname, formatted_name, img_url } = listing.user;
    // Asked after the wait for the server, since the guest may have moved to another screen in the
    // meantime.
    if (!isInFront())
      showToast({ type: ToastTypes.API_SUCCESS, text1: `Your message is with ${firstname}.` });
    // "Ana Lima" with the first name "Ana" leaves "Lima". Where both names are equal the last name
    // is empty, and a formatted name that does not contain the first name is used whole.
    const lastName = formatted_name.replace(firstname, '').trim();
    const host = { id, firstName: firstname, lastName, imageUrl: img_url ?? '' };
    // Replaces the inquiry instead of covering it, so going back from the conversation does not
    // lead to a form whose message has already been sent.
    navigation.dispatch(StackActions.replace('ConversationScreen', { receivers: [host] }));
  });

  return {
    isSending,
    /**
     * A visitor signs in on the way, and accepts the chat's rules. The message goes out once this screen is back in
     * front.
     */
    sendInquiry: () =>
      onNeedsAuthOrCompletion(async () => {
        // Completion may be reported while the sign-in is still showing. Without this wait the
        // chat's rules could open on top of it.
        await whereabouts.when(() => !whereabouts.isSigningIn());
        afterChatRules(listing, submit);
      }),
  };
}

/**
 * The order matters. A refusal is a definite answer, and the server's own words explain it best.
 * Of the other errors, those after which the request may still take effect must not invite a
 * second try, or the host could get the message twice.
 */
function explainFailure(error: unknown) {
  if (isServerRefusal(error)) return getErrorMessage(error);
  return mayStillHappen(error) ? UNCERTAIN : FAILED;
}

const bookingInquiry: TypedDocumentNode<BookingInquiryMutation, BookingInquiryMutationVariables> = gql`
  mutation bookingInquiry($data: BookingInquiryInput!) {
    bookingInquiry(data: $data) {
      message { id message }
    }
  }
`;

/**
 * Builds the mutation's input. The day and the hours are optional, so a guest can ask before
 * choosing a time.
 */
function toInput({ listing, visit, message }: Inquiry) {
  // Joins the chosen day with an hour on the listing's own clock, not the phone's. An empty result
  // becomes undefined, which JSON leaves out of the request.
  const at = (hours?: number) =>
    getBookingDateTime(visit.selectedDate, hours, listing.time_zone) || undefined;
  return {
    pool_id: Number(listing.id),
    message: message.trim(),
    date: visit.selectedDate || undefined,
    start_datetime: at(visit.startTime),
    end_datetime: at(visit.endTime),
    adult_guests: visit.adults,
    child_guests: visit.children,
    infant_guests: visit.infants,
    pet_guests: visit.pets,
  };
}

/**
 * Carries no message text, because analytics takes that from the server's reply.
 */
type SentInquiry = { listing: BookedListing; visit: BookingConfig; price: InquiryPrice; searchId: string };

/** Tells analytics that a guest has written to a host. */
async function trackInquiry(
  { message }: BookingInquiryMutation['bookingInquiry'],
  { listing, visit, price, searchId }: SentInquiry,
) {
  const { user } = userStore.getState();
  SegmentService.trackMessageSent({
    senderFirstName: user?.firstname,
    email: user?.email,
    isHost: (await getRole()) === 'Host',
  });

  const { selectedDate } = visit;
  const { adults, children, infants, pets } = partyOf(visit);
  // Without a client the arguments are not evaluated either, so the checkout id is not read. An
  // inquiry without times has no subtotal, and both amounts then go out as 0.
  SegmentService.client?.userSubmittedContactHostRequest({
    checkoutId: await getCheckoutId(),
    searchId,
    listingId: listing.id,
    listingTitle: listing.title,
    listingCity: listing.city,
    listingState: listing.state,
    roomId: message.id,
    messageId: message.id,
    messageText: message.message,
    bookingStartTime: visit.startTime,
    bookingEndTime: visit.endTime,
    bookingNumAdults: adults,
    bookingNumChildren: children,
    bookingNumInfants: infants,
    bookingNumPets: pets,
    bookingTotalGuests: sumGuests(visit),
    bookingsubtotal: price.subtotal ?? 0,
    bookingTotalPrice: price.subtotal ?? 0,
    dateSelected: selectedDate ? toUtcMidnight(selectedDate) : null,
    globalListingType: listingUtils.mapListingTypeToTrackingProperty(listing.listingType.name),
    listingCoverPhotoUrl: findCover(listing.images)?.url,
    listingPrice: price.unitPrice,
    listingPriceType: pricingSchemeUtils.mapPricingSchemeToTrackingType(
      listing.currentPoolPrice?.pricing_scheme,
    ),
  });
}
