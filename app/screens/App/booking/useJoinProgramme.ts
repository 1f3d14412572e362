/*
 * Takes a guest from a partner's programme to its booking. A priced programme goes on to the
 * checkout with the survey's answers, while a free one is booked at once, and isJoining tells when
 * that call is under way.
 */
import { CommonActions } from '@react-navigation/native';
import { useAppNavigation } from '@/components';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { useBookListing } from '@/domain/booking-submission/useBookListing';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { Partnership } from '@/domain/partnerships/Partnership';

/** The last step into a partner's programme: the checkout, or the booking itself where there is nothing to pay. */
export function useJoinProgramme(listing: BookedListing | undefined, lfl?: string) {
  const navigation = useAppNavigation();
  const { loading, bookPartnershipCallback } = useBookListing({ listing, isPartnershipListing: true, lfl });

  function join(
    { isPriced, submitCaption }: Partnership,
    params: BookingFlowParams,
    surveyResponse?: Record<string, string>,
  ) {
    if (isPriced) {
      // The flag and the caption come after the received parameters, so they win over older
      // values.
      const paid = { ...params, isPaidPartnership: true, surveyResponse, submitCaption };
      return navigation.dispatch(CommonActions.navigate('BookingDetailsScreen', paid));
    }
    // Just the time and the answers go into a free booking; other parameters are not passed on.
    const { selectedDate, startTime, endTime } = params;
    void bookPartnershipCallback({ selectedDate, startTime, endTime, surveyResponse });
  }
  return { join, isJoining: loading };
}
