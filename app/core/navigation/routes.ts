import type { ParamListBase } from '@react-navigation/native';
import type { createNativeStackNavigator, NativeStackScreenProps } from '@react-navigation/native-stack';

/**
 * The routes of the root stack and their parameters. Each screen adds its own line, in its own file:
 *
 *     declare module '@/core/navigation/routes' {
 *       interface RootRoutes {
 *         ListingReviews: { listingId: string };
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the screens
export interface RootRoutes {}

export type RouteName = keyof RootRoutes;
export type RootStackParamList = { [Name in RouteName]: RootRoutes[Name] };
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RootStackParamList, Name>;

type Stack<Routes extends ParamListBase> = ReturnType<typeof createNativeStackNavigator<Routes>>;
export type RootStack = Stack<RootStackParamList>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootStackParamList {}
  }
}
