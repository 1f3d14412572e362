/*
 * Shows a fixed welcome with a picture, two texts and a button that opens the marketing tab for
 * the given listing. It reads no store and makes no request, so the caller decides when a listing
 * has no earnings and passes the id. The press does not wait for openMarketingTab to finish, which
 * the void makes plain.
 */
import { Button, Card, presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { openMarketingTab } from '@/domain/hosting/marketing/openMarketingTab';

/** In the chart's place, for a listing that nobody has paid for so far. */
export const NoEarningsYet = ({ listingId }: { listingId: string }) => (
  <Card style={styles.card}>
    <LagunexSvg icon="PiggyBank" width={96} height={96} />
    <CentredText role="heading" preset="title-4">
      Your first earnings will show up here
    </CentredText>
    <CentredText preset="subheadline" color="secondary">
      After your first guests, you'll see what this space earns by week, month and year. A promo code helps
      them find you.
    </CentredText>
    <Button buttonStyle="capsule" onPress={() => void openMarketingTab(listingId)} style={styles.button}>
      Promote your listing
    </Button>
  </Card>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: presets[2], paddingVertical: presets[5], paddingHorizontal: presets[4] },
  button: { marginTop: presets[2] },
});
