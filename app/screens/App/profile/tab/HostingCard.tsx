/*
 * Shows one card out of three, chosen by two flags. The view is checked first and the role second,
 * so the invitation to list a space is left for those who are neither in the host view nor hosts.
 * Two of the cards change the view through switchTo, the third starts a listing, and all share one
 * private layout.
 */
import { colors, Icon, type IconName, presets, radius, shadows, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { type AppView, appStore } from '@/core/stores/appStore';
import { useNavigateToCreateListing } from '@/domain/hosting/useNavigateToCreateListing';

/** The view that is left goes, so that the back button cannot lead into it. */
function switchTo(view: AppView) {
  // The view is stored before the stack is reset, so that the screens mounted by the reset already
  // find the new one in the store.
  appStore.getState().handleAppView(view);
  RootNavigation.resetTo(view === 'host' ? 'HostView' : 'GuestView');
}

/** A host's way to the other view, and everybody else's way to become one. */
export function HostingCard({ isHost, isHostView }: { isHost: boolean; isHostView: boolean }) {
  // Only the last card uses this, but a hook must run on every render and so stands before the
  // first return.
  const createListing = useNavigateToCreateListing();

  // Being in the host view is enough: with isHostView true and isHost false the way back to the
  // guest view is still offered.
  if (isHostView) {
    return (
      <Card
        icon="arrows-left-right"
        title="Switch to guest view"
        caption="Find a place for your own afternoon."
        onPress={() => switchTo('guest')}
      />
    );
  }
  if (isHost) {
    return (
      <Card
        icon="arrows-left-right"
        title="Switch to host view"
        caption="Your bookings, calendar and earnings."
        onPress={() => switchTo('host')}
      />
    );
  }
  return (
    <Card
      icon="house-line"
      title="List your space"
      caption="Earn from your pool, court or yard."
      onPress={createListing}
    />
  );
}

type CardProps = { icon: IconName; title: string; caption: string; onPress(): void };

function Card({ icon, title, caption, onPress }: CardProps) {
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <View style={styles.disc}>
        <Icon name={icon} color="yellow-800" />
      </View>
      <View style={styles.words}>
        <Text preset="headline">{title}</Text>
        <Text preset="subheadline-small" color="secondary">
          {caption}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderWidth: 1,
    borderColor: colors['border-tertiary'],
    borderRadius: radius.lg,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
  disc: { padding: 12, borderRadius: radius.full, backgroundColor: colors['yellow-100'] },
  words: { flex: 1 },
});
