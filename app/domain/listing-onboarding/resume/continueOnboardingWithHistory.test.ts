import { renderListingSteps } from '@testing/renderListingSteps';
import { act } from '@testing-library/react-native';
import type { ListingType } from '@/core/enums/listing';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { continueOnboardingWithHistory } from './continueOnboardingWithHistory';

const openRoutes = () => RootNavigation.openRoutes().map(({ name }) => name);

/** The host comes from a step of another listing. A plus behind the name: done. */
async function resume(type: ListingType, ...names: string[]) {
  const { goTo } = await renderListingSteps({});
  await goTo('HostView', 'Onboarding_Details');
  hostSettingsStore.getState().setCustomListingType("Another listing's treehouse");
  const steps = names.map((name, index) => ({
    id: index,
    listingId: 7,
    onboardingScreenId: index,
    isCompleted: name.endsWith('+'),
    onboardingScreen: { id: index, name: name.replace('+', ''), title: '', order: index + 1, isActive: true },
  }));
  return act(async () => continueOnboardingWithHistory(steps, 7, type, 'NoListingsScreen'));
}

test('the host goes on behind the last step that is done, with all those beneath', async () => {
  const steps = ['ListingType+', 'Location', 'Details+', 'StepOfTomorrow+', 'Photos', 'Price'];
  expect(await resume('pool', ...steps)).toBe(true);
  expect(openRoutes()).toEqual(['Onboarding_ListingType', 'Onboarding_Details', 'Onboarding_Photos']);
  expect(onboardingStore.getState()).toMatchObject({ listingId: 7, listingType: 'pool', onboardingIndex: 4 });
  expect(hostSettingsStore.getState().customListingType).toBeUndefined();
});

test.each<[ListingType, string[]]>([
  ['pool', ['V2_ListingType', 'V2_ListingSubType', 'V2_BasicsIntro']],
  ['tennisCourt', ['V2_ListingType', 'V2_BasicsIntro']],
])('beneath the steps of a %s lie the questions that fit it', async (type, names) => {
  await resume(type, 'V2_ListingSubType+', 'V2_BasicsIntro');
  expect(openRoutes()).toEqual(names.map((name) => `Onboarding_${name}`));
});

test.each([[[]], [['ListingType+', 'Photos+']]])('%j opens nothing', async (names) => {
  expect(await resume('pool', ...names)).toBe(false);
  expect(openRoutes()).toEqual(['HostView', 'Onboarding_Details']);
});

test('a step of a newer app leads out of the onboarding', async () => {
  expect(await resume('pool', 'ListingType+', 'StepOfTomorrow')).toBe(true);
  expect(openRoutes()).toEqual(['HostView']);
});
