import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';

/** The slugs of a tab and of a use case on it. */
type Aim = { initialTab?: string; initialUseCase?: string };

/** The way from Home to Explore's results, past its own first page. */
export function useExplore() {
  const navigation = useAppNavigation();

  return (aim?: Aim) => {
    useCategoriesEntryStore.getState().setHasAppliedDiscoverySearch(true);
    navigation.navigate('GuestView', {
      screen: 'ExploreTab',
      params: { ...aim, comingFromHomePage: true },
    });
  };
}
