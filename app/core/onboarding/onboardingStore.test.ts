/*
 * Checks at which screen a restored path resumes and how the index moves. The tests share one
 * store, so each starts from a reset.
 */
import { type OnboardingScreenEntry, onboardingStore } from './onboardingStore';

const onboarding = () => onboardingStore.getState();

/** "x" is a completed screen. Of the open ones, "€" and "?" are asked anew, and "2" is of the second generation. */
const pathOf = (marks: string) =>
  [...marks].map((mark, id) => {
    const open = { '€': 'Price', '?': 'Details', 2: 'V2_AddPhotos' };
    const name = open[mark as keyof typeof open] ?? 'Photos';
    // The id is the position in the path, so an expected screen is also an index.
    return { id, isCompleted: mark === 'x', onboardingScreen: { name } } as OnboardingScreenEntry;
  });

beforeEach(() => onboarding().reset());
afterEach(() => jest.restoreAllMocks());

// In 'x-€x-' the last completed screen is 3, which would give 4, but the open Price at 2 comes
// first. For 'xx' the index is 2, past the end.
test.each([
  ['---', undefined, 0],
  ['x-x--', undefined, 3],
  ['x-€x-', undefined, 2],
  ['x€xx', undefined, 1],
  ['x?x€x', undefined, 1],
  ['x-€', undefined, 1],
  ['x2x2', undefined, 1],
  ['xx', undefined, undefined],
  ['xx-', 0, 0],
])('the path %s with the index %s resumes at screen %s', (marks, index, screen) => {
  onboarding().setListingId('4');

  onboarding().restoreOnboarding(undefined, 'pool', pathOf(marks), 'HostOnboardingFlow', index);

  expect(onboarding().getLatestScreen()?.id).toBe(screen);
  expect(onboarding().listingId).toBe('4');
});

test('going back stops at the first screen', () => {
  // The index goes 0, 1, 4, 3; without the stop at zero it would end at 2.
  onboarding().undoPath();
  onboarding().increasePath();
  onboarding().increasePath(3);
  onboarding().undoPath();
  expect(onboarding().onboardingIndex).toBe(3);
});
