/*
 * Lists the editors for the space itself, which all open the same DynamicForm route and differ in
 * the screen they name. The listing's type is loaded first, because it decides whether the row for
 * features is there. That row is also the one that carries two badges and passes on the caller's
 * callback.
 */
import { WakeupChecklistItemName } from '@/core/enums/manage';
import { PostOnboardingStepName } from '@/core/enums/onboarding';
import type {
  GetListingDetailsForSpaceScreenQuery,
  GetListingDetailsForSpaceScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { ScreenProps } from '@/core/navigation/routes';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { hasSpaceFeatures } from './hasSpaceFeatures';
import { MenuScreen } from './MenuScreen';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageSpaceScreen:
      | {
          /**
           * Optional, as are the params as a whole; useEditedListingId settles which listing is
           * meant.
           */
          listingId?: string;
          /** Runs once the space's features have been saved. */
          afterSave?(): void;
        }
      | undefined;
  }
}

/**
 * Steps of a listing's onboarding, while the item below belongs to the wakeup checklist. The
 * features row takes one of each, so either can mark it.
 */
const { Parking, Privacy, SpaceFeatures } = PostOnboardingStepName;
const { ReviewStickers } = WakeupChecklistItemName;

export function ManageSpace({ route: { params } }: ScreenProps<'ManageSpaceScreen'>) {
  const listingId = useEditedListingId(params?.listingId);
  // Not asked without an id. Loading turns true on a retry too, so the menu shows that it is
  // trying again while there is still no type.
  const { data, loading, reload } = useQuery(getListingDetailsForSpaceScreen, {
    variables: { id: Number(listingId) },
    skip: !listingId,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  // Its name is what hasSpaceFeatures judges by. Until it is known the menu counts as loading, so
  // the row does not appear late among the others.
  const type = data?.poolPublic?.listingType.name;
  // Rests on the missing type and not on the error, so an answer without a listing offers a retry
  // as well. Without an id nothing was asked, and nothing has failed.
  const hasFailed = !!listingId && !loading && !type;

  return (
    <MenuScreen
      title="Your space"
      listingId={listingId}
      loading={loading && !type}
      onRetry={hasFailed ? reload : undefined}
      rows={[
        {
          label: 'Space details',
          icon: 'SquareFoot',
          navigationKey: 'DynamicForm',
          navigationParams: { screen: 'space-details', listingId },
        },
        {
          label: 'Space features',
          icon: 'Manual',
          navigationKey: 'DynamicForm',
          navigationParams: { screen: 'space-features', listingId, afterSave: params?.afterSave },
          visible: hasSpaceFeatures(type),
          onboardingBadgeStep: SpaceFeatures,
          wakeUpBadgeStep: ReviewStickers,
        },
        {
          label: 'Restroom',
          icon: 'RestroomAvailable',
          navigationKey: 'DynamicForm',
          navigationParams: { screen: 'restroom', listingId },
        },
        {
          label: 'Privacy',
          icon: 'ClosedEye',
          navigationKey: 'DynamicForm',
          navigationParams: { screen: 'privacy', listingId },
          onboardingBadgeStep: Privacy,
        },
        {
          label: 'Parking',
          icon: 'Car',
          navigationKey: 'DynamicForm',
          navigationParams: { screen: 'parking', listingId },
          onboardingBadgeStep: Parking,
        },
      ]}
    />
  );
}

/**
 * The variable is an Int, hence the Number around the string id above.
 */
const getListingDetailsForSpaceScreen: TypedDocumentNode<
  GetListingDetailsForSpaceScreenQuery,
  GetListingDetailsForSpaceScreenQueryVariables
> = gql`
  query getListingDetailsForSpaceScreen($id: Int!) {
    poolPublic(id: $id) {
      id
      listingType { id name }
    }
  }
`;
