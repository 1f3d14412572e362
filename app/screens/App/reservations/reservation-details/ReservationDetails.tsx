import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import type { ScreenProps } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { checkLifeguardAvailability } from '@/domain/reservations/serviceDocuments';
import type { ServiceInfo } from '@/screens/App/reservations/services/readFirstName';
import { Details } from './Details';
import { ReservationDetailsDeclineChanges } from './decline-changes/ReservationDetailsDeclineChanges';
import { ReservationDetailsDeclineMessage } from './decline-changes/ReservationDetailsDeclineMessage';
import { ReservationDetailsDeclineOther } from './decline-changes/ReservationDetailsDeclineOther';
import { ReservationGuide } from './guide/ReservationGuide';
import { ReservationDetailsProvider } from './ReservationDetailsProvider';
import type { ReservationRoutes } from './ReservationRoutes';
import { NO_REQUESTS, type VisitRequests } from './VisitRequests';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ReservationDetails: VisitRequests & {
      bookingId: string | number;
      /** Without it, the booking tells. */
      isHost?: boolean;
      /** Comes before the page, if a lifeguard can be added. */
      offersLifeguard?: boolean;
      /** Called after each change of the booking. */
      afterChange?: () => void;
      /** Called when the person goes back from here. */
      onBack?: () => void;
      bookedLifeguardOrMonitor?: boolean;
      lifeguardOrMonitorServiceData?: ServiceInfo;
    };
  }
}

const Stack = createNativeStackNavigator<ReservationRoutes>();
const screenOptions = { ...stackDefaults.screenOptions, animation: 'slide_from_right' } as const;

/** One booking, for its guest or its host. */
export function ReservationDetails({ route, navigation }: ScreenProps<'ReservationDetails'>) {
  const { params } = route;
  const mayBeReplaced = useLifeguardOffer({ route, navigation });
  const endRequests = () => navigation.setParams(NO_REQUESTS);

  return (
    <ReservationDetailsProvider params={params}>
      <Stack.Navigator {...stackDefaults} screenOptions={screenOptions}>
        {/* A link can put another booking into the open route. Steps that lay on the old one go with it. */}
        <Stack.Group navigationKey={String(params.bookingId)}>
          <Stack.Screen name="Details">
            {(props) => (
              <Details {...props} visit={params} endRequests={endRequests} mayBeReplaced={mayBeReplaced} />
            )}
          </Stack.Screen>
          <Stack.Screen name="DeclineChanges" component={ReservationDetailsDeclineChanges} />
          <Stack.Screen name="SendDeclineMessage" component={ReservationDetailsDeclineMessage} />
          <Stack.Screen name="DeclineOther" component={ReservationDetailsDeclineOther} />
          <Stack.Screen name="ReservationGuide" component={ReservationGuide} />
        </Stack.Group>
      </Stack.Navigator>
    </ReservationDetailsProvider>
  );
}

/** Nobody waits longer than this for an offer. */
const PATIENCE_MS = 4000;

/**
 * Offers a lifeguard in place of a page that was opened with `offersLifeguard`, if one can be added. True until that is
 * known, so that the offer covers nothing that somebody has begun to read.
 */
function useLifeguardOffer({ navigation, route }: ScreenProps<'ReservationDetails'>): boolean {
  const client = useApolloClient();
  const { offersLifeguard = false, openRequestRefundModal } = route.params;
  const bookingId = Number(route.params.bookingId);
  const request = useLatestRequest(bookingId);

  const offer = useEffectEvent(async () => {
    const isLate = request.begin();
    const tooLong = new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE_MS));
    const answer = askServer(client, checkLifeguardAvailability, { input: { bookingId } });
    const lifeguardAvailabilityData = (await Promise.race([answer, tooLong]))?.checkLifeguardAvailability;
    if (isLate()) return;

    // Whoever has opened something else meanwhile comes back to the booking, which offers it, too.
    if (lifeguardAvailabilityData?.available && navigation.isFocused())
      navigation.replace('LifeguardBookingScreen', {
        bookingId,
        openRequestRefundModal,
        lifeguardAvailabilityData,
      });
    else navigation.setParams({ offersLifeguard: false });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another booking is shown
  useEffect(() => {
    if (offersLifeguard) void offer();
  }, [offersLifeguard, bookingId]);

  return offersLifeguard;
}
