/*
 * Holds the reasons offered for cancelling a booking and for a refund, one list for the host and
 * one for the guest. The flags on a reason, not its wording, say what has to follow once it is
 * picked.
 */
import type { Reason } from '@/components/reasons/Reason';

/** The server is told the label. */
export type CancelReason = Reason & {
  /** Asks for an explanation in the person's own words. */
  requiresInput?: boolean;
  /** The host turns to the guest instead of leaving a note. */
  askingToCancel?: boolean;
};

type ReasonsByRole = { readonly host: readonly CancelReason[]; readonly guest: readonly CancelReason[] };

/**
 * One object shared by all four lists, so a change to it shows in each of them.
 */
const OTHER: CancelReason = { label: 'Other', requiresInput: true, mustBeLast: true };

/**
 * Test `requiresInput` rather than the label: the host's technical issue asks for an explanation
 * too, not just "Other". "Bad weather" stands in both lists, so a label alone doesn't tell who
 * cancelled.
 */
export const bookingCancelReasons: ReasonsByRole = {
  host: [
    { label: 'I need the space for personal use' },
    { label: 'My space needs repairs/maintenance' },
    { label: 'Reservation is too last minute' },
    { label: "I'm not ready to host yet" },
    { label: 'Bad weather' },
    { label: "I cannot accommodate the guest's needs" },
    { label: 'I am uncomfortable with the guest' },
    { label: 'My guest needs to cancel', askingToCancel: true },
    { label: 'There’s a technical issue with Lagunex', requiresInput: true },
    OTHER,
  ],
  guest: [
    { label: 'Decided to do a different activity' },
    { label: 'Bad weather' },
    { label: 'My host was unresponsive' },
    { label: 'I had a negative interaction with the host' },
    { label: 'Location was too far away' },
    { label: 'The listing does not meet my needs' },
    { label: 'Not everyone in our group could attend' },
    OTHER,
  ],
};

/**
 * Weather reads "Inclement weather" here and "Bad weather" above; these are different texts to
 * whoever compares labels.
 */
export const refundRasons: ReasonsByRole = {
  host: [
    { label: 'Miscommunication' },
    { label: 'Inclement weather' },
    { label: 'Listing was not prepared for Guest' },
    { label: 'Maintenance issue' },
    { label: 'Could not fulfill reservation time' },
    OTHER,
  ],
  guest: [
    { label: 'Property Inaccessible' },
    { label: 'Inclement weather' },
    { label: 'Listing was not properly prepared' },
    { label: 'Maintenance issue' },
    { label: 'Poor Host behavior' },
    { label: 'Fewer Guests than Reserved' },
    OTHER,
  ],
};
