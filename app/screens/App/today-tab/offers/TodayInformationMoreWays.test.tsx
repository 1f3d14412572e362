/*
 * Checks the row of pictures through the rendered app: where a press on one leads, which tile
 * comes first, and how the title follows the guest's plans. The tests reach the tiles by their
 * order among the buttons.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { TodayInformationMoreWays } from './TodayInformationMoreWays';

const WINTER = new Date('2027-01-05T12:00-08:00');

/**
 * Looks the button up anew on each call, so it sees a tile that has since been put in front.
 */
const firstTile = () => screen.getAllByRole('button')[0];

test('a picture opens Explore on its category, past the entry screen', async () => {
  // An empty list of flags leaves the nivlo tile out, so the family tile is the first.
  await renderWithApp(<TodayInformationMoreWays />, { answers: { featureFlagsForUser: [] } });
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();

  fireEvent.press(firstTile() as never);
  expect(navigate).toHaveBeenCalledWith('GuestView', {
    screen: 'ExploreTab',
    params: { initialTab: 'pool', initialUseCase: 'family', comingFromHomePage: true },
  });
  expect(useCategoriesEntryStore.getState().hasAppliedDiscoverySearch).toBe(true);
});

test('the Nivlo comes first while it is offered, and a guest without plans is asked for some', async () => {
  await renderWithApp(<TodayInformationMoreWays />, { as: 'guest', now: WINTER });
  // The tile may come only after the first render, so the check is repeated until it does.
  await waitFor(() => expect(firstTile()).toHaveAccessibleName('Get cozy in an Nivlo'));
  expect(screen.getByText('More ways to Lagunex')).toBeTruthy();

  // The store is changed under a mounted component, so this also shows that the title follows it.
  act(() => useTodayTabStore.getState().setShowEmptyPlans(true));
  expect(screen.getByText('What are you planning?')).toBeTruthy();
});
