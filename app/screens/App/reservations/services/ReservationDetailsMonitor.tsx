/*
 * The host's counterpart of the lifeguard panel: `isBooked` chooses between introducing the
 * monitor and offering a button that calls `onRequest`. Whether anybody is available has to be
 * settled before this renders.
 */
import { readFirstName, type ServiceInfo } from './readFirstName';
import { ServicePanel } from './ServicePanel';

type Props = {
  monitorInfo?: ServiceInfo | null;
  isBooked: boolean;
  onRequest(): void;
  isRequesting?: boolean;
};

/** Offers the host somebody who looks after the booking, or introduces whoever does. */
export function ReservationDetailsMonitor({ monitorInfo, isBooked, onRequest, isRequesting }: Props) {
  const name = readFirstName(monitorInfo);
  // No `action` is passed here, and its absence is what makes `ServicePanel` drop the badge and
  // button and centre the words.
  if (isBooked)
    return (
      <ServicePanel
        icon="LifeMonitor"
        title={`Meet your Monitor, ${name}!`}
        text={`${name} will arrive 15 minutes before the booking start time, will check your guests in, ensure a correct guest count and that l your guests leave on time.`}
      />
    );
  return (
    <ServicePanel
      icon="LifeMonitor"
      title="Request a monitor"
      text="Host without the hassle. Hire a monitor to manage your booking and coordinate with the guest for you. They are local can show up to your location, if needed."
      action={{ label: 'Request a monitor', onPress: onRequest, isBusy: isRequesting }}
    />
  );
}
