import { colors, Icon, MIN_TARGET, presets, Row, radius, Spacer, Touchable, Typography } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { LagunexSvg, LoadFailure } from '@/components';
import type { IconName } from '@/components/icon/findDrawing';
import { HelperService } from '@/domain/bookings/HelperService';
import { earningsCardStyle } from './earningsCardStyle';

/** With all its figures, on every phone. Its skeleton keeps as much room. */
export const CARD_HEIGHT = 262;

const UNKNOWN = '—';

export type EarningsCardMetrics = {
  /** With its currency. */
  earningsAmount: string;
  viewsCount: number;
  bookingsCount: number;
  metricsLoading: boolean;
  /** What there is to say where nothing was earned. */
  hint?: string;
  /** Given where the figures did not load. */
  onRetry?(): void;
};

type Props = EarningsCardMetrics & {
  timeframeLabel: string;
  onPressTimeframe(): void;
  onPressSeeTransactions(): void;
};

/** What a listing has earned, and how many guests have looked and booked. */
export function EarningsCard({
  earningsAmount,
  viewsCount,
  bookingsCount,
  metricsLoading,
  hint,
  onRetry,
  timeframeLabel,
  onPressTimeframe,
  onPressSeeTransactions,
}: Props) {
  return (
    <View style={[earningsCardStyle, styles.card]}>
      <Touchable
        aria-label={`Select timeframe, ${timeframeLabel}`}
        aria-haspopup="menu"
        pressedOpacity={0.7}
        onPress={onPressTimeframe}
        style={[styles.link, styles.timeframe]}
      >
        <Typography size="sm" weight="semibold" color="text-secondary">
          {timeframeLabel}
        </Typography>
        <Icon name="caret-down" width={16} color="text-secondary" />
      </Touchable>
      <LagunexSvg icon="PiggyEarnings" width={60} height={47} />
      {onRetry ? (
        <LoadFailure message="Your earnings did not load." onRetry={onRetry} />
      ) : (
        <>
          <Typography
            variant="title"
            size="lg"
            weight="bold"
            aria-busy={metricsLoading}
            style={styles.amount}
          >
            {metricsLoading ? UNKNOWN : earningsAmount}
          </Typography>
          {!!hint && !metricsLoading && (
            <Typography size="sm" color="text-secondary" style={styles.hint}>
              {hint}
            </Typography>
          )}
        </>
      )}
      <Touchable
        aria-label="See transactions"
        pressedOpacity={0.7}
        onPress={onPressSeeTransactions}
        style={styles.link}
      >
        <Typography size="sm" color="text-secondary">
          See transactions
        </Typography>
        <Icon name="caret-right" width={16} color="text-secondary" />
      </Touchable>
      {!onRetry && (
        <>
          <Spacer height={2} />
          <Row style={styles.counts}>
            <Count icon="PiggyView" size={24} noun="view" count={metricsLoading ? undefined : viewsCount} />
            <View style={styles.divider} />
            <Count
              icon="PiggyBookings"
              size={22}
              noun="booking"
              count={metricsLoading ? undefined : bookingsCount}
            />
          </Row>
        </>
      )}
    </View>
  );
}

type CountProps = { icon: IconName; size: number; noun: string; count?: number };

function Count({ icon, size, noun, count }: CountProps) {
  // Smaller on a narrow phone, so that both counts fit.
  const textSize = useWindowDimensions().width < 360 ? 'sm' : 'base';

  return (
    <Row alignment="center" style={styles.count}>
      <LagunexSvg icon={icon} width={size} height={size} />
      <Typography size={textSize} weight="medium" style={styles.words}>
        <Typography size={textSize} weight="bold">
          {count === undefined ? UNKNOWN : HelperService.numberWithCommas(count)}
        </Typography>
        {` ${pluralize(noun, count)}`}
      </Typography>
    </Row>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  link: { flexDirection: 'row', alignItems: 'center', gap: presets[1], minHeight: MIN_TARGET },
  timeframe: { alignSelf: 'flex-end', marginTop: -presets[2] },
  amount: { marginTop: presets[2], textAlign: 'center' },
  hint: { maxWidth: 280, textAlign: 'center' },
  counts: {
    alignSelf: 'stretch',
    minHeight: 52,
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  count: { flex: 1, gap: 6 },
  words: { flexShrink: 1 },
  divider: { width: 1, height: 24, backgroundColor: colors['accent-200'] },
});
