/*
 * Shows the notice that managing a space is not built yet, with a log-out button inside it so that
 * the host can still sign out here.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { NotBuiltYet } from '@/components/NotBuiltYet';
import { LogOutButton } from '@/screens/App/profile/LogOutButton';

export function ManageTabEntryScreen() {
  return (
    <NotBuiltYet title="Manage your space">
      <View style={styles.logOut}>
        <LogOutButton />
      </View>
    </NotBuiltYet>
  );
}

const styles = StyleSheet.create({
  logOut: { minWidth: 160, marginTop: presets[4] },
});
