/*
 * Draws a centred message in the place of a map that can't be shown. The reason handed in picks a
 * fixed title and message, which stand under a pin icon on a white disc. It keeps no state, so
 * another reason simply brings other words.
 */
import { colors, Icon, presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { MapAbsence } from '@/platform/maps/types';

/**
 * The `Record` over `MapAbsence` makes the compiler ask for words for each reason, so the lookup
 * in `MapNotice` needs no fallback.
 */
const WORDS: Record<MapAbsence, { title: string; message: string }> = {
  'switched-off': { title: 'No map here', message: 'Maps are not available in this version of the app.' },
  failed: { title: "The map didn't load", message: "Check your connection. We'll keep trying." },
};

/** Low enough for the small maps of a listing or a booking. */
export function MapNotice({ reason }: { reason: MapAbsence }) {
  const { title, message } = WORDS[reason];
  return (
    <View role="status" style={styles.notice}>
      <View style={styles.disc}>
        <Icon name="map-pin-area" width={28} color={colors['accent-500']} />
      </View>
      <Text preset="headline" style={styles.text}>
        {title}
      </Text>
      <Text preset="subheadline" color="secondary" style={styles.text}>
        {message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: presets[4] },
  disc: {
    marginBottom: presets[3],
    padding: presets[3],
    borderRadius: radius.full,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
  text: { maxWidth: 280, textAlign: 'center' },
});
