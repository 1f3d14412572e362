/*
 * Adds this screen's route and its parameters to the app's route types by declaration merging,
 * then renders the search with them as generation 'v1'.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { FindASpace } from './FindASpace';
import type { FindASpaceParams } from './FindASpaceParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    FindASpaceScreen: FindASpaceParams;
  }
}

export function FindASpaceScreen() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'FindASpaceScreen'>>();
  return <FindASpace generation="v1" {...params} />;
}
