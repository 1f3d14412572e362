/*
 * Shows a listing's score in a centred card, with a line about its recent change where there is
 * one and a button that asks for the reasons. It keeps no state: the button just calls
 * `onWhyPress`, and the caller decides what opens.
 */
import { Button, Icon, presets, Row, Spacer, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, VextaAiTypography } from '@/components';
import { earningsCardStyle } from '@/screens/App/host/earnings/earningsCardStyle';
import { BookabilityGauge } from './BookabilityGauge';
import type { ListingBookabilityScore } from './ListingBookabilityScore';

type Props = { data: ListingBookabilityScore; onWhyPress(): void };

/** How easily guests find and book the listing, and how that has changed lately. */
export function BookabilityScoreCard({ data, onWhyPress }: Props) {
  // `momentum` may be missing or have no message. The `!!` below turns both cases into `false`,
  // which renders nothing, whereas a bare empty string would end up outside a text element.
  const { bookabilityScore, bookabilityScoreLabel, bookabilityScoreStatus, momentum } = data;

  return (
    <View style={[earningsCardStyle, styles.card]}>
      <BookabilityGauge
        score={bookabilityScore}
        label={bookabilityScoreLabel}
        status={bookabilityScoreStatus}
        testID="bookability-score"
      />
      <Row style={styles.author}>
        <Icon name="vexta-ai" width={moderateScale(20)} color="primary" />
        <VextaAiTypography size="sm">Vexta AI</VextaAiTypography>
      </Row>
      {!!momentum?.message && (
        <Typography size="sm" weight="semibold" color="text-secondary" style={styles.momentum}>
          {momentum.message}
        </Typography>
      )}
      <Spacer height={2} />
      <Button variant="secondary" buttonStyle="capsule" onPress={() => onWhyPress()}>
        Why is this my score?
      </Button>
    </View>
  );
}

/**
 * `paddingTop` equals the shared card's `padding`, so just the bottom is changed here.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingTop: presets[3], paddingBottom: presets[4] },
  author: { gap: 6, marginTop: presets[2] },
  momentum: { marginTop: presets[2], textAlign: 'center' },
});
