import { useRef } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';
import { hostAnalyticsConstants } from './hostAnalyticsConstants';
import { PillButton } from './PillButton';
import type { Rating } from './ratings';
import { ScoreExplanation } from './ScoreExplanation';
import type { ScoreInfoType } from './ScoreInfoType';

type Props = { name?: string; score?: number | null; rating?: Rating; type: ScoreInfoType };

/** The rating of a score. A press tells what it means and how to raise it. */
export function PerformanceRatingScore({ name, score, rating, type }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const { title, ctaTitle } = hostAnalyticsConstants.performanceScoreInfo[type];
  const hasButton = !!ctaTitle?.(score, rating);

  return (
    <>
      <PillButton accessibilityLabel={name} rating={rating} onPress={() => sheet.current?.present()} />
      <BottomSheet
        isModal
        forwardRef={sheet}
        snapPoints={[hasButton ? '75%' : '60%', '95%']}
        backdropBehavior="close"
        dismissPreset="rightX"
        accessibilityLabel={title(score, rating).replace('\n', ' ')}
      >
        <ScoreExplanation
          type={type}
          score={score}
          rating={rating}
          onClose={() => sheet.current?.dismiss()}
        />
      </BottomSheet>
    </>
  );
}
