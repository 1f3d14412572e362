import { colors, Icon, MIN_TARGET, presets, Row, Spacer, Touchable, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure, moderateScale } from '@/components';
import { EarningsCard, type EarningsCardMetrics } from './EarningsCard';
import { EarningsBodySkeleton, ScoreSkeleton } from './EarningsScreenSkeleton';
import { NoScoreYet } from './NoScoreYet';

type Props = {
  /** Another listing is on its way. */
  isListingSwitching: boolean;
  earningsCardMetrics: EarningsCardMetrics;
  /** The timeframe that was chosen. */
  selectedLabel: string;
  onPressTimeframe(): void;
  onPressSeeTransactions(): void;
  onPressShowVextaModal(): void;
  bookabilityError: boolean;
  onRetryBookability(): void;
  bookabilityLoading: boolean;
  hasBookabilityScore: boolean;
  bookabilityContent: ReactNode;
  selectedListingId?: string;
};

/** What a listing earns, and its score. */
export function EarningsScreenBody({
  isListingSwitching,
  earningsCardMetrics,
  selectedLabel,
  onPressTimeframe,
  onPressSeeTransactions,
  onPressShowVextaModal,
  bookabilityError,
  onRetryBookability,
  bookabilityLoading,
  hasBookabilityScore,
  bookabilityContent,
  selectedListingId,
}: Props) {
  if (isListingSwitching) return <EarningsBodySkeleton />;

  const isUnscored = !bookabilityLoading && !bookabilityError && !hasBookabilityScore;
  return (
    <>
      <EarningsCard
        {...earningsCardMetrics}
        timeframeLabel={selectedLabel}
        onPressTimeframe={onPressTimeframe}
        onPressSeeTransactions={onPressSeeTransactions}
      />
      <Spacer height={3} />
      <Row style={styles.heading}>
        <Typography role="heading" variant="title" size="sm" weight="bold">
          Vexta score
        </Typography>
        <Row>
          <Touchable
            aria-label="What is the Vexta score?"
            testID="EarningsScreenBody-vexta-info"
            onPress={onPressShowVextaModal}
            style={styles.info}
          >
            <Icon name="circle-warning" width={16} color="primary" />
          </Touchable>
          <View style={styles.badge}>
            <Typography size="xxs" weight="bold" color="white">
              BETA
            </Typography>
          </View>
        </Row>
      </Row>
      {bookabilityError && (
        <LoadFailure
          message="We could not load your Vexta score. Try again later."
          onRetry={onRetryBookability}
        />
      )}
      {bookabilityLoading && !hasBookabilityScore && <ScoreSkeleton />}
      {bookabilityContent}
      {isUnscored && !!selectedListingId && <NoScoreYet listingId={selectedListingId} />}
    </>
  );
}

const styles = StyleSheet.create({
  heading: { flexWrap: 'wrap', columnGap: 6, marginBottom: presets[1] },
  // Drawn as small as its icon.
  info: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: -8,
  },
  badge: {
    paddingHorizontal: presets[2],
    paddingVertical: 2,
    borderRadius: moderateScale(16),
    backgroundColor: colors['background-accent'],
  },
});
