/*
 * Tells the user that the account is gone and then signs them out of it. "Okay", the close control
 * and the back button all do the same: they mark the news as acknowledged, which starts a timer of
 * one second. If the screen goes away earlier, the sign-out happens at that moment. Until then the
 * handling of expired sessions is paused.
 */
import { presets } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, LagunexSvg, Screen, Text } from '@/components';
import { useScreenBack } from '@/core/navigation/useScreenBack';
import { pauseSessionExpiry } from '@/core/session/handleInvalidAuth';
import { userStore } from '@/core/stores/userStore';
import { leaveDeletedAccount } from './leaveDeletedAccount';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    DeleteAccountConfirmationScreen: undefined;
  }
}

export function DeleteAccountConfirmationScreen() {
  const { isAcknowledged, acknowledge } = useFarewell();
  const { bottom } = useSafeAreaInsets();

  return (
    <Screen
      testID="DeleteAccountConfirmationScreen"
      preset="fixed"
      statusBar="dark-content"
      headerLeftType="close"
      headerLeftPress={acknowledge}
      style={{ paddingBottom: bottom + presets[3] }}
    >
      <View style={styles.news}>
        <LagunexSvg icon="DeflatedBall" width={222} height={180} />
        <Text
          role="heading"
          preset="h3"
          weight="bold"
          text="Your account has been deleted."
          style={styles.title}
        />
      </View>
      <Button
        testID="deletionOkay"
        preset="fullWidthPrimary"
        text="Okay"
        disabled={isAcknowledged}
        onPress={acknowledge}
      />
    </Screen>
  );
}

const SIGN_OUT_DELAY_MS = 1000;

/** Signs out of the deleted account, once: a moment after it is acknowledged, or when the screen goes away. */
function useFarewell() {
  // Read once, at the first render, so that the sign-out concerns the deleted account even if the
  // store holds somebody else by then.
  const [userId] = useState(() => userStore.getState().user?.id);
  const [isAcknowledged, setIsAcknowledged] = useState(false);
  // The timer and the unmounting can both call `leave`; the first to do so sets this, and the
  // second call does nothing.
  const hasLeft = useRef(false);

  const leave = useEffectEvent(() => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    void leaveDeletedAccount(userId);
  });

  useEffect(() => {
    // Every request is refused from now on, which must not end in "Session expired, please login again.".
    const resume = pauseSessionExpiry();
    // The order matters: the sign-out begins while the pause still holds.
    return () => {
      leave();
      resume();
    };
  }, []);

  useEffect(() => {
    // Acknowledging twice sets the same value again, so this effect does not rerun and the second
    // is not counted anew.
    if (!isAcknowledged) return;
    const timer = setTimeout(leave, SIGN_OUT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isAcknowledged]);

  useScreenBack(() => {
    setIsAcknowledged(true);
    return true;
  });

  return { isAcknowledged, acknowledge: () => setIsAcknowledged(true) };
}

const styles = StyleSheet.create({
  news: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: presets[4] },
  title: { textAlign: 'center' },
});
