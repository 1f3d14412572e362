/*
 * Runs `TagSelector` through a rendered settings form and checks the list of tags it leaves in the
 * draft. The tests cover plain toggling, counting in the number sheet, and paid extras, which
 * outside onboarding are edited elsewhere. Sheets open and close on timers, so the clock is faked
 * and each press waits for them to settle.
 */
import { renderSettings } from '@testing/renderSettings';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';

/**
 * One option for each case: a plain one, one whose count the server knows, one whose label differs
 * from its value, and a paid extra. The defaults are spread first, so an entry names only what
 * differs.
 */
const OPTIONS = [
  { value: 'Grill' },
  { value: 'Chairs', countable: true, count: 3 },
  { value: 'Beds', label: 'Sun beds', countable: true },
  { value: 'Towels', isHostService: true },
].map((option) => ({
  __typename: 'StringOptions' as const,
  label: null,
  icon: null,
  count: null,
  countable: false,
  isHostService: false,
  ...option,
}));

/**
 * "Old slide" has no option on purpose. With `isOnboarding` left out, `TagSelector` takes it as
 * true, and "Towels" toggles like a plain tag.
 */
const renderTags = (isOnboarding?: boolean) =>
  renderSettings(
    [{ id: '7', displayType: 'TagSelector', value: 'Grill,Chairs,Old slide', options: OPTIONS }],
    { listingId: 12, isOnboarding },
  );

/**
 * Waits after the press because the next step may look for a button in a sheet that this one
 * opens.
 */
const press = async (role: 'button' | 'checkbox', name: string) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await settleSheets();
};

// `queueMicrotask` and `nextTick` stay real, so awaited work can go on without the clock being
// advanced.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('tags go and come back, and one that no option stands for is kept', async () => {
  const { draft } = await renderTags();

  await press('checkbox', 'Grill');
  // "Chairs" was stored bare. The first edit writes the whole list back, and the server's count of
  // 3 goes with it.
  expect(draft('7')).toEqual(['Chairs(3)', 'Old slide']);
  await press('checkbox', 'Towels');
  await press('checkbox', 'Grill');
  // A tag that comes back is added at the end, not in its old place.
  expect(draft('7')).toEqual(['Chairs(3)', 'Old slide', 'Towels', 'Grill']);
});

test('what can be counted is, and none of it takes the tag away', async () => {
  const { draft } = await renderTags();

  await press('checkbox', 'Sun beds');
  // The sheet opens at 1 for a tag not yet chosen, so one increase gives 2.
  await press('button', 'Increase How many Sun beds?');
  await press('button', 'Save');
  expect(draft('7')).toEqual(['Grill', 'Chairs(3)', 'Old slide', 'Beds(2)']);

  await press('checkbox', 'Chairs (3)');
  // Three decreases take 3 to 0, and saving 0 removes the tag. That is the way to untick something
  // countable.
  for (let left = 3; left > 0; left--) await press('button', 'Decrease How many Chairs?');
  await press('button', 'Save');
  expect(draft('7')).toEqual(['Grill', 'Old slide', 'Beds(2)']);

  await press('checkbox', 'Sun beds (2)');
  // Opening the sheet again starts from the saved 2, not from 1.
  expect(screen.getByText('2')).toBeOnTheScreen();
});

test("a listing's paid extras are left to the host's services, whose answer shows", async () => {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => {});
  const { draft } = await renderTags(false);

  await press('checkbox', 'Towels');
  // The press opened a sheet and changed nothing. "Chairs" is still bare, since a known count is
  // only added for display until something is edited.
  expect(draft('7')).toEqual(['Grill', 'Chairs', 'Old slide']);
  await press('button', 'Manage my add on’s');
  expect(navigate).toHaveBeenCalledWith('ManageHostServices', {
    listingId: 12,
    tagStoreKey: '7',
    hostServiceOptionValues: ['Towels'],
  });

  // Plays the part of the services screen, which is given the key '7'. A change in the store under
  // that key has to show in the control.
  act(() => hostSettingsStore.getState().updateSettings({ 7: ['Grill', 'Towels'] }));
  expect(screen.getByRole('checkbox', { name: 'Towels' })).toBeChecked();
});
