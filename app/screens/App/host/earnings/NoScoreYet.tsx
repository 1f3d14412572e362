/*
 * Tells a host that a listing has no score yet, and offers a button that opens the host's manage
 * tab with the id of that listing. It fetches nothing and keeps no state.
 */
import { Button, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { openView } from '@/core/links/linkNavigation';
import { earningsCardStyle } from './earningsCardStyle';

/** A listing is scored once it has been online. */
export const NoScoreYet = ({ listingId }: { listingId: string }) => (
  <View style={[earningsCardStyle, styles.card]}>
    <LagunexSvg icon="OpenForBusiness" width={120} height={96} />
    <Typography size="sm" color="text-secondary" style={styles.words}>
      No Vexta score is available for this listing yet.
    </Typography>
    <Typography size="sm" color="text-secondary" style={styles.words}>
      It comes with your first days online, along with tips that bring you guests.
    </Typography>
    <Button
      variant="secondary"
      buttonStyle="capsule"
      onPress={() => openView('host', { screen: 'ManageTab', params: { listingId } })}
    >
      Get your listing ready
    </Button>
  </View>
);

/**
 * `paddingVertical` is more specific than the `padding` of the shared card style, so it decides
 * the top and bottom while the sides keep the shared value.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: presets[2], paddingVertical: presets[4] },
  words: { maxWidth: 290, textAlign: 'center' },
});
