/*
 * Adds a separate route that takes the same parameters as the 'v1' screen, and renders the same
 * search with them as generation 'v2'.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { FindASpace } from './FindASpace';
import type { FindASpaceParams } from './FindASpaceParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    FindASpaceScreenExperiment: FindASpaceParams;
  }
}

export function FindASpaceScreenExperiment() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'FindASpaceScreenExperiment'>>();
  return <FindASpace generation="v2" {...params} />;
}
