import { PanelItem } from './PanelItem';

/** What the guests come for. */
export const BookingReasonReservationDetails = ({ reason }: { reason?: string | null }) => (
  <PanelItem title="Reason for Booking">{reason}</PanelItem>
);
