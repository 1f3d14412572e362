import { readFirstName, type ServiceInfo } from './readFirstName';
import { ServicePanel } from './ServicePanel';

type Props = { lifeguardInfo?: ServiceInfo | null; isBooked: boolean; onRequest(): void };

/** Offers the guest a lifeguard, or introduces the one who comes. */
export function ReservationDetailsLifeguard({ lifeguardInfo, isBooked, onRequest }: Props) {
  const name = readFirstName(lifeguardInfo);
  if (isBooked)
    return (
      <ServicePanel
        icon="Lifebuoy"
        title={`Meet your Lifeguard, ${name}!`}
        text={`${name} will arrive 15 minutes before the booking start time.`}
      />
    );
  return (
    <ServicePanel
      icon="Lifebuoy"
      title="Add a lifeguard"
      text="Deze carefree with a lifeguard on duty. Spend more time being in the moment and let a pro keep an eye on the pool."
      action={{ label: '+ Add lifeguard', onPress: onRequest }}
    />
  );
}
