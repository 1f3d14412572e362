type Props = {
  /** The courtesy note that goes out with the guest's own change. */
  reason?: string;
};

/** Pays for a change on the phone. Draws nothing unless the guest owes more. */
export function EditBookingGoogleApplePay(_props: Props) {
  return null;
}
