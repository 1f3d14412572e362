/*
 * Goes from the results for pools to those for courts, through the app's own screens and stores. A
 * case resets the stores, mounts the Explore tab with the screens it can open, selects a use case
 * of pools, and then picks Tennis by one of two ways. The number on the button that applies the
 * choice must return in the results, and the use case must be gone.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { userStore } from '@/core/stores/userStore';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { setSearchSpaceType } from '@/domain/search/categories/setSearchSpaceType';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { CategoriesScreen } from '@/screens/App/explore/CategoriesScreen';
import { FindASpaceScreen } from '@/screens/App/find-a-space/FindASpaceScreen';
import { FindASpaceScreenExperiment } from '@/screens/App/find-a-space/FindASpaceScreenExperiment';
import { CategoriesFiltersScreen } from '@/screens/App/search-filters/CategoriesFiltersScreen';
import { CategoriesFiltersScreenExperiment } from '@/screens/App/search-filters/CategoriesFiltersScreenExperiment';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="ExploreTab" component={CategoriesScreen} />
  </Tab.Navigator>
);

const press = (role: 'button' | 'radio', name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));

test.each([
  { by: 'Filters', generation: 'older', isExperiment: false },
  { by: 'Filters', generation: 'newer', isExperiment: true },
  { by: 'Find a space', generation: 'older', isExperiment: false },
  { by: 'Find a space', generation: 'newer', isExperiment: true },
])(
  'courts chosen by $by, in the $generation generation, are as many as promised, without the vibe of pools',
  async ({ by, isExperiment }) => {
    // The stores outlive a case, so they are reset before the first render. With `true` the
    // initial state replaces the old one instead of being merged into it.
    useListingSearchStore.setState(useListingSearchStore.getInitialState(), true);
    useCategoriesEntryStore.getState().clearEntryNavigation();
    useCategoryStore.getState().setSelectedUseCases();
    searchFilterStore.getState().reset();
    userStore.getState().setUserExperimentGroups({ search_v2_group: isExperiment });
    // Both generations of each screen are registered, because searchRoutes picks the route name
    // only when it navigates.
    await renderWithApp(
      <Stack.Navigator>
        <Stack.Screen name="GuestView" component={Tabs} />
        <Stack.Screen name="FindASpaceScreen" component={FindASpaceScreen} />
        <Stack.Screen name="FindASpaceScreenExperiment" component={FindASpaceScreenExperiment} />
        <Stack.Screen name="CategoriesFiltersScreen" component={CategoriesFiltersScreen} />
        <Stack.Screen
          name="CategoriesFiltersScreenExperiment"
          component={CategoriesFiltersScreenExperiment}
        />
      </Stack.Navigator>,
    );
    const { getState: categories } = useCategoryStore;
    await screen.findByText('Tennis');
    await act(async () => setSearchSpaceType('pool'));
    const isHotTub = ({ use_case }: { use_case: { slug: string } }) => use_case.slug === 'hot_tub';
    // Use cases arrive some time after the change of type. Selecting too early would select none,
    // and the last expectation would then prove nothing.
    await waitFor(() => expect(categories().useCases.some(isHotTub)).toBe(true));
    await act(async () => categories().useCases.filter(isHotTub).forEach(categories().selectUseCase));
    await screen.findByText(/^Showing \d+ pools$/);

    if (by === 'Filters') await press('button', 'Filters');
    else {
      // The longer way: the bar's summary opens the search screen, where the space type has a
      // button of its own.
      await press('button', /^Change search/);
      await press('button', /^Space type/);
    }
    await press('radio', 'Tennis');
    // Waits until the button is no longer busy and names a number, as in "Show 12 courts", from
    // which the next line reads "12".
    const show = await screen.findByRole('button', { name: /^Show \d+ \w+$/, busy: false });
    const promised = /\d+/.exec(show.props.accessibilityLabel)?.[0];
    await act(async () => fireEvent.press(show));

    await screen.findByText(`Showing ${promised} courts`);
    // Without this, a promise of 0 met by 0 results would pass as well.
    expect(Number(promised)).toBeGreaterThan(1);
    expect(categories().selectedUseCases).toEqual([]);
  },
);
