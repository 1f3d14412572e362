/*
 * Hosts the price editor as a nested stack with a single screen, and declares the params that
 * other screens pass to open it. The listing's id is settled first, then handed to
 * ListingPriceScreen together with the remaining params.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { ListingPriceScreen } from './first/ListingPriceScreen';
import type { PriceRoutes } from './first/PriceRoutes';

/**
 * Interface merging adds this route to the app's RootRoutes, so navigation to it is type-checked
 * where it is used.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    TieredPricing:
      | {
          listingId?: string | number;
          /** The listing's current pricing scheme. */
          pricingScheme?: string;
          enteredFrom?: EnteredFrom;
          /** Called after a save, which otherwise opens the pricing hub. */
          onDone?(): void;
        }
      | undefined;
  }
}

const Stack = createNativeStackNavigator<PriceRoutes>();

export function TieredPricingStack() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'TieredPricing'>>();
  // The id may come as a number or not at all, so it is turned into a string or left undefined
  // before the hook settles it.
  const listingId = useEditedListingId(params?.listingId?.toString());

  // initialParams count only when the screen is first created. The key remounts the stack for
  // another listing, so neither old params nor old edits carry over. The settled listingId follows
  // the spread and replaces the one passed in.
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
