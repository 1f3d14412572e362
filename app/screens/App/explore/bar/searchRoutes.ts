/*
 * Opens the filters screen and the Find a space screen in the generation that the experiment
 * selects. The experiment is asked on each call, not once at load.
 */
import type { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes } from '@/core/navigation/routes';
import { isSearchV2Experiment } from '@/domain/search/searchV2Experiment';

/**
 * Asks for `navigate` alone, so a caller may pass any object with a matching one.
 */
type Navigation = Pick<typeof RootNavigation, 'navigate'>;

export const getCategoriesFiltersScreenName = () =>
  isSearchV2Experiment() ? 'CategoriesFiltersScreenExperiment' : 'CategoriesFiltersScreen';

export const getFindASpaceScreenName = () =>
  isSearchV2Experiment() ? 'FindASpaceScreenExperiment' : 'FindASpaceScreen';

export const navigateToCategoriesFilters = (
  navigation: Navigation,
  params: RootRoutes['CategoriesFiltersScreen'],
) => navigation.navigate(getCategoriesFiltersScreenName(), params);

export const navigateToFindASpace = (navigation: Navigation, params: RootRoutes['FindASpaceScreen']) =>
  navigation.navigate(getFindASpaceScreenName(), params);
