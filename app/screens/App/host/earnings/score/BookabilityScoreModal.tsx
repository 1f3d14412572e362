/*
 * Explains a score in a modal: the gauge again, and below it a scrolling list with one health card
 * for each category. The caller owns the data and the visibility. The close button and a press on
 * the backdrop both call `onDismiss`, which the caller has to answer by turning `visible` off.
 */
import { colors, Icon, ListingHealthCard, presets, Row, radius, Touchable, Typography } from 'korvane';
import { ScrollView, StyleSheet, View } from 'react-native';
import { StrokeGlyphIcon, VextaAiTypography } from '@/components';
import { ModalView } from '@/components/modal/ModalView';
import type { BookabilityScoreStatus } from '@/core/enums/performance';
import { BookabilityGauge } from './BookabilityGauge';
import type { ScoreCategory } from './categoryScoresToScoreCategories';

type Props = {
  visible: boolean;
  score: number;
  scoreLabel?: string;
  /**
   * The gauge draws a missing status as `GOOD`.
   */
  status?: BookabilityScoreStatus;
  /**
   * Shown in the order given. `icon` and `warning` are renamed for the health card, and the rest,
   * `onPress` included, is spread onto it under its own name. The position is part of the key, so
   * two rows titled `Pricing` stay apart as `Pricing 0` and `Pricing 1`.
   */
  categories: readonly ScoreCategory[];
  onDismiss(): void;
};

/** What the score is made of. */
export const BookabilityScoreModal = ({
  visible,
  score,
  scoreLabel,
  status,
  categories,
  onDismiss,
}: Props) => (
  <ModalView
    isVisible={visible}
    accessibilityLabel="Vexta Score"
    backdropColor={colors['blackAlpha-45']}
    onBackdropPress={onDismiss}
  >
    <View style={styles.card}>
      <Row style={styles.header}>
        <View style={styles.titles}>
          <Typography role="heading" variant="title" size="sm" weight="bold">
            Vexta Score
          </Typography>
          <Row spacing={1}>
            <Icon name="vexta-ai" width={14} color="primary" />
            <VextaAiTypography size="xs">Powered by Vexta AI</VextaAiTypography>
          </Row>
        </View>
        <Touchable aria-label="Close" onPress={onDismiss} style={styles.close}>
          <View style={styles.disc}>
            <StrokeGlyphIcon name="x" size={20} color={colors['text-secondary']} />
          </View>
        </Touchable>
      </Row>
      <BookabilityGauge score={score} label={scoreLabel} status={status} testID="bookability-score-modal" />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
        {categories.map(({ icon, warning, ...category }, position) => (
          <ListingHealthCard
            // biome-ignore lint/suspicious/noArrayIndexKey: two categories may share a title
            key={`${category.title} ${position}`}
            {...category}
            iconName={icon}
            highlight={warning}
          />
        ))}
      </ScrollView>
    </View>
  </ModalView>
);

/**
 * The clipped overflow keeps the scrolling rows inside the rounded corners. The padding of 10
 * round the 32-point disc makes the close button 52 points wide. Together with the header's right
 * padding of 10 it also puts the disc 20 from the edge, which matches the 20 on the left.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    maxHeight: '88%',
    marginHorizontal: 20,
    borderRadius: radius.lg,
    overflow: 'hidden',
    backgroundColor: colors['background-primary'],
  },
  header: { justifyContent: 'space-between', paddingTop: presets[3], paddingLeft: 20, paddingRight: 10 },
  titles: { flexShrink: 1, gap: 2 },
  close: { padding: 10 },
  disc: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['background-secondary'],
  },
  rows: { gap: 10, paddingHorizontal: 20, paddingTop: presets[2], paddingBottom: 20 },
});
