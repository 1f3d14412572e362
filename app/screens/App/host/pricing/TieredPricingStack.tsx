import { type RouteProp, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { ListingPriceScreen } from './first/ListingPriceScreen';
import type { PriceRoutes } from './first/PriceRoutes';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    TieredPricing:
      | {
          listingId?: string | number;
          /** The listing's own, as the opener knows it. */
          pricingScheme?: string;
          enteredFrom?: EnteredFrom;
          /** In place of opening the pricing hub after a save. */
          onDone?(): void;
        }
      | undefined;
  }
}

const Stack = createNativeStackNavigator<PriceRoutes>();

export function TieredPricingStack() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'TieredPricing'>>();
  const listingId = useEditedListingId(params?.listingId?.toString());

  return (
    <Stack.Navigator key={listingId} {...stackDefaults}>
      <Stack.Screen
        name="ListingPriceScreen"
        component={ListingPriceScreen}
        initialParams={{ ...params, listingId }}
      />
    </Stack.Navigator>
  );
}
