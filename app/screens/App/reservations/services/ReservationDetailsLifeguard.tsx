/*
 * Shows one of two versions of the same panel: an introduction by first name once somebody is
 * booked, or an offer whose button calls `onRequest`. It holds no state, so its caller decides
 * when it appears and when it is busy.
 */
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingTypeName } from '@/core/enums/listing';
import { readFirstName, type ServiceInfo } from './readFirstName';
import { ServicePanel } from './ServicePanel';

type Props = {
  lifeguardInfo?: ServiceInfo | null;
  isBooked: boolean;
  listingType?: ListingTypeName;
  onRequest(): void;
  isRequesting?: boolean;
};

const OFFER =
  'Deze carefree with a lifeguard on duty. Spend more time being in the moment and let a pro keep an eye on the pool.';

/** Offers the guest a lifeguard, or introduces the one who comes. */
export function ReservationDetailsLifeguard({
  lifeguardInfo,
  isBooked,
  listingType,
  onRequest,
  isRequesting,
}: Props) {
  // Missing info, service or name gives an empty string, so the templates below do not print
  // "undefined".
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
      text={wordForSpace(OFFER, listingType)}
      action={{ label: '+ Add lifeguard', onPress: onRequest, isBusy: isRequesting }}
    />
  );
}
