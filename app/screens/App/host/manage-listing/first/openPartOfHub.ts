import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes } from '@/core/navigation/routes';

type Link = Pick<NonNullable<RootRoutes['ManageListingScreen']>, 'goTo' | 'forwardScreen'>;

/** What a link to a part of a listing's hub opens on top of it. */
export function openPartOfHub(listingId: string, { goTo, forwardScreen }: Link) {
  const { navigate } = RootNavigation;
  if (goTo === 'availability') {
    navigate('AvailabilitySettings', { isEditing: true, forwardScreen, listingId });
  } else if (goTo === 'passes') {
    navigate('PassSetup', { listingID: Number(listingId) });
  } else if (goTo === 'space-features') {
    navigate('ManageSpaceScreen', { listingId });
    navigate('DynamicForm', { screen: 'space-features', listingId });
  }
}
