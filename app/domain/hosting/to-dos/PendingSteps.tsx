import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DotsLoader } from '@/components';
import { CARD_HEIGHT } from './StepCard';
import { StepRow } from './StepRow';
import type { StepPager } from './useStepPager';

type Props = { pager: StepPager; singleListingMode?: boolean };

/** Cards that are on their way, in the place where they will be. */
export function PendingSteps({ pager, singleListingMode }: Props) {
  const card = [styles.card, singleListingMode ? styles.onPage : styles.onWater];

  return (
    <StepRow pager={pager}>
      <View style={card}>
        <DotsLoader dotColor={singleListingMode ? colors['accent-600'] : colors.white} />
      </View>
      <View style={card} />
    </StepRow>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.xl,
  },
  onPage: { backgroundColor: colors['background-tertiary'] },
  onWater: { backgroundColor: colors['whiteAlpha-12'] },
});
