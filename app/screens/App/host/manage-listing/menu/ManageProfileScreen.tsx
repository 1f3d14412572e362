/*
 * Lists the editors for how a listing presents itself: its text, photos, videos and Instagram.
 * Nothing is loaded here, so MenuScreen gets neither a loading state nor a retry.
 */
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { PostOnboardingStepName } from '@/core/enums/onboarding';
import type { ScreenProps } from '@/core/navigation/routes';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { MenuScreen } from './MenuScreen';

/**
 * Adds the route to RootRoutes by declaration merging, so that its name and params are checked
 * wherever it is used.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageProfileScreen: { listingId?: string } | undefined;
  }
}

/**
 * Just the text has an onboarding step in this menu; the other rows carry no badge.
 */
const { Description } = PostOnboardingStepName;

export function ManageProfileScreen({ route: { params } }: ScreenProps<'ManageProfileScreen'>) {
  // Params may be missing altogether. The id that results goes to the menu and into each row, so
  // that all of them edit one listing.
  const listingId = useEditedListingId(params?.listingId);

  return (
    <MenuScreen
      title="Listing profile"
      listingId={listingId}
      rows={[
        {
          label: 'Title and description',
          icon: 'EditPencil',
          navigationKey: 'ListingProfileScreen',
          navigationParams: { listingId },
          onboardingBadgeStep: Description,
        },
        {
          label: 'Photos',
          icon: 'PhotoUpload',
          navigationKey: 'ListingPhotosScreen',
          navigationParams: { listingId, enteredFrom: EnteredFrom.HostExistingListingManagement },
        },
        {
          label: 'Video tour',
          icon: 'Videos',
          navigationKey: 'ListingVideosScreen',
          navigationParams: { listingId },
        },
        {
          label: 'Instagram',
          icon: 'Camera',
          navigationKey: 'ListingInstagramSettingsScreen',
          navigationParams: { listingId },
        },
      ]}
    />
  );
}
