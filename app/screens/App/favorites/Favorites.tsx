import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LargeTabTitle, ListNotice, ScreenLayout, useAppNavigation } from '@/components';
import { MembershipForYou } from '@/screens/App/passes/for-you/MembershipForYou';

/** What the guest has bought and saved. */
export function Favorites() {
  const navigation = useAppNavigation();

  return (
    <ScreenLayout hideHeader>
      <View style={styles.heading}>
        <LargeTabTitle>For you</LargeTabTitle>
      </View>
      <MembershipForYou />
      <ListNotice
        picture="EmptyList"
        message="Your favorite lists are still to come."
        action="Explore listings"
        onPress={() => navigation.navigate('GuestView', { screen: 'ExploreTab' })}
      />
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
