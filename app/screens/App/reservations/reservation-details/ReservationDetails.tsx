import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ScreenProps } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { ServiceInfo } from '@/screens/App/reservations/services/readFirstName';
import { Details } from './Details';
import { ReservationDetailsDeclineChanges } from './decline-changes/ReservationDetailsDeclineChanges';
import { ReservationDetailsDeclineMessage } from './decline-changes/ReservationDetailsDeclineMessage';
import { ReservationDetailsDeclineOther } from './decline-changes/ReservationDetailsDeclineOther';
import { ReservationGuide } from './guide/ReservationGuide';
import { ReservationDetailsProvider } from './ReservationDetailsProvider';
import type { ReservationRoutes } from './ReservationRoutes';
import { useLifeguardOffer } from './useLifeguardOffer';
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
