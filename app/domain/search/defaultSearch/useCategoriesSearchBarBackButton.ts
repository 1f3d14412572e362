/*
 * Decides whether the categories search bar has a back button and what a press on it does.
 * Visibility and press both ask `chooseEffect`, so the button shows exactly when a press would do
 * something. The hook collects the facts from the experiment, the map and the entry screen, and
 * hands the same object to both.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useExperimentSearchV2Status } from '@/domain/search/searchV2Experiment';
import { resetMapPosition, useHasMapMoved } from './mapStart';
import { resetSearchToDefault } from './resetSearchToDefault';
import { useShouldShowCategoriesEntryScreen } from './useShouldShowCategoriesEntryScreen';

export type SearchBarVariant = 'v1' | 'v2';

type Facts = {
  isExperiment: boolean;
  hasMapMoved: boolean;
  showEntryScreen: boolean;
  variant: SearchBarVariant;
};
type Effect = 'resetMapPosition' | 'resetSearchToDefault' | 'navigateToTodayTab';

/**
 * The order ranks the effects: a moved map is put back first, whatever the experiment or variant.
 * With the map unmoved, the experiment ignores `variant`; outside it, `showEntryScreen` plays no
 * part and `v2` has no effect.
 */
function chooseEffect({ isExperiment, hasMapMoved, showEntryScreen, variant }: Facts): Effect | undefined {
  if (hasMapMoved) return 'resetMapPosition';
  if (isExperiment) return showEntryScreen ? undefined : 'resetSearchToDefault';
  return variant === 'v1' ? 'navigateToTodayTab' : undefined;
}

export const getCategoriesSearchBarBackButtonVisibility = (facts: Facts) => chooseEffect(facts) !== undefined;

/**
 * The `Record` type makes the caller supply a function for each name in `Effect`, so the lookup by
 * name finds one.
 */
export function handleCategoriesSearchBarBackPress(press: Facts & Record<Effect, () => void>) {
  const effect = chooseEffect(press);
  if (effect) press[effect]();
}

export function useCategoriesSearchBarBackButton({ variant }: { variant: SearchBarVariant }) {
  const navigation = useAppNavigation();
  const { isExperiment } = useExperimentSearchV2Status();
  const hasMapMoved = useHasMapMoved();
  const showEntryScreen = useShouldShowCategoriesEntryScreen();
  const facts = { isExperiment, hasMapMoved, showEntryScreen, variant };

  return {
    showBackButton: getCategoriesSearchBarBackButtonVisibility(facts),
    handleBackPress: () =>
      handleCategoriesSearchBarBackPress({
        ...facts,
        resetMapPosition,
        resetSearchToDefault,
        navigateToTodayTab: () => navigation.navigate('GuestView', { screen: 'TodayTab' }),
      }),
  };
}
