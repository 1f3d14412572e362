/*
 * Leads to the forms of a listing's settings and shows the smaller parts that surround them, such
 * as headers, loading skeletons and the assistant's tips. Forms does most of the work: it loads
 * the host's listings, settles on one and draws a button for each form key, which navigates with
 * that key and the listing's id. Keys that a host manages later and keys that are onboarding steps
 * go to different routes. The other exhibits need no account or data.
 */
import { Button, Typography } from 'korvane';
import { useState } from 'react';
import { RoleEnum } from '@/core/enums/account';
import type { ListingType } from '@/core/enums/listing';
import { useQuery } from '@/core/graphql/hooks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useUserStore } from '@/core/stores/userStore';
import { myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import { StepSkeleton } from '@/domain/listing-onboarding/frame/StepSkeleton';
import { AiGradientButton } from '@/domain/listing-onboarding/tips/AiGradientButton';
import { VextaTipsBanner } from '@/domain/listing-onboarding/tips/VextaTipsBanner';
import type { FormKey } from '@/domain/listing-settings/form/formKeys';
import { Header } from '@/domain/listing-settings/form/Header';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Generation } from '@/screens/App/debug/gallery/Generation';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

const TYPES: ListingType[] = ['pool', 'home', 'pickleball', 'tennisCourt', 'basketballCourt', 'other'];

export const listingSettings: Exhibit[] = [
  {
    name: 'SpaceSettingsDynamicForm',
    from: '@/domain/listing-settings/form/SpaceSettingsDynamicForm',
    use: 'One category of a listing’s settings, drawn as the server describes it, edited and saved.',
    Demo: Forms,
  },
  {
    name: 'StepSkeleton',
    from: '@/domain/listing-onboarding/frame/StepSkeleton',
    use: 'In the place of a form of questions that loads.',
    Demo: StepSkeleton,
  },
  {
    name: 'Header',
    from: '@/domain/listing-settings/form/Header',
    use: 'Says which kind of space a form is about.',
    // The component returns a bare array, so each header needs a key; the type serves, as TYPES
    // lists each one once.
    Demo: () => TYPES.map((type) => <Header key={type} listingType={type} />),
  },
  {
    name: 'VextaTipsBanner',
    from: '@/domain/listing-onboarding/tips/VextaTipsBanner',
    use: 'A tip of the assistant’s over the footer of a host’s screen, folded away until it is asked for.',
    Demo: Tips,
  },
  {
    name: 'AiGradientButton',
    from: '@/domain/listing-onboarding/tips/AiGradientButton',
    use: 'What the assistant offers to do next.',
    Demo: () => <AiGradientButton label="See photo guide" onPress={() => {}} />,
  },
];

/**
 * The first two banners are given their words, and the second adds a button with an idle handler.
 * The third passes only a screenName and leaves the words to the banner.
 */
function Tips() {
  return (
    <>
      <Specimen caption="a tip">
        <VextaTipsBanner
          expandLabel="Show tips for photos"
          description="Guests look at the first photo for two seconds. Show the water, in the sun."
        />
      </Specimen>
      <Specimen caption="showButton">
        <VextaTipsBanner
          expandLabel="Show tips for add-ons"
          description="Towels, a grill, a heater: hosts with three add-ons earn a fifth more."
          showButton
          buttonLabel="Take me to host add-ons"
          onButtonPress={() => {}}
        />
      </Specimen>
      <Specimen caption="a step's fixed words">
        <VextaTipsBanner screenName="V2_CancellationPolicy" />
      </Specimen>
    </>
  );
}

/**
 * As FormKey arrays, this list and the next reject a misspelled key at compile time. A key is used
 * as the button's label, its React key and the screen parameter of the route.
 */
const MANAGED: FormKey[] = ['space-details', 'space-features', 'restroom', 'privacy', 'parking'];
const STEPS: FormKey[] = [
  'pool-type',
  'space-basic',
  'space-special-features',
  'allowed',
  'guest-rules',
  'availability',
  'booking-preferences',
  'cancellation-policy',
];

function Forms() {
  const isHost = useUserStore(({ user }) => user?.role === RoleEnum.Host);
  // The query is skipped for anyone who is not a host, whether signed out or signed in as a guest.
  const { data, loading } = useQuery(myPools, { skip: !isHost });
  const [chosenId, setChosenId] = useState<string>();
  const navigation = useAppNavigation();
  const listings = data?.myPoolsQuery ?? [];
  // Until a button is pressed chosenId is undefined and the first listing is used. Deriving this
  // on each render means the choice appears as soon as the query answers, with no effect to copy
  // it into state.
  const listingId = chosenId ?? listings[0]?.id;

  // Has to come before the check for loading. With the query skipped there is no listingId, so a
  // user who is not a host would otherwise see the skeleton and never the hint.
  if (!isHost) return <Typography color="text-secondary">Sign in as a host to try them.</Typography>;
  // Past this line listingId is known to be a string, and the press handlers below rely on that
  // when they pass it to a route.
  if (loading || !listingId) return <StepSkeleton />;

  // Draws one row of buttons and leaves the destination to the caller. Both rows send the same two
  // parameters, but MANAGED opens DynamicForm and STEPS opens GallerySettingsStep.
  const drawKeys = (keys: FormKey[], open: (screen: FormKey) => void) =>
    keys.map((screen) => (
      <Button key={screen} size="sm" variant="secondary" onPress={() => open(screen)}>
        {screen}
      </Button>
    ));

  return (
    <>
      <Generation />
      <Specimen row caption="A listing">
        {listings.map(({ id, title }) => (
          <Button
            key={id}
            size="sm"
            variant={id === listingId ? 'primary' : 'secondary'}
            onPress={() => setChosenId(id)}
          >
            {title}
          </Button>
        ))}
      </Specimen>
      <Specimen row caption="Its settings, as its host manages them">
        {drawKeys(MANAGED, (screen) => navigation.navigate('DynamicForm', { screen, listingId }))}
      </Specimen>
      <Specimen row caption="Steps of the onboarding">
        {drawKeys(STEPS, (screen) => navigation.navigate('GallerySettingsStep', { screen, listingId }))}
      </Specimen>
    </>
  );
}
