import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { presets } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components';
import { NotBuiltYet } from '@/components/NotBuiltYet';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import type { HostHomeRoutes } from '@/screens/App/navigation/HostHomeRoutes';

export function HostHomeScreen({ navigation }: NativeStackScreenProps<HostHomeRoutes, 'HostHomeScreen'>) {
  // The app can open on this screen, so it lifts the launch screen.
  useEffect(() => {
    hideSplashAfterPaint();
  }, []);

  return (
    <NotBuiltYet title="Today">
      <Button
        preset="mediumBlue"
        text="Your profile"
        onPress={() => navigation.navigate('ProfileScreen')}
        style={styles.profile}
      />
    </NotBuiltYet>
  );
}

const styles = StyleSheet.create({
  profile: { marginTop: presets[4] },
});
