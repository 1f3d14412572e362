/*
 * Decides whether the search bar has a back button and what a press on it does. Both answers come
 * from chooseEffect with the same facts, so the button shows exactly when a press has an effect.
 * The hook gathers the facts and supplies the real actions, while the press handler takes both as
 * arguments and can run without React.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { useExperimentSearchV2Status } from '@/domain/search/searchV2Experiment';
import { resetMapPosition, useHasMapMoved } from './mapStart';
import { resetSearchToDefault } from './resetSearchToDefault';
import { useShouldShowCategoriesEntryScreen } from './useShouldShowCategoriesEntryScreen';

type Facts = {
  isExperiment: boolean;
  hasMapMoved: boolean;
  showEntryScreen: boolean;
  variant: SearchGeneration;
};
/**
 * Each name is also the key of its callback in the argument of handleCategoriesSearchBarBackPress,
 * which looks the callback up by it.
 */
type Effect = 'resetMapPosition' | 'resetSearchToDefault' | 'navigateToTodayTab';

function chooseEffect({ isExperiment, hasMapMoved, showEntryScreen, variant }: Facts): Effect | undefined {
  // A moved map comes before everything else. In the experiment, going back from a moved map in a
  // narrowed search thus takes two presses: the first restores the position, the second resets the
  // search.
  if (hasMapMoved) return 'resetMapPosition';
  if (isExperiment) return showEntryScreen ? undefined : 'resetSearchToDefault';
  // Outside the experiment the entry screen plays no part; only the v1 variant has somewhere to go
  // back to.
  return variant === 'v1' ? 'navigateToTodayTab' : undefined;
}

const getCategoriesSearchBarBackButtonVisibility = (facts: Facts) => chooseEffect(facts) !== undefined;

export function handleCategoriesSearchBarBackPress(press: Facts & Record<Effect, () => void>) {
  const effect = chooseEffect(press);
  if (effect) press[effect]();
}

export function useCategoriesSearchBarBackButton({ variant }: { variant: SearchGeneration }) {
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
