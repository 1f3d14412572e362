/*
 * Plays a list of stages on a timer, one row after another, while the listing's branding is looked
 * up. When the last stage has passed, or the branding turns out not to be processing, the screen
 * calls `onFinish` once by itself, provided that it is in focus. After that the footer's button
 * becomes usable, so the host can call `onFinish` again. Each row types its own text and knows
 * only whether its turn has come.
 */
import {
  colors,
  HAS_NATIVE_DRIVER,
  Icon,
  LinearGradient,
  presets,
  radius,
  Typography,
  type TypographyProps,
} from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { useWave } from '@/components/motion/useWave';
import { VextaAiTypography } from '@/components/primitives/VextaAiTypography';
import { useAnnouncement } from '@/components/useAnnouncement';
import { useIsSmallScreen } from '@/components/utils/device/useIsSmallScreen';
import { LoadingState } from '@/core/enums/onboarding';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useOnboardingListingId } from '@/core/onboarding/onboardingStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { Footer } from '@/domain/listing-onboarding/frame/Footer';
import { OnboardingProgressBar } from '@/domain/listing-onboarding/frame/OnboardingProgressBar';
import { aiGradient } from '@/domain/listing-onboarding/tips/aiGradient';
import { useBrandingQuery } from '@/domain/listing-texts/useBrandingQuery';
import { useTextAutoTyping } from '@/domain/listing-texts/useTextAutoTyping';

/**
 * Three stages therefore take 5400 ms before the screen moves on.
 */
const STAGE_MS = 1800;

/**
 * The texts in `stages` also serve as React keys, so they have to differ from each other.
 */
type Props = {
  title: string;
  stages: readonly string[];
  /** The progress of the onboarding. */
  progress: { currentStep: number; totalSteps: number };
  /** Called when all stages are done, and again by "Continue" if the host is still here then. */
  onFinish(): void;
  isFinishing: boolean;
};

/** Shows the assistant working through a few stages, and then moves on by itself. */
export function AssistantProgress({ title, stages, progress, onFinish, isFinishing }: Props) {
  const listingId = useOnboardingListingId();
  const { branding } = useBrandingQuery(listingId);
  // False while the branding is still unknown, so the stages start without waiting for the query.
  const hasNothingToDo = branding?.state === LoadingState.NOT_PROCESSING;

  // Index of the stage under way. It ends at `stages.length`, one past the last row, which means
  // that all are done. An empty list is done at once.
  const [stage, setStage] = useState(0);
  useEffect(() => {
    if (hasNothingToDo || stage === stages.length) return;
    const timer = setTimeout(() => setStage(stage + 1), STAGE_MS);
    // Stops the pending step on unmount, and also when the branding turns out to need no work.
    return () => clearTimeout(timer);
  }, [hasNothingToDo, stage, stages.length]);
  // Past the last stage this passes undefined.
  useAnnouncement(stages[stage]);

  const isFocused = useIsScreenFocused();
  // Waits for focus, so that a screen lying beneath another does not navigate from there.
  const isReady = isFocused && (hasNothingToDo || stage === stages.length);
  const [hasFinished, setHasFinished] = useState(false);
  // An effect event sees the current `hasFinished` and `onFinish` without making them
  // dependencies, so a new `onFinish` from the parent does not run the effect again.
  const finish = useEffectEvent(() => {
    // Losing and regaining focus turns `isReady` off and on again. This keeps a host who came back
    // from being sent on a second time.
    if (hasFinished) return;
    setHasFinished(true);
    onFinish();
  });
  useEffect(() => {
    if (isReady) finish();
  }, [isReady]);

  const isSmall = useIsSmallScreen();
  const space = isSmall ? presets[3] : presets[4];
  const isSecondGeneration = useOnboardingV2();
  const [breath] = useWave({ count: 1, stagger: 0, swing: 1200, useNativeDriver: HAS_NATIVE_DRIVER });
  // The glow swings between 86% and full size, with level 0.5 giving 0.93. Without a wave it rests
  // at full size.
  const scale = breath?.level.interpolate({ inputRange: [0, 1], outputRange: [0.86, 1] }) ?? 1;

  return (
    <ScreenLayout
      leftType="none"
      safeAreaProps={{ edges: ['top'] }}
      footer={
        <>
          <OnboardingProgressBar {...progress} />
          <Footer
            handleContinue={onFinish}
            continueDisabled={!isReady || !hasFinished || isFinishing}
            {...(isSecondGeneration && { nextLabel: 'Continue', goBackLabel: 'Back' })}
          />
        </>
      }
    >
      <View style={[styles.page, { gap: space, padding: space }]}>
        <View style={[styles.mark, isSmall && styles.smallMark]}>
          <Animated.View style={[styles.glow, { transform: [{ scale }] }]}>
            <LinearGradient {...aiGradient} style={StyleSheet.absoluteFill} />
          </Animated.View>
          <Icon name="vexta-ai" width={70} height={70} color="accent-500" />
        </View>
        <VextaAiTypography role="heading" variant="title" size="xl" style={styles.title}>
          {title}
        </VextaAiTypography>
        <View style={{ gap: isSmall ? presets[2] : 14 }}>
          {stages.map((text, index) => (
            <AssistantStage key={text} text={text} hasBegun={index <= stage} />
          ))}
        </View>
      </View>
    </ScreenLayout>
  );
}

/**
 * 600 ms shorter than a stage, which leaves time for the tick before the next row begins.
 */
const WRITING_MS = 1200;

const look: TypographyProps = { weight: 'medium', color: 'text-secondary' };

type AssistantStageProps = { text: string; hasBegun: boolean };

/** One stage: typed out, then ticked off. It takes up its full size from the start. */
function AssistantStage({ text, hasBegun }: AssistantStageProps) {
  // An empty text until the row's turn, so that typing starts with the stage and not with the
  // screen.
  const { written, isTyping } = useTextAutoTyping(hasBegun ? text : '', WRITING_MS);

  // Read out as one element with the full text, so a screen reader does not follow the letters as
  // they appear. The invisible copy gives the row its final size, and the typed one is laid over
  // it, so nothing shifts when a line wraps.
  return (
    <View
      accessible
      aria-label={text}
      aria-hidden={!hasBegun}
      style={[styles.stage, !hasBegun && styles.unseen]}
    >
      <View style={styles.stageMark}>
        {isTyping ? (
          <ActivityIndicator size="small" color={colors['text-secondary']} />
        ) : (
          <LagunexSvg icon="CheckedCircle" width={24} height={24} color={colors['accent-500']} />
        )}
      </View>
      <View style={styles.stageText}>
        <Typography {...look} style={styles.unseen}>
          {text}
        </Typography>
        <Typography {...look} style={StyleSheet.absoluteFill}>
          {written}
        </Typography>
      </View>
    </View>
  );
}

/**
 * `unseen` uses opacity because a transparent element keeps its place in the layout, which both
 * the waiting rows and the sizing copy rely on.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  mark: { width: 136, height: 136, alignItems: 'center', justifyContent: 'center' },
  smallMark: { width: 104, height: 104 },
  glow: { ...StyleSheet.absoluteFill, borderRadius: radius.full, overflow: 'hidden', opacity: 0.14 },
  title: { textAlign: 'center' },
  stage: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 34 },
  stageMark: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  stageText: { flexShrink: 1 },
  unseen: { opacity: 0 },
});
