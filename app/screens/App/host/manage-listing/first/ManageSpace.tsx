/*
 * Builds the menu for a listing's space, whose rows all open DynamicForm with a screen name of
 * their own and the listing's id. That id comes from useEditedListingId and also feeds the details
 * query and the review marks. The query serves to learn the kind of space, which decides whether
 * the features row is visible.
 */
import { WakeupChecklistItemName } from '@/core/enums/manage';
import { PostOnboardingStepName } from '@/core/enums/onboarding';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { ScreenProps } from '@/core/navigation/routes';
import { useNeedsReview } from '@/domain/hosting/to-dos/useNeedsReview';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { getListingDetailsForSpaceScreen } from './listingDetailDocuments';
import { MenuScreen } from './MenuScreen';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageSpaceScreen:
      | {
          listingId?: string;
          /** Runs once the space's features have been saved. */
          afterSave?(): void;
        }
      | undefined;
  }
}

const { Parking, Privacy, SpaceFeatures } = PostOnboardingStepName;
const { ReviewStickers } = WakeupChecklistItemName;

/** The kinds of space whose features the server can describe. */
const WITH_FEATURES = ['pool', 'home', 'tennisCourt', 'pickleball', 'basketballCourt', 'other'];

export function ManageSpace({ route: { params } }: ScreenProps<'ManageSpaceScreen'>) {
  const listingId = useEditedListingId(params?.listingId);
  const needsReview = useNeedsReview(listingId);
  // notifyOnNetworkStatusChange makes loading true again during a refetch, so that after a retry
  // hasFailed turns false and the menu shows loading instead.
  const { data, loading, refetch } = useQuery(getListingDetailsForSpaceScreen, {
    variables: { id: Number(listingId) },
    skip: !listingId,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const type = data?.poolPublic?.listingType.name;
  // Failure is read from the outcome: a listing is chosen, nothing is under way, and still there
  // is no type. This covers an answer without poolPublic as well as an error, but not the skipped
  // query when no listing is chosen.
  const hasFailed = !!listingId && !loading && !type;

  // The catch keeps a failed refetch from becoming an unhandled rejection; hasFailed shows the
  // outcome anyway. Space features stays hidden until the type is known: 'pool' shows the row, a
  // kind outside WITH_FEATURES does not. It is also the one row that passes afterSave on, and its
  // review mark depends on two steps, SpaceFeatures and ReviewStickers.
  return (
    <MenuScreen
      title="Your space"
      listingId={listingId}
      loading={loading && !type}
      onRetry={hasFailed ? () => void refetch().catch(() => undefined) : undefined}
      rows={[
        {
          label: 'Space details',
          navigationKey: 'DynamicForm',
          navigationParams: { screen: 'space-details', listingId },
        },
        {
          label: 'Space features',
          navigationKey: 'DynamicForm',
          navigationParams: { screen: 'space-features', listingId, afterSave: params?.afterSave },
          visible: !!type && WITH_FEATURES.includes(type),
          isReview: needsReview(SpaceFeatures, ReviewStickers),
          onboardingBadgeStep: SpaceFeatures,
          wakeUpBadgeStep: ReviewStickers,
        },
        {
          label: 'Restroom',
          navigationKey: 'DynamicForm',
          navigationParams: { screen: 'restroom', listingId },
        },
        {
          label: 'Privacy',
          navigationKey: 'DynamicForm',
          navigationParams: { screen: 'privacy', listingId },
          isReview: needsReview(Privacy),
          onboardingBadgeStep: Privacy,
        },
        {
          label: 'Parking',
          navigationKey: 'DynamicForm',
          navigationParams: { screen: 'parking', listingId },
          isReview: needsReview(Parking),
          onboardingBadgeStep: Parking,
        },
      ]}
    />
  );
}
