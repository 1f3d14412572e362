import { colors, presets, shadows } from 'korvane';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components';
import { logOut } from '@/core/session/logOut';
import { useUserStore } from '@/core/stores/userStore';

export function LogOutButton() {
  const isSignedIn = useUserStore((state) => state.user !== null);
  const [isLeaving, setIsLeaving] = useState(false);
  if (!isSignedIn) return null;

  const leave = () => {
    setIsLeaving(true);
    void logOut();
  };

  return (
    <Button
      preset="fullWidthBare"
      text="Log out"
      loading={isLeaving}
      loadingColor={colors.blue}
      onPress={leave}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginTop: presets[4], minWidth: 160, boxShadow: shadows.card },
});
