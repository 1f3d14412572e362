/*
 * Holds the GraphQL documents that read and change a listing's schedule, along with types derived
 * from the generated ones. The detailed query and the save mutation share a fragment for the days,
 * so a successful save brings back the schedule in the same form as a fresh load. Results are told
 * apart by `__typename`.
 */
import type {
  DayScheduleFragment,
  DeleteUnavailabilityEventMutation,
  DeleteUnavailabilityEventMutationVariables,
  DetailedScheduleForListingQuery,
  DetailedScheduleForListingQueryVariables,
  SaveListingAvailabilityOverrideMutation,
  SaveListingAvailabilityOverrideMutationVariables,
  SummaryScheduleForListingQuery,
  SummaryScheduleForListingQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * A union of the possible outcomes. The types below are cut out of it, so they follow the
 * generated code when the mutation's selection changes.
 */
type SaveAnswer = SaveListingAvailabilityOverrideMutation['saveListingAvailabilityOverride'];
/**
 * Narrowed by `__typename`, which DetailedSchedule then drops, so that the type describes just the
 * schedule's data.
 */
type Success = Extract<SaveAnswer, { __typename: 'SaveListingAvailabilityOverrideResponse' }>;

/** The availability, prices, bookings and blocks of the selected days. */
export type DetailedSchedule = Omit<Success, '__typename'>;
/** Its `date` is a heading, such as "Monday, June 21". Days on which nothing happens are left out. */
export type ScheduleDay = DetailedSchedule['schedules'][number];
/** A booking if it has a `bookingId`, otherwise blocked hours. */
export type ScheduleEvent = ScheduleDay['events'][number];
/**
 * Arrives as data and not as a request error, so code that looks only at `error` would take it for
 * a success.
 */
export type OverlappingBookingError = Extract<SaveAnswer, { __typename: 'OverlappingBookingError' }>;
export type OverrideInput = SaveListingAvailabilityOverrideMutationVariables['input'];
export type OverrideAnswer = SaveAnswer;

/**
 * Has to stay above the documents that interpolate it, because their templates are evaluated as
 * soon as the module loads.
 */
const daySchedule: TypedDocumentNode<DayScheduleFragment> = gql`
  fragment DaySchedule on DaySchedule {
    date
    events {
      from
      to
      bookingId
      bookingGuest { fullName avatar }
      totalGuests
      unavailabilityEventId
      isAllDay
      isEditable
      calendarName
    }
  }
`;

/**
 * One flat entry per day, for the month view. Its `priceModifier` is the field that a price save
 * overwrites in the loaded summaries.
 */
export const summaryScheduleForListing: TypedDocumentNode<
  SummaryScheduleForListingQuery,
  SummaryScheduleForListingQueryVariables
> = gql`
  query summaryScheduleForListing($input: GetSummaryScheduleForListingInput!) {
    summaryScheduleForListing(input: $input) {
      ... on GetSummaryScheduleForListingResponse {
        summaries { day status priceModifier hasBookings unavailabilitySource }
      }
    }
  }
`;

/**
 * Selects the same fields as the success branch of the save mutation. DetailedSchedule is derived
 * from that branch, so a field added to only one of them would make the two differ.
 */
export const detailedScheduleForListing: TypedDocumentNode<
  DetailedScheduleForListingQuery,
  DetailedScheduleForListingQueryVariables
> = gql`
  query detailedScheduleForListing($input: GetDetailScheduleForListingInput!) {
    detailedScheduleForListing(input: $input) {
      ... on GetDetailScheduleForListingResponse {
        availabilityStatus
        bookingStatus
        availabilityEvents { day priceModifier }
        schedules { ...DaySchedule }
      }
    }
  }
  ${daySchedule}
`;

/**
 * Setting and clearing a price both go through this mutation. An overlap returns the bookings and
 * the blocked period involved, without a schedule, so there are no new days to show in that case.
 */
export const saveListingAvailabilityOverride: TypedDocumentNode<
  SaveListingAvailabilityOverrideMutation,
  SaveListingAvailabilityOverrideMutationVariables
> = gql`
  mutation saveListingAvailabilityOverride($input: SaveListingAvailabilityOverrideInput!) {
    saveListingAvailabilityOverride(input: $input) {
      ... on SaveListingAvailabilityOverrideResponse {
        availabilityStatus
        bookingStatus
        availabilityEvents { day priceModifier }
        schedules { ...DaySchedule }
      }
      ... on OverlappingBookingError {
        bookings { id from to }
        unavailabilityEvent { from to }
      }
    }
  }
  ${daySchedule}
`;

/**
 * Reports only whether it succeeded. Unlike the save mutation it returns no schedule, so the days
 * have to be loaded separately.
 */
export const deleteUnavailabilityEvent: TypedDocumentNode<
  DeleteUnavailabilityEventMutation,
  DeleteUnavailabilityEventMutationVariables
> = gql`
  mutation deleteUnavailabilityEvent($id: ID!) {
    deleteUnavailabilityEvent(id: $id) {
      ... on MutationResult { succeeded }
    }
  }
`;
