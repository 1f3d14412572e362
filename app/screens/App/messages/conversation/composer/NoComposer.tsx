/*
 * Shows the given reason as centred secondary text below a dividing line, with the status role so
 * that assistive technology can announce it.
 */
import { colors, presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { CentredText } from '@/components/text/CentredText';

/** Where nothing can be written, it says why. */
export const NoComposer = ({ reason }: { reason: string }) => (
  <CentredText role="status" preset="subheadline" color="secondary" style={styles.reason}>
    {reason}
  </CentredText>
);

const styles = StyleSheet.create({
  reason: {
    padding: presets[3],
    borderTopWidth: 1,
    borderTopColor: colors['border-tertiary'],
  },
});
