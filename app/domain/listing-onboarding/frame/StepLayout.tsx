import { presets } from 'korvane';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BACK_LABEL, SAVE_AND_EXIT_LABEL } from '@/components/frames/header-scaffold/leftLabels';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import type { ScreenLayoutProps } from '@/components/frames/header-scaffold/ScreenLayoutProps';
import { useBackButtonProps } from '@/components/frames/header-scaffold/useBackButtonProps';
import { outOfReach } from '@/components/frames/outOfReach';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';
import { useIsTyping } from '@/components/frames/useIsTyping';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { SpacedContainer } from '@/components/primitives/SpacedContainer';
import { navigateBackToManage } from '@/core/onboarding/leaveOnboarding';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { VextaTipsBanner, type VextaTipsBannerProps } from '@/domain/listing-onboarding/tips/VextaTipsBanner';
import { Footer, type FooterProps } from './Footer';
import { HeadingSkeleton } from './HeadingSkeleton';
import { OnboardingProgressBar } from './OnboardingProgressBar';
import { StepSkeleton } from './StepSkeleton';

export type StepLayoutProps = Pick<
  FooterProps,
  'continueDisabled' | 'goBackLabel' | 'handleBack' | 'middleLabel' | 'nextLabel' | 'saving'
> & {
  title?: string;
  subtitle?: string;
  /** Whether the title is still to come. */
  isHeadingLoading?: boolean;
  tips?: VextaTipsBannerProps;
  currentStep: number;
  totalSteps?: number;
  loading?: boolean;
  /** What stands in for the body meanwhile, if it isn't a few questions. */
  skeleton?: ReactNode;
  /** In place of the body, with a way to try again. Nothing can be saved meanwhile. */
  failure?: { message: string; onRetry(): void };
  onContinue(): void;
  onSaveAndExit(): void;
  /** Replaces the footer while the keyboard is up. */
  typingBar?: ReactNode;
  /** In the first generation; a glyph that saves and leaves by default. */
  firstLeftType?: ScreenLayoutProps['leftType'];
  preset?: ScreenLayoutProps['preset'];
  children?: ReactNode;
};

/** Room for what stands under a field, such as the number of characters left. */
const FIELD_CLEARANCE = { extraHeight: presets[6] };

/**
 * A step of a listing: its words, tips, progress and ways on. The manage hub opens the same step as an editor, with
 * one button that saves.
 */
export function StepLayout({
  title,
  subtitle,
  isHeadingLoading,
  tips,
  currentStep,
  totalSteps = 10,
  loading = false,
  skeleton = <StepSkeleton />,
  failure,
  onContinue,
  onSaveAndExit,
  typingBar,
  firstLeftType,
  preset = 'scroll',
  children,
  ...footer
}: StepLayoutProps) {
  const isSecondGeneration = useOnboardingV2();
  const { isFromManageV2Listing } = useBackButtonProps();
  const isTyping = useIsTyping();
  const scroll = useRef<ScreenScrollHandle>(null);
  // The title stands above the body, and coming later would push it down.
  const isWaiting = loading || !!isHeadingLoading;
  const [hasBody, setHasBody] = useState(false);
  if (!hasBody && !isWaiting && !failure) setHasBody(true);

  const left = isFromManageV2Listing
    ? { leftType: BACK_LABEL, onLeftPress: navigateBackToManage }
    : { leftType: SAVE_AND_EXIT_LABEL, onLeftPress: onSaveAndExit };

  return (
    <ScreenLayout
      title={title}
      subtitle={isHeadingLoading ? <HeadingSkeleton /> : subtitle}
      {...(isSecondGeneration
        ? { ...left, leftPreset: 'secondary' }
        : { leftType: firstLeftType, onLeftPress: left.onLeftPress })}
      headerPreset="largeBold"
      titlePresetOverride="title-3"
      preset={preset}
      safeAreaProps={{ edges: ['top'] }}
      ignorePaddingBottom
      scrollViewRef={scroll}
      keyboardAwareScrollViewProps={FIELD_CLEARANCE}
      footer={
        typingBar ?? (
          <>
            {tips && !isTyping && (
              <VextaTipsBanner isOnboarding collapseLabel="Hide" scrollViewRef={scroll} {...tips} />
            )}
            {isSecondGeneration && !isFromManageV2Listing && (
              <OnboardingProgressBar currentStep={currentStep} totalSteps={totalSteps} />
            )}
            <Footer
              {...(isSecondGeneration && { nextLabel: 'Continue', goBackLabel: 'Back' })}
              {...(isFromManageV2Listing && { nextLabel: 'Save', isFullWidth: true })}
              {...footer}
              continueDisabled={footer.continueDisabled || isWaiting || !!failure}
              handleContinue={onContinue}
            />
          </>
        )
      }
    >
      <SpacedContainer>
        {isWaiting && skeleton}
        <FailedPageContext value>{failure && !isWaiting && <LoadFailure {...failure} />}</FailedPageContext>
        {hasBody && !failure && (
          <View
            collapsable={false}
            {...outOfReach(isWaiting || !!footer.saving)}
            style={[styles.body, footer.saving && styles.held, isWaiting && styles.hidden]}
          >
            {children}
          </View>
        )}
      </SpacedContainer>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  // What is changed while the rest is being saved would be lost.
  held: { pointerEvents: 'none' },
  hidden: { display: 'none' },
});
