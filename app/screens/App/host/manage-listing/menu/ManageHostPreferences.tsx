/*
 * Lists the editors for a listing's rules and for its greeting and access, as rows of a
 * MenuScreen. The listing's id is settled once and given to the menu and to both rows, so that
 * they edit the same listing.
 */
import { PostOnboardingStepName } from '@/core/enums/onboarding';
import type { ScreenProps } from '@/core/navigation/routes';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { MenuScreen } from './MenuScreen';

/**
 * Declaration merging adds the route to RootRoutes; undefined lets it be opened without params.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageHostPreferences: { listingId?: string } | undefined;
  }
}

/**
 * Each step ties a row's badge to one onboarding step.
 */
const { Access, Rules } = PostOnboardingStepName;

export function ManageHostPreferences({ route: { params } }: ScreenProps<'ManageHostPreferences'>) {
  const listingId = useEditedListingId(params?.listingId);

  return (
    <MenuScreen
      title="Booking"
      listingId={listingId}
      testID="ManageDetail"
      rows={[
        {
          label: 'Space rules',
          icon: 'RuleAdditional',
          navigationKey: 'PreferencesRules',
          navigationParams: { listingId },
          onboardingBadgeStep: Rules,
        },
        {
          label: 'Greeting and Security',
          icon: 'Door',
          navigationKey: 'GreetingAndAccess',
          navigationParams: { listingId },
          onboardingBadgeStep: Access,
        },
      ]}
    />
  );
}
