/*
 * Draws the band that tells of a connection problem: a picture, a message and a retry button. The
 * `status` prop picks both the words and the picture, while the connection store supplies the
 * retry function and says whether a check is running. The same words are handed to
 * `useAnnouncement`.
 */
import CloudSlash from '@phosphor-icons/core/assets/duotone/cloud-slash-duotone.svg';
import WifiSlash from '@phosphor-icons/core/assets/duotone/wifi-slash-duotone.svg';
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useConnectionStore } from '@/core/graphql/connectionStore';
import { Button } from './button/Button';
import { useAnnouncement } from './useAnnouncement';

/**
 * The keys also form the type of `status`, so another kind of outage needs its message here before
 * a caller can pass it.
 */
const MESSAGES = {
  unreachable: "We can't reach Lagunex right now. Trying again…",
  offline: "You're offline. We'll reconnect when you're back.",
};

/** In a file of its own, as hardly any start needs to run it. */
export function ConnectionNotice({ status }: { status: keyof typeof MESSAGES }) {
  const checking = useConnectionStore((state) => state.checking);
  const retry = useConnectionStore((state) => state.retry);
  const insets = useSafeAreaInsets();
  const Glyph = status === 'offline' ? WifiSlash : CloudSlash;
  useAnnouncement(MESSAGES[status]);

  // The band stands at the top of the display, so the inset is added to its padding to keep the
  // words clear of the status bar.
  return (
    <View style={[styles.banner, { paddingTop: insets.top + presets[2] }]}>
      <Glyph aria-hidden width={24} height={24} color={colors['text-accent']} />
      <Text
        role="alert"
        preset="subheadline-small"
        weight="semibold"
        color="dark-blue"
        style={styles.message}
      >
        {MESSAGES[status]}
      </Text>
      <Button
        preset="smallPrimary"
        text="Retry"
        loading={checking}
        loadingColor={colors['accent-500']}
        onPress={() => retry()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2] + presets[1],
    paddingHorizontal: presets[3],
    paddingBottom: presets[2],
    borderBottomWidth: 1,
    borderBottomColor: colors['accent-200'],
    backgroundColor: colors['accent-100'],
  },
  message: { flex: 1 },
});
