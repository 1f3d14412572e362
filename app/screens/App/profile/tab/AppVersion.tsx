/*
 * Draws the duck and the version line, each as the child of a diagnostics component that wraps it;
 * the line joins the app version and the build number, so version 2.1 with build 7 reads "Version
 * 2.1 (7)".
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import Duck from '@/assets/duck.svg';
import { device } from '@/platform/device';
import { PusherSheet } from '@/screens/App/debug/diagnostics/PusherSheet';
import { SvgShowdown } from '@/screens/App/debug/diagnostics/SvgShowdown';

export function AppVersion() {
  return (
    <View style={styles.centred}>
      <SvgShowdown>
        <Duck aria-hidden width={44} height={44} />
      </SvgShowdown>
      <PusherSheet>
        <Text preset="caption" color="tertiary" style={styles.version}>
          Version {device.appVersion()} ({device.buildNumber()})
        </Text>
      </PusherSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  version: { paddingTop: presets[1], paddingBottom: presets[2] },
});
