/*
 * Checks that a save which finishes after the host has moved on removes its own editor from the
 * stack and not the screen now on top. The same steps run for two kinds of editor.
 */
import { renderEditor } from '@testing/renderEditor';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ManageGuestSettings } from '@/screens/App/host/guest-settings/ManageGuestSettings';
import { SpaceSettingDynamicFormForNavigation } from '@/screens/App/host/settings/SpaceSettingDynamicFormForNavigation';

const PARAMS = { listingId: '1', screen: 'privacy' };

test.each([
  [
    'a form of settings',
    () => renderEditor('DynamicForm', SpaceSettingDynamicFormForNavigation, { params: PARAMS }),
    'Save privacy setting',
  ],
  ['an editor', () => renderEditor('ManageGuestSettings', ManageGuestSettings), 'Save'],
])('%s that is saved beneath another screen closes, and that one stays', async (_, open, label) => {
  const { navigation, marketplace } = await open();
  const save = await screen.findByRole('button', { name: label });
  // A press on a disabled button would do nothing, and no save would be under way.
  await waitFor(() => expect(save).toBeEnabled());
  // Stalling the save keeps it pending while the next screen is opened over the editor.
  marketplace.faults.stall({ operation: 'updateListingProperties' });
  await act(async () => void fireEvent.press(save));
  await act(async () => navigation.navigate('ManagePoolPricingScreen'));

  marketplace.faults.clear();
  const routes = () => navigation.getRootState()?.routes.map(({ name }) => name);
  // The editor's route is gone from between the two that remain.
  await waitFor(() => expect(routes()).toEqual(['HostView', 'ManagePoolPricingScreen']));
});
