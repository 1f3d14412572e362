import { LagunexSvg, useAppNavigation } from '@/components';
import { HostCancelLayout } from '@/domain/hosting/cancel-steps/HostCancelLayout';
import { InfoText } from '@/domain/hosting/cancel-steps/InfoText';
import { useDeclineFlow } from './DeclineFlow';

/** The request is declined: how to get fewer that don't suit. */
export function DeclineRequestScore() {
  const { reservation, dismissSheet, refreshReservation } = useDeclineFlow();
  const navigation = useAppNavigation();
  const listingId = reservation.poolPrivate && String(reservation.poolPrivate.id);

  const open = (target: (id: string) => void) => () => {
    refreshReservation();
    dismissSheet();
    if (listingId) target(listingId);
  };

  return (
    <HostCancelLayout
      graphic={<LagunexSvg icon="PickDate" width={110} height={110} />}
      leftButtonType="close"
      onLeftPress={dismissSheet}
      title="Keep your score up by avoiding declines in the future"
      content={
        <>
          <InfoText
            title="Be on top of your calendar"
            description="Make sure no one requests times that are not available by blocking them out on your calendar."
          />
          <InfoText
            title="Only get requests you want"
            description="Set clear house rules and expectations on your profile so you don't get requests you don't want."
          />
          <InfoText
            title="Switch to instant book!"
            description="Instant book hosts get 66% more bookings on average and only get matched with guests who fit your criteria, no requests needed!"
          />
        </>
      }
      footerProps={{
        primaryActionLabel: 'Take me to my calendar',
        primaryAction: open((poolId) => navigation.navigate('CalendarScreen', { poolId, isTab: false })),
        secondaryActionLabel: 'Take me to availability settings.',
        secondaryAction: open((id) => navigation.navigate('AvailabilitySettings', { listingId: id })),
      }}
    />
  );
}
