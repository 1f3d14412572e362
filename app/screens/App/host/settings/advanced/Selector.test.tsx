/*
 * Checks that saving the wheel stores the row it rests on, even when the stored value has no row
 * of its own.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { listingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';
import { Selector } from './Selector';

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('a host picks the row that they see, though another value was stored', async () => {
  // The options hold 0 and 24, so 2 matches neither and the field describes it in words.
  act(() => listingSettingsStore.getState().setCustomSettings('advanceBookingNotice', 2));
  await renderWithApp(
    <Selector
      selectorKey="advanceBookingNotice"
      options={[
        { text: 'None', value: 0 },
        { text: 'A day', value: 24 },
      ]}
      title="Notice"
      subtitle="How much?"
    />,
  );
  await press('Notice, I need 2 hours before a booking');
  // No row is turned first, so the wheel saves its first one, None.
  await press('Save');
  expect(screen.getByRole('button', { name: 'Notice, None' })).toBeOnTheScreen();
});
