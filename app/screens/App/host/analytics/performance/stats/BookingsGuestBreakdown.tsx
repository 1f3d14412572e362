/*
 * Shows the numbers of unique and repeat guests in a card, followed by a hint about the Fans
 * feature with a link to its help page. The counts come in through props and are shown unchanged;
 * the only action is the link, which is reported to analytics and then opened in the web view
 * screen.
 */
import { colors, presets, radius, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ZENDESK_FAN_FAVORITE_LINK } from '@/core/constants';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { TouchableTextWithArrow } from './TouchableTextWithArrow';

/**
 * Both counts are ready-made strings, so any formatting is up to the caller.
 */
type Props = { uniqueGuestCount: string; repeatGuestCount: string };

/** How many came, how many came back, and how to win more of the latter. */
export function BookingsGuestBreakdown({ uniqueGuestCount, repeatGuestCount }: Props) {
  const { navigate } = useAppNavigation();

  // The event goes out before the screen changes. The optional call means that a missing analytics
  // client doesn't stop the page from opening.
  function explain() {
    SegmentService.client?.hostPerfPressedFanFavoriteFAQ({});
    navigate('WebViewComponent', { url: ZENDESK_FAN_FAVORITE_LINK });
  }

  return (
    <>
      <View style={styles.card}>
        <Guests
          image={<LagunexSvg icon="Rating" width={18} height={18} color={colors['yellow-500']} />}
          caption="Unique guests"
          count={uniqueGuestCount}
        />
        <View style={styles.line} />
        <Guests
          image={<LagunexSvg icon="ActionRebook" width={18} height={18} color={colors['accent-500']} />}
          caption="Repeat guests"
          count={repeatGuestCount}
        />
      </View>
      <View>
        <Text preset="caption" color="secondary">
          Use the Fans feature to increase repeat guests and earn a Fan Favorite badge on your listing.
        </Text>
        <TouchableTextWithArrow text="Learn more" onPress={explain} />
      </View>
    </>
  );
}

/**
 * One row of the card. Being accessible as a whole, it is read out as a single item, so the
 * caption and its count aren't heard apart.
 */
const Guests = ({ image, caption, count }: { image: ReactNode; caption: string; count: string }) => (
  <View accessible style={styles.row}>
    {image}
    <Text preset="subheadline" color="secondary" style={styles.caption}>
      {caption}
    </Text>
    <Text weight="semibold">{count}</Text>
  </View>
);

/**
 * The caption's flex takes up the free width and pushes the count to the far edge. Rows have a
 * minimum height, not a fixed one, so larger type can make them grow.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['background-primary'],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 44 },
  caption: { flex: 1 },
  line: { height: 1, backgroundColor: colors['border-tertiary'] },
});
