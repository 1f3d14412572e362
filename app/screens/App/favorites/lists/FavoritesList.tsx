/*
 * Puts the guest's passes and favorite lists on one scrolling page. The passes go in as the header
 * of the lists, so both move together. Until it is known how much room the passes take, a skeleton
 * stands in and the lists are held back, so they don't jump once that is settled.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LargeTabTitle, ScreenLayout } from '@/components';
import { MembershipForYou } from '@/screens/App/passes/for-you/MembershipForYou';
import { PassesSkeleton } from '@/screens/App/passes/for-you/PassesSkeleton';
import { useIsPassesRoomUnknown } from '@/screens/App/passes/for-you/passesRoom';
import { FavoriteListIntro } from './FavoriteListIntro';
import { PAGE_COLOR } from './pageColor';

/**
 * Made once outside the component, so the layout gets the same object on every render.
 */
const EDGES = { edges: ['top'] } as const;

/** The guest's passes and favourite lists. */
export function FavoritesList() {
  // The one flag drives both sides: it shows the skeleton and holds back the lists, so the two
  // cannot disagree. The passes stay mounted either way.
  const isHeldBack = useIsPassesRoomUnknown();

  return (
    <ScreenLayout
      hideHeader
      preset="fixed"
      safeAreaProps={EDGES}
      backgroundColor={PAGE_COLOR}
      testID="FavoritesList"
    >
      <FavoriteListIntro
        isHeldBack={isHeldBack}
        listHeaderTop={
          <>
            <View style={styles.title}>
              <LargeTabTitle>For you</LargeTabTitle>
            </View>
            {isHeldBack && <PassesSkeleton />}
            <MembershipForYou />
          </>
        }
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[4],
    paddingBottom: presets[3],
  },
});
