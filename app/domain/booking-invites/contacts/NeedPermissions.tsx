/*
 * Explains why the contacts are needed and leads to the phone's settings. Pressing the button
 * first starts listening for the app's state and then opens the settings; when the app is active
 * again, the listener is removed and `retry` is called. One ref holds the current listener, so
 * each way out can remove it.
 */
import { colors, presets } from 'korvane';
import { useEffect, useRef } from 'react';
import { AppState, type NativeEventSubscription, StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing, Text, verticalSpacing } from '@/components';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { showError } from '@/core/toast/showError';
import { device } from '@/platform/device';
import { ContactsPicture } from './ContactsPicture';

/** In the place of the contacts while they may not be read. */
export function NeedPermissions({ retry }: { retry(): void }) {
  const comingBack = useRef<NativeEventSubscription>(undefined);
  // Leaving the screen while the settings are open must not leave a listener that calls `retry`
  // later.
  useEffect(() => () => comingBack.current?.remove(), []);

  async function openSettings() {
    // A second press replaces the first listener; with both in place, one return would call
    // `retry` twice.
    comingBack.current?.remove();
    comingBack.current = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      comingBack.current?.remove();
      retry();
    });
    // Without the settings there is no return to wait for, and a later, unrelated one must not
    // retry.
    await device.openAppSettings().catch(() => {
      comingBack.current?.remove();
      showError("We couldn't open your phone's settings.");
    });
  }

  return (
    <View style={styles.frame}>
      <ScrollBody bounces={false} contentContainerStyle={styles.body}>
        <ContactsPicture />
        <Text preset="h4" style={styles.words}>
          Uh oh,{' '}
          <Text preset="h4" weight="bold" color={colors['accent-500']}>
            we need access to your contact list
          </Text>{' '}
          in order to share invites with your friends!
        </Text>
        <Text color={colors['text-secondary']} style={styles.words}>
          Tap on "Lagunex" in your "Settings" app and enable Contacts, or tap the button below.
        </Text>
      </ScrollBody>
      <Button text="Go to settings" onPress={openSettings} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, paddingHorizontal: horizontalSpacing.midLarge },
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: presets[3] },
  words: { textAlign: 'center' },
  button: { marginTop: presets[3], marginBottom: verticalSpacing.midLarge },
});
