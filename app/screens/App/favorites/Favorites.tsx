/*
 * Stacks the overview of the guest's lists and the screen of one list inside a tab, and turns a
 * collectionId in the tab's params into a visit to that list. The effect hands the id to the
 * nested stack and clears it from the tab in the same action, so its next run ends at the null
 * check.
 */
import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { GuestTabRoute } from '@/screens/App/navigation/GuestTabRoute';
import { FavoriteListDetails } from './details/FavoriteListDetails';
import type { FavoritesRoutes } from './FavoritesRoutes';
import { FavoritesList } from './lists/FavoritesList';

const Stack = createNativeStackNavigator<FavoritesRoutes>();

/** What the guest has bought and saved: the lists, and one list. */
export function Favorites({ route, navigation }: BottomTabScreenProps<GuestTabRoute, 'ForYouTab'>) {
  const linkedId = route.params?.collectionId;

  // Were collectionId left in the params, a second link to the same list would not change linkedId
  // and the effect would not run. Number turns '12' into 12 and other text into NaN, which the
  // details screen shows as a failure.
  useEffect(() => {
    if (linkedId == null) return;
    // The overview stays below, as the way back.
    const details = {
      screen: 'FavoriteListDetails',
      params: { favoriteListId: Number(linkedId) },
      initial: false,
      collectionId: undefined,
    };
    navigation.dispatch(CommonActions.navigate('ForYouTab', details));
  }, [linkedId, navigation]);

  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="FavoritesList" component={FavoritesList} />
      <Stack.Screen name="FavoriteListDetails" component={FavoriteListDetails} />
    </Stack.Navigator>
  );
}
