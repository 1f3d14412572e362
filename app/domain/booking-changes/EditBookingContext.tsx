import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useContext, useRef, useState } from 'react';
import { HostExitChangeRequestNeverMindEnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useUserStore } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import type { GuestCounts } from '@/domain/bookings/guests/guestRows';
import { getListingAmenitiesDetails } from '@/domain/listings/amenities/getListingAmenitiesDetails';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { isStillSaved } from '@/domain/payments/cards/isStillSaved';
import { payOnce } from '@/domain/payments/paymentLock';
import { isWallet } from '@/domain/payments/pseudoSources';
import { isHostOf } from '@/domain/reservations/isHostOf';
import { getAcceptedOffer } from '@/domain/reservations/specialOffer';
import { buildChangeInput } from './buildChangeInput';
import { EditBookingState } from './EditBookingState';
import type { StatusSheetContent, TimeEdits } from './EditBookingValue';
import {
  type BookingInfo,
  bookingEditInfo,
  guestPassQuery,
  originalPricingSummary,
} from './editBookingDocuments';
import { offerAmenities } from './offerAmenities';
import { haveSameTimes, readBookedConfig, readRequestedConfig, readStartTime } from './readConfigs';
import { describeSuccess } from './sending/describeSuccess';
import type { ShownPrice } from './sending/shownPrice';
import { useSendChange } from './sending/useSendChange';

type Props = {
  /** Without it nothing is loaded. */
  bookingId?: string | number | null;
  /** Called when the flow ends, with whether the booking was changed. It closes by itself, so nobody navigates back. */
  backAction?(hasChanged: boolean): void;
  /** The requested values are those from before the latest change. */
  isLastEdit?: boolean;
  /** The host changes the booking to refund a part of it. */
  isFromRefund?: boolean;
  children?: ReactNode;
};

/** Outside a change its actions do nothing. */
export const useEditBookingContext = () => useContext(EditBookingState);

