/*
 * Joins the score card, its explanation and the tips, and holds the state they share: whether the
 * modal is open and which tab of tips is shown. The card opens the modal; a press on a category
 * there closes it, switches the tab and then asks the caller to bring the tips into view.
 */
import { Spacer } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { BookabilityScoreCard } from './BookabilityScoreCard';
import { BookabilityScoreModal } from './BookabilityScoreModal';
import { categoryScoresToScoreCategories } from './categoryScoresToScoreCategories';
import { ImproveYourScore } from './ImproveYourScore';
import { getImproveTabForCategory, type ImproveTab } from './improvementTips';
import type { BookabilityCta, ListingBookabilityScore } from './ListingBookabilityScore';

type Props = {
  score: ListingBookabilityScore;
  onCtaPress(cta: BookabilityCta): void;
  /** The host asks for the tips, which stand at the end. */
  onTipsWanted(): void;
};

/** The score, what it is made of, and what would raise it. */
export function ListingScore({ score, onCtaPress, onTipsWanted }: Props) {
  const [isExplained, setIsExplained] = useState(false);
  const [activeTab, setActiveTab] = useState<ImproveTab>('all_tips');

  // Once the tab that was asked for has its height.
  const [asked, setAsked] = useState<object>();
  const showTips = useEffectEvent(onTipsWanted);
  // Runs after the render that switched the tab. Nothing has been asked for at first, so mounting
  // does not call the caller.
  useEffect(() => {
    if (asked) showTips();
  }, [asked]);

  const rows = categoryScoresToScoreCategories(score.categories).map((row, position) => {
    // The rows come one for each category and in the same order, so the position finds the
    // category of a row. A category without a tab leaves its row without `onPress`.
    const category = score.categories[position]?.category;
    const tab = category && getImproveTabForCategory(category);
    return {
      ...row,
      onPress:
        tab &&
        (() => {
          setIsExplained(false);
          setActiveTab(tab);
          // A new object differs from the last one, so the effect runs even when the same category
          // is pressed twice; setting `true` again would change nothing.
          setAsked({});
        }),
    };
  });

  return (
    <>
      <BookabilityScoreCard data={score} onWhyPress={() => setIsExplained(true)} />
      <Spacer height={4} />
      <ImproveYourScore
        score={score}
        onCtaPress={onCtaPress}
        activeTab={activeTab}
        onActiveTabChange={setActiveTab}
      />
      <BookabilityScoreModal
        visible={isExplained}
        score={score.bookabilityScore}
        scoreLabel={score.bookabilityScoreLabel}
        status={score.bookabilityScoreStatus}
        categories={rows}
        onDismiss={() => setIsExplained(false)}
      />
    </>
  );
}
