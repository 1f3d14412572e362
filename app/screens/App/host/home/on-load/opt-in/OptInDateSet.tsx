import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { appStore } from '@/core/stores/appStore';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { OptInStep } from './OptInStep';
import { useOptInFlow } from './useOptInFlow';

/** Leads on to what is left to do until the listing opens. */
export function OptInDateSet() {
  const navigation = useAppNavigation();
  const { listing, close } = useOptInFlow();

  function reviewChecklist() {
    useHostAnalyticsStore.getState().setSelectedListingId(listing.id);
    close();
    // Where there is a Pro tab, the checklist stands on the tab that manages the listing, not on the hosting tab.
    const { proTab } = appStore.getState();
    const manage = { screen: 'ManageTab', params: { listingId: listing.id } } as const;
    const dashboard = { screen: 'Dashboard', params: { initialListingId: listing.id } } as const;
    navigation.navigate('HostView', proTab ? manage : { screen: 'HostTab', params: dashboard });
  }

  return (
    <OptInStep
      picture={
        <View style={styles.party}>
          <LagunexSvg icon="Confetti" width={PARTY_SIZE} height={PARTY_SIZE} />
        </View>
      }
      title="Your opening date is set!"
      text="Take some time to go over your check list for the summer to maximize earnings"
      buttons={<Button preset="fullWidthPrimary" text="Review summer checklist" onPress={reviewChecklist} />}
    />
  );
}

const PARTY_SIZE = moderateScale(80);

const styles = StyleSheet.create({
  party: { alignItems: 'center', paddingTop: presets[4], paddingBottom: presets[2] },
});