/** Holds the change of one booking while its guest or host puts it together, and sends it. */
export function EditBookingContext({ bookingId, backAction, isLastEdit, isFromRefund, children }: Props) {
  const flow = use(NavigationContext);
  const userId = useUserStore((state) => state.user?.id);
  const cards = useUserStore((state) => state.paymentMethods);
  const [pendingGuestEdits, setPendingGuestEdits] = useState<GuestCounts>();
  const [pendingTimeEdits, setPendingTimeEdits] = useState<TimeEdits>();
  const [pendingAmenityEdits, setPendingAmenityEdits] = useState<string[]>();
  const [chosenMethod, setSelectedPaymentMethod] = useState<CheckoutPaymentMethod>();
  const [statusSheet, setStatusSheet] = useState<StatusSheetContent>();
  const [offeredDiscount, setHostDiscount] = useState<number>();
  const [courtesyNote, setCourtesyNote] = useState<string>();
  const [specialPrice, setSpecialOfferPrice] = useState<number>();
  const canPay = chosenMethod && (isWallet(chosenMethod) || isStillSaved(chosenMethod, cards));
  const selectedPaymentMethod = canPay ? chosenMethod : undefined;
  // A ref, so that a sheet drawn before the change went through reads the latest value, too.
  const hasChanged = useRef(false);

  const id = Number(bookingId);
  const loaded = useQuery(bookingEditInfo, {
    variables: { bookingId: id },
    skip: !bookingId,
    // The price shown is always the latest. Beside it, an outdated request from the cache must not stay.
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const booking = loaded.data?.reservationDetails ?? undefined;
  const listing = booking?.pool;
  const currentUserIsHost = !!booking && isHostOf({ user: booking.user, poolPrivate: booking.pool }, userId);
  const original = useQuery(originalPricingSummary, {
    variables: {
      // A lifeguard is part of the guest's price alone, and a monitor of the host's, as in the price of the change.
      data: { booking_id: id, include_display_sections: false, display_for_host: currentUserIsHost },
    },
    skip: !booking,
    fetchPolicy: 'no-cache',
    // The pieces that show a price also say when it is missing.
    context: ownErrors.context,
    notifyOnNetworkStatusChange: true,
  });
  const pass = useQuery(guestPassQuery, {
    variables: { guestPassId: Number(booking?.guest_pass_id) },
    skip: !booking?.guest_pass_id,
    // An earlier change, or another booking, has taken hours since.
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });

  const bookingConfig = booking && readBookedConfig(booking);
  const localPendingBookingConfig = bookingConfig && {
    ...bookingConfig,
    ...pendingGuestEdits,
    ...pendingTimeEdits,
  };
  // The host offers it for another time, and may have set the booked one again since.
  const isMoved = !!pendingTimeEdits && !haveSameTimes(pendingTimeEdits, bookingConfig);
  const hostDiscount = isMoved ? offeredDiscount : undefined;
  const wantedStart =
    booking && localPendingBookingConfig && readStartTime(booking, localPendingBookingConfig);
  const offered = useQuery(getListingAmenitiesDetails, {
    variables: { id: Number(listing?.id), bookingStartTime: wantedStart },
    // A host knows what can still be prepared.
    skip: !listing || !wantedStart || currentUserIsHost,
    fetchPolicy: 'network-only',
    context: ownErrors.context,
  });

  const availableAmenities = offerAmenities({
    enabled: listing?.enabled_premium_amenities ?? [],
    atStart: wantedStart ? offered.data?.poolPublic?.enabled_premium_amenities : undefined,
    current: booking?.current_premium_amenities ?? [],
  });
  const filteredPendingAmenityEdits = pendingAmenityEdits?.filter((each) =>
    availableAmenities.some((amenity) => amenity.id === each),
  );
  const mutationVariables = buildChangeInput({
    booking,
    config: localPendingBookingConfig,
    pendingGuestEdits,
    pendingTimeEdits,
    filteredPendingAmenityEdits,
    hostDiscount,
    currentUserIsHost,
    selectedPaymentMethod,
  });

  // What is loaded after a change was begun, nobody may have read. A guest's own unpaid request belongs to theirs.
  const [begun, setBegun] = useState<BookingInfo>();
  const isBegun = currentUserIsHost && !!mutationVariables;
  if (isBegun !== !!begun) setBegun(isBegun ? booking : undefined);

  const isOffer = currentUserIsHost && !!getAcceptedOffer(booking);
  const specialOfferPrice = isOffer ? (specialPrice ?? readAgreedPrice(booking)) : undefined;

  const { send, isSending } = useSendChange(setStatusSheet, () => handleBackAction(true));
  const guestPass = pass.data?.guestPass ?? undefined;

  function handleBackAction(isAnswered = false) {
    backAction?.(isAnswered || hasChanged.current);
    flow?.goBack();
  }

  async function submitChangeRequest(courtesyNote?: string, price?: ShownPrice) {
    if (!booking || !mutationVariables) return;
    const input = {
      ...mutationVariables,
      // A wallet pays through its own button. One that is still selected here has nothing to pay.
      ...(mutationVariables.is_apple_google_pay && { is_apple_google_pay: false }),
      reschedule_message: courtesyNote,
      special_offer_price: specialOfferPrice,
    };
    const answer = await send(input, begun ?? booking, price);
    const success = answer && describeSuccess(answer, isOffer);
    if (!success) return;
    hasChanged.current = true;
    setStatusSheet({ ...success, onPress: () => handleBackAction() });
  }

  async function submitChangeRequestWithApplePay(courtesyNote?: string) {
    if (!booking || !mutationVariables) return undefined;
    const answer = await send({ ...mutationVariables, reschedule_message: courtesyNote }, booking);
    if (answer) hasChanged.current = true;
    return answer;
  }

  function exitWithoutSaving() {
    const left = { bookingId, ...getBookingPassTrackingAttributes(booking, guestPass) };
    if (currentUserIsHost) {
      const enteredFrom = HostExitChangeRequestNeverMindEnteredFrom.ChangeRequest;
      SegmentService.client?.hostExitChangeRequestNeverMind({ ...left, enteredFrom });
    } else SegmentService.client?.guestExitChangeRequest(left);
    flow?.goBack();
  }

  return (
    <EditBookingState
      value={{
        loading: loaded.loading,
        refetch() {
          loaded.reload();
          original.reload();
        },
        bookingId: bookingId ?? undefined,
        booking,
        bookingConfig,
        pendingGuestEdits,
        setPendingGuestEdits,
        pendingTimeEdits,
        setPendingTimeEdits,
        pendingAmenityEdits,
        filteredPendingAmenityEdits,
        setPendingAmenityEdits,
        originalPricingLoading: original.loading,
        originalPricing: original.data?.pricingSummary,
        selectedPaymentMethod,
        setSelectedPaymentMethod,
        statusSheet,
        setStatusSheet,
        courtesyNote,
        setCourtesyNote,
        submitChangeRequest: (courtesyNote, price) => payOnce(() => submitChangeRequest(courtesyNote, price)),
        currentUserIsHost,
        hasEdits: !!mutationVariables,
        hostDiscount,
        setHostDiscount,
        exitWithoutSaving,
        requestedBookingConfig:
          booking &&
          readRequestedConfig(booking, booking[isLastEdit ? 'last_change_request' : 'edited_fields']),
        mutationVariables,
        guestIsUsingAppleGooglePay: isWallet(selectedPaymentMethod),
        submitChangeRequestWithApplePay,
        handleBackAction,
        localPendingBookingConfig,
        editInProgress: isSending,
        specialOfferPrice,
        setSpecialOfferPrice,
        guestPass,
        editedFields: booking?.edited_fields,
        lastChangeRequest: booking?.last_change_request,
        isFromRefund,
        availableAmenities,
        // Nobody says which can still be prepared at a space that is off the market.
        areAmenitiesKnown: !!offered.data?.poolPublic,
      }}
    >
      {children}
    </EditBookingState>
  );
}

/**
 * What a host begins with who changes a special offer: it may have changed since it was made. Where the guest has asked
 * for another visit, the server knows what the host's answer costs.
 */
function readAgreedPrice(booking?: BookingInfo) {
  const isAskedByGuest = booking?.booking_update_request?.requested_by.id === booking?.user.id;
  return isAskedByGuest ? undefined : (booking?.edited_fields ?? booking)?.reservation_price;
}
