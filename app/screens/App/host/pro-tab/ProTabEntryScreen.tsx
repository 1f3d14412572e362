import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { presets } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components';
import { NotBuiltYet } from '@/components/NotBuiltYet';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useHostProTabBadges } from '@/domain/hosting/pro-tab/useHostProTabBadges';
import { SelectedListingScreen } from '@/domain/listing-selector/SelectedListingScreen';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';

export function ProTabEntryScreen({ route }: BottomTabScreenProps<HostTabRoute, 'ProTab'>) {
  const { navigate } = useAppNavigation();
  const isFocused = useIsScreenFocused();
  const { showProNavBadge, dismissNavBadge } = useHostProTabBadges();

  useEffect(() => {
    if (isFocused && showProNavBadge) dismissNavBadge();
  }, [isFocused, showProNavBadge, dismissNavBadge]);

  return (
    <SelectedListingScreen title="Pro" listingIdFromRoute={route.params?.listingId}>
      {({ id }) => (
        <NotBuiltYet title="Pro">
          <Button
            preset="mediumPrimary"
            text="Manage guests"
            onPress={() => navigate('ManageGuests', { listingId: id })}
            style={styles.guests}
          />
        </NotBuiltYet>
      )}
    </SelectedListingScreen>
  );
}

const styles = StyleSheet.create({ guests: { marginTop: presets[4] } });
