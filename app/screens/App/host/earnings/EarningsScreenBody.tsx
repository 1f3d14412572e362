import { Button, colors, Icon, MIN_TARGET, presets, Row, Spacer, Touchable, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, LoadFailure, moderateScale } from '@/components';
import { openView } from '@/core/links/linkNavigation';
import { EarningsCard, type EarningsCardMetrics } from './EarningsCard';
import { EarningsBodySkeleton, ScoreSkeleton } from './EarningsScreenSkeleton';
import { earningsCardStyle } from './earningsCardStyle';

type Props = {
  /** Another listing is being loaded. */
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

/** A listing is scored once it has been online. */
const NoScoreYet = ({ listingId }: { listingId: string }) => (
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

const styles = StyleSheet.create({
  heading: { flexWrap: 'wrap', columnGap: 6, marginBottom: presets[1] },
  // A full target that takes little more room than its icon.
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
  card: { alignItems: 'center', gap: presets[2], paddingVertical: presets[4] },
  words: { maxWidth: 290, textAlign: 'center' },
});
