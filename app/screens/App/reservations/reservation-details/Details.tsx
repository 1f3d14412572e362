import { useEffect, useEffectEvent, useRef } from 'react';
import { ScreenLayout, type ScreenScrollHandle } from '@/components';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { LoadedReservation } from './LoadedReservation';
import { ReservationProblem } from './ReservationProblem';
import type { DetailsProps } from './ReservationRoutes';
import { ReservationSkeleton } from './ReservationSkeleton';
import { useReservation } from './useReservation';
import { hasRequests, type VisitRequests } from './VisitRequests';

type Props = DetailsProps & {
  visit: VisitRequests & { onBack?: () => void };
  endRequests(): void;
  /** Another screen may take this one's place at any moment, so there is nothing to read yet. */
  mayBeReplaced: boolean;
};

/** The first screen of a reservation. The others are steps on it. */
export function Details({ navigation, route, visit, endRequests, mayBeReplaced }: Props) {
  const { goBack } = useAppNavigation();
  const { reservation, arrival, error, isLoading, refresh } = useReservation();
  const scroll = useRef<ScreenScrollHandle>(null);

  // The phone's own button leads back too.
  const tellLeft = useEffectEvent((action: string) => {
    if (action === 'GO_BACK' || action === 'POP') visit.onBack?.();
  });
  useEffect(
    () => navigation.addListener('beforeRemove', ({ data }) => tellLeft(data.action.type)),
    [navigation],
  );

  // A step that lies here would hide what the opener asks for.
  const isAsked = hasRequests(visit);
  useEffect(() => {
    if (isAsked && navigation.getState().index > 0) navigation.popTo('Details');
  }, [isAsked, navigation]);

  const mustRefresh = !!route.params?.refresh;
  const reload = useEffectEvent(refresh);
  useEffect(() => {
    if (!mustRefresh) return;
    reload();
    navigation.setParams({ refresh: false });
  }, [mustRefresh, navigation]);

  return (
    <ScreenLayout scrollViewRef={scroll} addHorizontalSpacing>
      {reservation && !mayBeReplaced ? (
        <LoadedReservation
          reservation={reservation}
          arrival={arrival}
          refresh={refresh}
          scroll={scroll}
          visit={visit}
          endRequests={endRequests}
        />
      ) : reservation || isLoading ? (
        <ReservationSkeleton />
      ) : (
        <ReservationProblem error={error} onRetry={refresh} onLeave={goBack} />
      )}
    </ScreenLayout>
  );
}
