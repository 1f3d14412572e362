/*
 * Steps a mocked clock across both holds, to check when each one ends and that taking it uses it
 * up.
 */
import { incompleteListingPromptStore } from './incompleteListingPromptStore';

const prompt = () => incompleteListingPromptStore.getState();

// Gives `Date.now` its real behaviour back.
afterEach(() => jest.restoreAllMocks());

// The first hold, set at 0, still counts at 15,000 and is over at 15,001. The second is set at
// 15,001 and lasts 1,800,000 more, so 1,815,001 is its last millisecond.
test('the prompt is held back to the last millisecond, until the hold is taken', () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  prompt().setSuppressIncompleteListingPromptOnce();
  now.mockReturnValue(15_000);
  expect(prompt().isIncompleteListingPromptSuppressed()).toBe(true);
  now.mockReturnValue(15_001);
  expect(prompt().takeSuppressIncompleteListingPromptOnce()).toBe(false);

  prompt().setSuppressIncompleteListingPromptAfterResume();
  now.mockReturnValue(1_815_001);
  expect(prompt().takeSuppressIncompleteListingPromptOnce()).toBe(true);
  expect(prompt().takeSuppressIncompleteListingPromptOnce()).toBe(false);
});
