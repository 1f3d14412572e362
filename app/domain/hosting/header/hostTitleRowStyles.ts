import { presets } from 'korvane';
import { StyleSheet } from 'react-native';

/** For a host's screen that has its title on the left and the header actions on the right. */
export const hostTitleRowStyles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: presets[2],
    minHeight: 52,
  },
  // Aligns the last icon, and not its wider button, with the end of the rows below.
  actions: { marginRight: -14 },
});
