/*
 * Lists the tips that would raise a score, behind a strip of tabs. Tabs and tips are derived from
 * `score` on each render; the state kept here is the chosen tab, which gives way to `activeTab`
 * when the caller passes one. A press on a tab updates that state and tells the caller. If new
 * data drops the open tab, the section shows all tips at once and reports the change afterwards
 * from an effect.
 */
import { Button, colors, HorizontalScroll, ListingTaskCard, presets, Typography } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale, mouseDragProps } from '@/components';
import { useTabStrip } from '@/components/list/useTabStrip';
import { horizontalSpacing } from '@/components/theme/spacing';
import { type ImproveTab, improvementTipsFromBookabilityScore, improveTabsOf } from './improvementTips';
import type { BookabilityCta, ListingBookabilityScore } from './ListingBookabilityScore';

const HIGH_IMPACT = {
  name: 'High impact',
  icon: 'circle-warning',
  textColor: colors['yellow-800'],
  backgroundColor: colors['yellow-100'],
};

type Props = {
  score: ListingBookabilityScore;
  /**
   * Called with the tip's own action; a tip without one gets neither a label nor a handler.
   */
  onCtaPress(cta: BookabilityCta): void;
  /** Without it, the section remembers the open tab by itself. */
  activeTab?: ImproveTab;
  /**
   * Also called without a press, when the open tab has gone and the section falls back to
   * `all_tips`.
   */
  onActiveTabChange?(tab: ImproveTab): void;
};

/** What would raise the score, by category. Its strips run to the edges of a screen with the usual margins. */
export function ImproveYourScore({ score, onCtaPress, activeTab, onActiveTabChange }: Props) {
  const [ownTab, setOwnTab] = useState<ImproveTab>('all_tips');
  const tabs = improveTabsOf(score);
  const wantedTab = activeTab ?? ownTab;
  // Say `pricing` is open and new data has no pricing category: this turns true, and the same
  // render already shows `all_tips`, before any state has changed.
  const isGone = !tabs.some(({ tab }) => tab === wantedTab);
  const openTab = isGone ? 'all_tips' : wantedTab;
  // A tab without a list counts as empty and gets the closing words instead of cards.
  const tips = improvementTipsFromBookabilityScore(score)[openTab] ?? [];
  const { strip, handleLayout } = useTabStrip(openTab);

  function choose(tab: ImproveTab) {
    setOwnTab(tab);
    onActiveTabChange?.(tab);
  }
  // An effect event sees the newest `onActiveTabChange`, so the effect need not list it and runs
  // again only when `isGone` changes. `all_tips` is among the tabs whatever the data, so choosing
  // it ends the fallback, provided that a controlling caller stores the change.
  const leaveGoneTab = useEffectEvent(() => choose('all_tips'));
  useEffect(() => {
    if (isGone) leaveGoneTab();
  }, [isGone]);

  return (
    <View style={styles.section}>
      <Typography role="heading" variant="title" size="sm" weight="bold">
        Improve your score
      </Typography>
      <HorizontalScroll
        ref={strip}
        role="tablist"
        {...mouseDragProps}
        style={styles.strip}
        contentContainerStyle={styles.tabs}
      >
        {tabs.map(({ tab, label }) => {
          const isOpen = tab === openTab;
          return (
            <Button
              key={tab}
              role="tab"
              aria-selected={isOpen}
              size="sm"
              buttonStyle="capsule"
              variant={isOpen ? 'accent' : 'secondary'}
              backgroundColor={isOpen ? 'accent-950' : 'background-tertiary'}
              onLayout={handleLayout(tab)}
              onPress={() => choose(tab)}
            >
              {label}
            </Button>
          );
        })}
      </HorizontalScroll>
      {tips.length > 0 ? (
        <HorizontalScroll
          // Another tab begins with its first card.
          key={openTab}
          {...mouseDragProps}
          style={styles.strip}
          contentContainerStyle={styles.cards}
        >
          {tips.map(({ icon, title, description, pts, highImpact, cta }, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two tips may share a title
            <View key={`${title} ${position}`} style={styles.card}>
              <ListingTaskCard
                fillVerticalSpace
                icon={icon}
                title={title}
                description={description}
                points={pts ?? undefined}
                tagLabel={highImpact ? HIGH_IMPACT : undefined}
                actionLabel={cta?.label}
                onAction={cta ? () => onCtaPress(cta) : undefined}
              />
            </View>
          ))}
        </HorizontalScroll>
      ) : (
        <Typography size="sm" color="text-secondary" style={styles.done}>
          You're all caught up. Great job!
        </Typography>
      )}
    </View>
  );
}

/**
 * The strips reach past the section by this much on both sides, and the same padding inside them
 * brings the first tab and card back in line with the heading. The two have to change together.
 */
const MARGIN = horizontalSpacing.midLarge;

const styles = StyleSheet.create({
  section: { gap: presets[2] },
  strip: { marginHorizontal: -MARGIN },
  tabs: { gap: presets[2], paddingHorizontal: MARGIN, paddingVertical: presets[1] },
  // With room for the cards' shadows.
  cards: { gap: 12, paddingHorizontal: MARGIN, paddingTop: presets[1], paddingBottom: presets[3] },
  card: { width: moderateScale(260) },
  done: { paddingVertical: presets[4], textAlign: 'center' },
});
