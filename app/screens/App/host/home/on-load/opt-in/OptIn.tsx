/*
 * Runs the question about a listing's opening date as a small stack of steps inside one sheet. The
 * listing is fetched by the user's opt_in_id, and its owner is checked before the sheet may rise.
 * A context gives the steps the listing, its arena and close(), while the sheet changes its height
 * as they come into focus.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { QueuedSheetProps } from '@/components/sheet/queue/SheetQueue';
import { StepSheet } from '@/components/sheet/StepSheet';
import { useSnapPoints } from '@/components/sheet/useSnapPoints';
import type { GetListingImagesQuery, GetListingImagesQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { sheetStackDefaults } from '@/core/navigation/sheetStackDefaults';
import { userStore } from '@/core/stores/userStore';
import { listingImageFragment } from '@/domain/listings/listingFragments';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import { useRisingSheet } from '@/screens/App/host/home/on-load/useRisingSheet';
import { OptInDateSet } from './OptInDateSet';
import { OptInIntro } from './OptInIntro';
import { OptInNeedMoreTime } from './OptInNeedMoreTime';
import { OptInFlowContext, type OptInRoutes } from './useOptInFlow';

const Stack = createStackNavigator<OptInRoutes>();

/**
 * Asks before the season from which day on a listing is open. Closed without an answer, it comes again another time.
 */
export function OptIn({ onDismiss }: QueuedSheetProps) {
  // Taken once at mount, because answering changes the user in the store, and the query and the
  // check of the owner should not move under an open sheet.
  const [user] = useState(() => userStore.getState().user);
  // Without an opt_in_id the variable would be NaN, so the query is skipped.
  const { data, loading } = useQuery(getListingImages, {
    variables: { id: Number(user?.opt_in_id) },
    skip: !user?.opt_in_id,
    fetchPolicy: 'network-only',
    context: { skipGenericErrorHandler: true },
  });
  const listing = data?.poolPublic;
  // Also false when there is no listing at all, as after a skipped or failed query.
  const isOwn = !!listing && listing.user.id === user?.id;
  // Undefined means not known yet, so the sheet waits while loading. A plain false lets the queue
  // go on to the next one.
  const { sheet, hasCome } = useRisingSheet(loading ? undefined : isOwn, onDismiss);

  // The heights that the texts need on a low screen, or in large type.
  const { fontScale } = useWindowDimensions();
  // Grows with the system's type size: at a fontScale of 1.5, 520 becomes 780 and the 330 of the
  // low height becomes 495.
  const [tall] = useSnapPoints(75, 520 * fontScale);
  const [low] = useSnapPoints(40, 330 * fontScale);

  // Stands below the hooks, which must run in the same number on each render.
  if (!hasCome || !listing) return null;
  const flow = {
    listing,
    arena: arenaForListingType(listing.listingType.name),
    close: () => sheet.current?.dismiss(),
  };

  return (
    <StepSheet<OptInRoutes>
      sheetRef={sheet}
      snapPoints={[tall]}
      backdropBehavior="none"
      enablePanDownToClose={false}
      accessibilityLabel="Opening for the season"
      onDismiss={onDismiss}
    >
      <OptInFlowContext value={flow}>
        <Stack.Navigator
          {...sheetStackDefaults}
          screenListeners={({ route }) => ({
            // Only tall is among the snap points, so the lower height of the last step is set by
            // position. Going back from it raises the sheet again.
            focus: () => sheet.current?.snapToPosition(route.name === 'OptInDateSet' ? low : tall),
          })}
        >
          <Stack.Screen name="OptInIntro" component={OptInIntro} />
          <Stack.Screen name="OptInNeedMoreTime" component={OptInNeedMoreTime} />
          <Stack.Screen name="OptInDateSet" component={OptInDateSet} />
        </Stack.Navigator>
      </OptInFlowContext>
    </StepSheet>
  );
}

/**
 * The user's id feeds the check of the owner, and the type's name gives the arena.
 */
const getListingImages: TypedDocumentNode<GetListingImagesQuery, GetListingImagesQueryVariables> = gql`
  query getListingImages($id: Int!) {
    poolPublic(id: $id) {
      id
      listingType {
        id
        name
      }
      user {
        id
      }
      images {
        ...Image
      }
    }
  }
  ${listingImageFragment}
`;
