/*
 * Switches between the two lists of a host's bookings. The chosen status is held by the caller.
 */
import { PillTabs } from '@/components/controls/PillTabs';
import type { HostBookingsInputStatus } from '@/core/graphql/generated';

/**
 * Pending requests belong to the "Upcoming" list, hence the longer label.
 */
const TABS: { label: string; value: HostBookingsInputStatus }[] = [
  { label: 'Pending & Upcoming', value: 'Upcoming' },
  { label: 'Past', value: 'Past' },
];

type Props = { status: HostBookingsInputStatus; setStatus(status: HostBookingsInputStatus): void };

/** The two lists of a host's bookings. */
export const ReservationStatusTabs = ({ status, setStatus }: Props) => (
  <PillTabs tabs={TABS} chosen={status} onChoose={setStatus} look="outlined" />
);
