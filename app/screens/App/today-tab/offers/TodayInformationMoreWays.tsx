import { useWindowDimensions } from 'react-native';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { useUserStore } from '@/core/stores/userStore';
import { CARD_GAP, CardRow } from '@/screens/App/today-tab/CardRow';
import { TodayTabTitle } from '@/screens/App/today-tab/TodayTabTitle';
import { nivloTile, useCaseTiles } from './useCaseTiles';
import { WaysToLagunexCard } from './WaysToLagunexCard';

/** Share of the window between its margins: a whole tile, and enough of the next to invite a swipe. */
const SHARE = 0.65;

/** Pictures of what a guest could do, each of which opens Explore on it. */
export function TodayInformationMoreWays() {
  const offersNivlo = useFeatureFlag(FeatureFlags.NIVLO_PASS_UPSELL);
  const hasNoPlans = useTodayTabStore(({ showEmptyPlans }) => showEmptyPlans);
  const isSignedIn = useUserStore(({ user }) => !!user?.id);
  const cardWidth = Math.round(SHARE * (useWindowDimensions().width - 3 * CARD_GAP));

  return (
    <>
      <TodayTabTitle title={chooseTitle(hasNoPlans, isSignedIn)} />
      <CardRow
        cards={offersNivlo ? [nivloTile, ...useCaseTiles] : useCaseTiles}
        cardWidth={cardWidth}
        keyOf={({ title }) => title}
        drawCard={(tile) => <WaysToLagunexCard content={tile} cardWidth={cardWidth} />}
      />
    </>
  );
}

function chooseTitle(hasNoPlans: boolean, isSignedIn: boolean) {
  if (!hasNoPlans) return 'More ways to Lagunex';
  return isSignedIn ? 'What are you planning?' : 'Ways to Lagunex';
}
