import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LargeTabTitle, ScreenLayout } from '@/components';
import { MembershipForYou } from '@/screens/App/passes/for-you/MembershipForYou';

export function FavoritesList() {
  return (
    <ScreenLayout hideHeader testID="FavoritesList">
      <View style={styles.heading}>
        <LargeTabTitle>For you</LargeTabTitle>
      </View>
      <MembershipForYou />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  heading: {
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[4],
    paddingBottom: presets[2],
  },
});
