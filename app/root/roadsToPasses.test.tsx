/*
 * Checks that a host who follows the link entry to a listing's passes finds every pass the server
 * reports, under both values of the `proTab` flag. The expected passes come from a query through
 * the app's own client; the screens are then searched for each of them.
 */
import { renderHostPasses } from '@testing/renderHostPasses';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { featureFlagsQuery } from '@/core/flags/useFeatureFlags';
import { hostPassesEntry } from '@/core/links/hostPassesEntry';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { appStore } from '@/core/stores/appStore';
import { hostPassesV2 } from '@/domain/passes/hostPassDocuments';
import { markPoolPassesIntroSeen } from '@/screens/App/host/pool-passes/intro/introSeen';

const SCREENS = { 1: 'PoolPassesSelection', 2: 'PassSetup', 3: 'MembershipManagement' } as const;

const press = async (button: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(button));

/**
 * Bundles are told apart by their hours: 10 hours a month is looked up as "10 hours".
 */
const seeBundle = (hours: number | null) => screen.findByRole('checkbox', { name: `${hours} hours` });
const seePass = (name: string | null) => screen.findAllByText(new RegExp(`${name}`));

describe.each([
  ['first', false],
  ['newer', true],
])('in the %s generations of their tabs, a host finds', (_, proTab) => {
  test.each([
    ['the newer passes of their pool', 1],
    ['the typed passes of their court', 2],
    ['the bundles of their hot tub', 3],
  ] as const)('%s', async (_name, listingId) => {
    const { client, navigation } = await renderHostPasses();
    appStore.getState().setProTab(proTab);
    await client.query({ query: featureFlagsQuery });
    const { data } = await client.query({ query: hostPassesV2, variables: { input: { listingId } } });
    const passes = data?.hostPasses ?? [];
    // An empty list would let the loop below pass without checking anything.
    expect(passes.length).toBeGreaterThan(1);

    await markPoolPassesIntroSeen(listingId);
    await act(async () => openRouteEntry(RootNavigation, hostPassesEntry(listingId)));
    for (const pass of passes) {
      // A pass is pressed only while another screen is in front. Once the expected screen is open,
      // the remaining passes are looked for right there.
      if (navigation.getCurrentRoute()?.name !== SCREENS[listingId])
        await press(await screen.findByRole('button', { name: new RegExp(`${pass.name}`) }));
      await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(SCREENS[listingId]));
      expect(
        await (pass.type === 'FIXED_HOURS' ? seeBundle(pass.hoursPerMonth) : seePass(pass.name)),
      ).toBeTruthy();
    }
  });
});
