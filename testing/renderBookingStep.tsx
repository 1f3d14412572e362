/*
 * Draws one step of the booking flow within a listing and catches where it wants to go. The step
 * is held back behind a line of text until the listing has loaded, and `renderBookingStep` presses
 * that line. Navigation is replaced by a spy, so the step stays mounted and `next` can read the
 * last action.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEventAsync, screen } from '@testing-library/react-native';
import { type ComponentType, useState } from 'react';
import { Text } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { SandboxOptions } from './connectToSandbox';
import { renderInListing } from './renderInListing';

type Opened = { step: ComponentType<never>; params: BookingFlowParams };

type Options = SandboxOptions & {
  listingId?: number;
  params: BookingFlowParams;
  /** The operation that fails the first time the step asks. */
  failing?: string;
};

const Stack = createNativeStackNavigator();

/**
 * Draws nothing without a listing, then the text, then the step. The step so gets a loaded listing
 * as `pool`, unless `params` brings its own.
 */
function Road({ step, params }: Opened) {
  const { listing } = ListingDetailContext.useListingDetailContext();
  const [isOpen, setOpen] = useState(false);
  if (!listing?.id) return null;
  if (!isOpen) return <Text onPress={() => setOpen(true)}>Open the step</Text>;
  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen
        name="Step"
        component={step as ComponentType<object>}
        initialParams={{ pool: listing, ...params }}
      />
    </Stack.Navigator>
  );
}

/** Draws a step of a guest's booking. `next()` tells where it has led to, and with what. */
export async function renderBookingStep(
  step: Opened['step'],
  { listingId, params, failing, ...options }: Options,
) {
  // Does nothing but record, since the routes to which a step leads don't exist in this small
  // stack.
  const dispatch = jest.spyOn(RootNavigation, 'dispatch').mockImplementation(() => {});
  const sandbox = await renderInListing(<Road step={step} params={params} />, {
    as: 'guest',
    listingId: String(listingId),
    ...options,
  });
  const open = await screen.findByText('Open the step');
  // Set between the listing's loading and the step's opening, so the listing's own requests don't
  // use up the one failure. A second try then goes through.
  if (failing) sandbox.marketplace.faults.fail({ operation: failing, times: 1 });
  await fireEventAsync.press(open);

  // Gives undefined as long as nothing was dispatched, and also when the last action was a
  // function. Otherwise it is the payload with the route's name and params.
  const next = () => {
    const action = dispatch.mock.lastCall?.[0];
    if (typeof action !== 'object') return undefined;
    return action.payload as { name: string; params: BookingFlowParams; merge?: boolean };
  };
  return { ...sandbox, next };
}
