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
  // The last icon stands over the rows' end, not its wider button.
  actions: { marginRight: -14 },
});
