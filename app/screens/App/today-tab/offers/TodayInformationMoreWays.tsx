import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { mouseDragProps } from '@/components/list/mouseDragProps';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useTodayTabStore } from '@/core/notifications/todayTabStore';
import { useUserStore } from '@/core/stores/userStore';
import { TodayTabTitle } from '@/screens/App/today-tab/TodayTabTitle';
import { nivloTile, useCaseTiles } from './useCaseTiles';
import { WaysToLagunexCard } from './WaysToLagunexCard';

const GAP = horizontalSpacing.midLarge;
/** Of the window between its margins: a whole tile, and enough of the next to invite a swipe. */
const SHARE = 0.65;

/** Pictures of what a guest could do, each of which opens Explore on it. */
export function TodayInformationMoreWays() {
  const offersNivlo = useFeatureFlag(FeatureFlags.NIVLO_PASS_UPSELL);
  const hasNoPlans = useTodayTabStore(({ showEmptyPlans }) => showEmptyPlans);
  const isSignedIn = useUserStore(({ user }) => !!user?.id);
  const cardWidth = Math.round(SHARE * (useWindowDimensions().width - 3 * GAP));
  const step = cardWidth + GAP;

  return (
    <>
      <TodayTabTitle title={chooseTitle(hasNoPlans, isSignedIn)} />
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        {...mouseDragProps}
        snapToInterval={step}
        decelerationRate="fast"
        initialNumToRender={3}
        maxToRenderPerBatch={4}
        windowSize={5}
        data={offersNivlo ? [nivloTile, ...useCaseTiles] : useCaseTiles}
        keyExtractor={({ title }) => title}
        getItemLayout={(_, index) => ({ index, length: step, offset: step * index })}
        renderItem={({ item }) => (
          <View style={[styles.slot, { width: step }]}>
            <WaysToLagunexCard content={item} cardWidth={cardWidth} />
          </View>
        )}
        style={styles.list}
        contentContainerStyle={styles.tiles}
      />
    </>
  );
}

function chooseTitle(hasNoPlans: boolean, isSignedIn: boolean) {
  if (!hasNoPlans) return 'More ways to Lagunex';
  return isSignedIn ? 'What are you planning?' : 'Ways to Lagunex';
}

const styles = StyleSheet.create({
  list: { marginTop: verticalSpacing.small },
  // The gap before the first tile is the screen's margin.
  slot: { paddingLeft: GAP },
  tiles: { paddingRight: GAP },
});
