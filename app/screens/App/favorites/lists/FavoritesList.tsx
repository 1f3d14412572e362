import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LargeTabTitle, ScreenLayout } from '@/components';
import { MembershipForYou } from '@/screens/App/passes/for-you/MembershipForYou';
import { FavoriteListIntro } from './FavoriteListIntro';
import { PAGE_COLOR } from './pageColor';

const EDGES = { edges: ['top'] } as const;

/** The guest's passes and favourite lists. */
export const FavoritesList = () => (
  <ScreenLayout
    hideHeader
    preset="fixed"
    safeAreaProps={EDGES}
    backgroundColor={PAGE_COLOR}
    testID="FavoritesList"
  >
    <FavoriteListIntro
      listHeaderTop={
        <>
          <View style={styles.title}>
            <LargeTabTitle>For you</LargeTabTitle>
          </View>
          <MembershipForYou />
        </>
      }
    />
  </ScreenLayout>
);

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[4],
    paddingBottom: presets[3],
  },
});
