/*
 * Shows an info icon whose sheet explains what the performance scores mean, with one box for the
 * hosting scores and one for the listing scores. The texts are fixed; the listing id serves only
 * to tell analytics where the icon was pressed.
 */
import { colors, presets, radius, Text } from 'korvane';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { SegmentService } from '@/core/analytics/SegmentService';
import { InfoIconSheet } from '@/domain/hosting/tips/InfoIconSheet';
import HostDrawing from '@/screens/App/host/analytics/performance/assets/host.svg';
import PoolDrawing from '@/screens/App/host/analytics/performance/assets/pool.svg';

/**
 * The id may be null, and the event is then sent with null. With no analytics client the optional
 * call sends nothing.
 */
export const ScoresInfo = ({ listingId }: { listingId: string | null }) => (
  <InfoIconSheet
    title="Performance scores"
    description="These scores are based on the last 12 months of data. They indicate how active you are as a host and how optimized your listing page and settings are. Accounts with higher scores benefit from better search ranking and conversion."
    snapPoints={['80%', '95%']}
    onPress={() => SegmentService.client?.hostPerfPressedInfoIconScores({ listingId })}
  >
    <Box
      Picture={HostDrawing}
      title="Hosting scores"
      text="These scores reflect your hosting engagement on the platform. How fast you respond, often you accept requests, and the less you cancel will positively impact this score."
    />
    <Box
      Picture={PoolDrawing}
      title="Listing scores"
      text="These scores are all about the quality of your listing. Completing your listing, uploading great photos, and keeping your price competitive, yet affordable, will improve your listing score."
    />
  </InfoIconSheet>
);

/**
 * Picture is a component type, not a finished element, so Box can give both drawings the same
 * size.
 */
type BoxProps = { Picture: ComponentType<SvgProps>; title: string; text: string };

/**
 * The drawing is hidden from screen readers, as the title next to it already names the group. That
 * title has the heading role, which lets them jump from one box to the other.
 */
const Box = ({ Picture, title, text }: BoxProps) => (
  <View style={styles.box}>
    <View style={styles.heading}>
      <Picture aria-hidden width={32} height={32} />
      <Text role="heading" preset="headline">
        {title}
      </Text>
    </View>
    <Text preset="subheadline" color="secondary">
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: presets[2],
    marginTop: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
});
