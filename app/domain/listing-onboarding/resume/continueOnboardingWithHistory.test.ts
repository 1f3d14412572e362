import type { ListingType } from '@/core/enums/listing';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { continueOnboardingWithHistory } from './continueOnboardingWithHistory';

const reset = jest.spyOn(RootNavigation, 'reset');
beforeEach(() => reset.mockClear());

/** A plus behind the name: done. */
const resume = (...names: string[]) => resumeAs('pool', ...names);

const resumeAs = (type: ListingType, ...names: string[]) =>
  continueOnboardingWithHistory(
    names.map((name, index) => ({
      id: index,
      listingId: 7,
      onboardingScreenId: index,
      isCompleted: name.endsWith('+'),
      onboardingScreen: {
        id: index,
        name: name.replace('+', ''),
        title: '',
        order: index + 1,
        isActive: true,
      },
    })),
    7,
    type,
    'NoListingsScreen',
  );

test('the host goes on behind the last step that is done, with all those beneath', () => {
  hostSettingsStore.getState().setCustomListingType("Another listing's treehouse");
  expect(resume('ListingType+', 'Location', 'Details+', 'StepOfTomorrow+', 'Photos', 'Price')).toBe(true);
  expect(reset).toHaveBeenCalledWith({
    index: 2,
    routes: ['ListingType', 'Details', 'Photos'].map((name) => ({ name: `Onboarding_${name}` })),
  });
  expect(onboardingStore.getState()).toMatchObject({ listingId: 7, listingType: 'pool', onboardingIndex: 4 });
  expect(hostSettingsStore.getState().customListingType).toBeUndefined();
});

test.each<[ListingType, string[]]>([
  ['pool', ['V2_ListingType', 'V2_ListingSubType', 'V2_BasicsIntro']],
  ['tennisCourt', ['V2_ListingType', 'V2_BasicsIntro']],
])('beneath the steps of a %s lie the questions that fit it', (type, names) => {
  resumeAs(type, 'V2_ListingSubType+', 'V2_BasicsIntro');
  const routes = names.map((name) => ({ name: `Onboarding_${name}` }));
  expect(reset).toHaveBeenCalledWith({ index: routes.length - 1, routes });
});

test.each([[[]], [['ListingType+', 'Photos+']]])('%j opens nothing', (names) => {
  expect(resume(...names)).toBe(false);
  expect(reset).not.toHaveBeenCalled();
});

test('a step of a newer app leads out of the onboarding', () => {
  expect(resume('ListingType+', 'StepOfTomorrow')).toBe(true);
  expect(reset).not.toHaveBeenCalled();
  expect(onboardingStore.getState().listingId).toBeUndefined();
});
