/*
 * Draws the button that opens the guide, with a dot laid over its corner. The badges hook decides
 * whether the dot shows, and a press clears it before the caller takes over.
 */
import { colors, IconButton, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useHostProTabBadges } from '@/domain/hosting/pro-tab/useHostProTabBadges';

/** Bears a dot until the host has opened the guide. */
export function HostingGuideIconButton({ onPress }: { onPress(): void }) {
  const { showHostingGuideBadge, dismissHostingGuideBadge } = useHostProTabBadges();

  return (
    <View>
      <IconButton
        icon="book-open-text"
        variant="tertiary"
        size="lg"
        accessibilityLabel="Open hosting guide"
        onPress={() => {
          dismissHostingGuideBadge();
          onPress();
        }}
      />
      {showHostingGuideBadge && <View testID="HostingGuideDot" style={styles.dot} />}
    </View>
  );
}

const DOT = 12;

/**
 * The dot covers part of the button, so without pointerEvents set to none it would catch presses
 * meant for it.
 */
const styles = StyleSheet.create({
  dot: {
    pointerEvents: 'none',
    position: 'absolute',
    top: 8,
    right: 8,
    width: DOT,
    height: DOT,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
});
