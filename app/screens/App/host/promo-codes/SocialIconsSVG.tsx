/*
 * Draws a centred row of overlapping round icons, hidden from screen readers because it is mere
 * decoration.
 */
import { colors, Icon, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';

const PLACES = [
  'third-party/instagram',
  'third-party/facebook',
  'third-party/tiktok',
  'third-party/chatting',
] as const;

/** Where a code could be shared. */
export const SocialIconsSVG = () => (
  <View aria-hidden style={styles.row}>
    {PLACES.map((name) => (
      <View key={name} style={styles.ring}>
        <Icon name={name} width={36} />
      </View>
    ))}
  </View>
);

/**
 * Each ring moves 8 to the left, over its neighbour. The row's padding of 8 makes up for the first
 * one's shift.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', paddingLeft: 8 },
  ring: { marginLeft: -8, padding: 2, borderRadius: radius.full, backgroundColor: colors.white },
});
