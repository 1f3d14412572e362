/*
 * Shows the offer of a lifeguard to the guest and of a monitor to the host, each on offer and
 * booked, with the sheet that requests a monitor and the lifeguard's welcome. Both services draw
 * on the same OFFER, so their demos differ by component and flag, not by data. Requesting from the
 * two detail rows does nothing, while the sheet is opened by a button through its ref and does
 * make its request.
 */
import { useRef } from 'react';
import { Button, type SheetHandle } from '@/components';
import type { ServiceAvailability } from '@/domain/reservations/serviceDocuments';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { LifeguardBenefit } from '@/screens/App/reservations/lifeguard/LifeguardBenefit';
import { LifeguardWelcome } from '@/screens/App/reservations/lifeguard/LifeguardWelcome';
import { RequestMonitorSheet } from '@/screens/App/reservations/services/RequestMonitorSheet';
import { ReservationDetailsLifeguard } from '@/screens/App/reservations/services/ReservationDetailsLifeguard';
import { ReservationDetailsMonitor } from '@/screens/App/reservations/services/ReservationDetailsMonitor';

/**
 * An available slot with a provider and a price of 84. It can serve lifeguard and monitor alike
 * because both take this one type; an edit here therefore shows in the two detail rows and in the
 * monitor's sheet.
 */
const OFFER: ServiceAvailability = {
  __typename: 'ServiceAvailability',
  available: true,
  service: {
    __typename: 'ServiceTimeSlot',
    timeSlotId: '1',
    timeSlotDateAndTime: '2031-07-04T20:00:00Z',
    providerId: '1',
    providerFirstName: 'Jamal',
    providerLastName: 'Greer',
    price: 84,
  },
};

export const services: Exhibit[] = [
  {
    name: 'ReservationDetailsLifeguard',
    from: '@/screens/App/reservations/services/ReservationDetailsLifeguard',
    use: "On a guest's coming booking: the offer of a lifeguard, or who it is.",
    // The offer is passed even when booked, since the provider's name comes from there. `isBooked`
    // goes into a template string because a boolean can't be a React key.
    Demo: () =>
      [false, true].map((isBooked) => (
        <Specimen key={`${isBooked}`} caption={isBooked ? 'isBooked' : 'on offer'}>
          <ReservationDetailsLifeguard lifeguardInfo={OFFER} isBooked={isBooked} onRequest={ignore} />
        </Specimen>
      )),
  },
  {
    name: 'ReservationDetailsMonitor',
    from: '@/screens/App/reservations/services/ReservationDetailsMonitor',
    use: 'The same for its host, whom a monitor spares the way there.',
    // Mirrors the lifeguard's demo, except that the same offer goes in as `monitorInfo`.
    Demo: () =>
      [false, true].map((isBooked) => (
        <Specimen key={`${isBooked}`} caption={isBooked ? 'isBooked' : 'on offer'}>
          <ReservationDetailsMonitor monitorInfo={OFFER} isBooked={isBooked} onRequest={ignore} />
        </Specimen>
      )),
  },
  {
    name: 'RequestMonitorSheet',
    from: '@/screens/App/reservations/services/RequestMonitorSheet',
    use: 'Names the price of a monitor and requests one. There is no booking here, so it fails.',
    Demo: MonitorSheet,
  },
  {
    name: 'LifeguardWelcome',
    from: '@/screens/App/reservations/lifeguard/LifeguardWelcome',
    use: 'Heads the offer of a lifeguard. Each LifeguardBenefit says what there is in it for the guest.',
    // The welcome and one benefit are put together by hand here, as the welcome doesn't take the
    // benefits as props.
    Demo: () => (
      <>
        <LifeguardWelcome name="Marina" />
        <LifeguardBenefit icon="Eye" description="Eyes on the water for your whole booking" />
      </>
    ),
  },
];

/**
 * Given as `onRequest` to both detail rows. As nothing changes `isBooked`, a press leaves the row
 * on offer.
 */
function ignore() {}

/**
 * Passes the booking id 0, which belongs to no booking. Pressing the request in the sheet is thus
 * a way to see how it deals with a failure.
 */
function MonitorSheet() {
  // The one handle for the sheet: the button presents through it, and RequestMonitorSheet receives
  // the same ref. Before the sheet has mounted it is null and a press does nothing.
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button text="Request a monitor" onPress={() => sheet.current?.present()} />
      <RequestMonitorSheet sheetRef={sheet} monitorData={OFFER} bookingId={0} />
    </>
  );
}
