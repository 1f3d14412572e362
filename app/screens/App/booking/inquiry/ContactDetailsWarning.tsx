/*
 * A yellow box with an icon, which tells the guest that the message seems to hold contact details;
 * its alert role and polite live region let a screen reader announce it.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';

/** It warns, and forbids nothing. */
export const ContactDetailsWarning = () => (
  <View accessible role="alert" aria-live="polite" style={styles.box}>
    <LagunexSvg icon="ErrorCircled" width={20} height={20} color={colors['yellow-800']} />
    <Text preset="subheadline" style={styles.words}>
      This looks like contact details. Keep messages and payments on Lagunex, where we can help if something
      goes wrong.
    </Text>
  </View>
);

/**
 * The words take the width that the icon leaves, so they wrap beside it.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: presets[2],
    padding: 12,
    borderWidth: 1,
    borderColor: colors['yellow-500'],
    borderRadius: radius.md,
    backgroundColor: colors['yellow-100'],
  },
  words: { flex: 1 },
});
