/*
 * Draws one membership card in one of two layouts. With a next step, the card is a column with the
 * reason and a button; without one, it is a single row with a badge, and the whole row is
 * pressable if the card allows it. The title serves as the key in each case, so two cards in one
 * list must not share a title.
 */
import { Card, colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button, LagunexSvg } from '@/components';
import type { PassCard } from './describePassCards';

type Options = { isRenewEnabled: boolean; onPress(): void };

/** A membership as it stands, and what can be done about it. */
export function renderPassCard(card: PassCard, { isRenewEnabled, onPress }: Options) {
  const { title, label, isActive, isPaused, isPressable, nextStep } = card;
  // A pause outranks the rest. A pass that runs without renewal keeps the plain badge, though its
  // label still takes the accent colour.
  const badge = isPaused ? styles.pausedBadge : isActive && isRenewEnabled && styles.activeBadge;

  if (nextStep)
    return (
      <Card key={title} style={styles.column}>
        <View style={styles.row}>
          <Heading {...card} />
        </View>
        <View style={styles.reason}>
          {!!nextStep.alarm && (
            <View style={styles.alarm}>
              <LagunexSvg icon="Alert" width={20} height={20} color={colors['red-500']} />
              <Text weight="bold" color="red" style={styles.words}>
                {nextStep.alarm}
              </Text>
            </View>
          )}
          <Text preset="subheadline" color="secondary">
            {nextStep.text}
          </Text>
        </View>
        <Button preset="fullWidthBlue" text={`${label} ${title}`} onPress={onPress} />
      </Card>
    );

  const content = (
    <Card style={styles.row}>
      <Heading {...card} />
      <View style={styles.end}>
        <View style={[styles.badge, badge]}>
          <Text preset="caption" weight="bold" color={isActive && !isPaused ? 'text-accent' : 'secondary'}>
            {label}
          </Text>
        </View>
        {isPressable && (
          <LagunexSvg icon="ChevronRight" width={16} height={16} color={colors['icon-secondary']} />
        )}
      </View>
    </Card>
  );

  // The chevron in the row and the touchable around it depend on the same flag, so a card that
  // looks pressable is so.
  return isPressable ? (
    <Touchable key={title} onPress={onPress}>
      {content}
    </Touchable>
  ) : (
    <View key={title}>{content}</View>
  );
}

/**
 * A component of its own because it uses a hook. renderPassCard is called as a plain function
 * inside a map, where a hook would run a varying number of times per render.
 */
function Heading({ icon, title, caption }: Pick<PassCard, 'icon' | 'title' | 'caption'>) {
  // The minimum width grows with the guest's type size: at a scale of 1.5 it is 70 * 1.5 = 105.
  // When that no longer fits beside the badge, the row wraps instead of squeezing the title.
  const { fontScale } = useWindowDimensions();
  return (
    <>
      <LagunexSvg icon={icon} width={48} height={34} />
      <View style={[styles.words, { minWidth: LONGEST_TITLE * fontScale }]}>
        <Text weight="bold">{title}</Text>
        {!!caption && (
          <Text preset="caption" color="secondary">
            {caption}
          </Text>
        )}
      </View>
    </>
  );
}

/** In points, at the normal size of type: what stands beside the title makes room for it. */
const LONGEST_TITLE = 70;

/**
 * The digits added to the badge colours are hex alpha, 50 being about 31% and 20 about 13%, so
 * those colours have to be six-digit hex strings. The automatic left margin keeps the badge at the
 * right edge, even after wrapping.
 */
const styles = StyleSheet.create({
  column: { gap: presets[3] },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 12, marginLeft: 'auto' },
  words: { flex: 1, gap: 2 },
  reason: { gap: presets[1] },
  alarm: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: presets[1],
    borderRadius: radius.full,
    backgroundColor: `${colors['gray-1']}50`,
  },
  activeBadge: { backgroundColor: `${colors['accent-500']}20` },
  pausedBadge: { backgroundColor: colors['gray-2'] },
});
