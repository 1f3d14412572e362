import { presets } from 'korvane';
import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BACK_LABEL } from '@/components/frames/header-scaffold/leftLabels';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { outOfReach } from '@/components/frames/outOfReach';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { SpacedContainer } from '@/components/primitives/SpacedContainer';
import type { Screen } from '@/core/enums/manage';
import { Footer } from '@/domain/listing-onboarding/frame/Footer';
import { HeadingSkeleton } from '@/domain/listing-onboarding/frame/HeadingSkeleton';
import { StepSkeleton } from '@/domain/listing-onboarding/frame/StepSkeleton';
import { VextaTipsBanner } from '@/domain/listing-onboarding/tips/VextaTipsBanner';
import { usePostOnboardingReadProperties } from '@/domain/listing-onboarding/usePostOnboardingReadProperties';

type Props = {
  /** The screen whose texts the server sends. The next three replace texts that it lacks. */
  screen?: Screen;
  title: string;
  subtitle?: string;
  tips?: { expandLabel: string; description: string };
  loading?: boolean;
  /** What stands in for the body meanwhile, if it isn't a few questions. */
  skeleton?: ReactNode;
  /** In place of the body, with a way to try again. Nothing can be saved meanwhile. */
  failure?: { message: string; onRetry(): void };
  saving?: boolean;
  saveDisabled?: boolean;
  onSave(): void;
  /** Replaces the footer while the keyboard is up. */
  typingBar?: ReactNode;
  scrollViewRef?: RefObject<ScreenScrollHandle | null>;
  children?: ReactNode;
};

/** The frame of an editor of the second generation: its words, tips, and the one button that saves. */
export function EditorFrame({
  screen,
  title,
  subtitle,
  tips,
  loading = false,
  skeleton = <StepSkeleton />,
  failure,
  saving = false,
  saveDisabled = false,
  onSave,
  typingBar,
  scrollViewRef,
  children,
}: Props) {
  const copy = usePostOnboardingReadProperties({ screen });
  const ownScroll = useRef<ScreenScrollHandle>(null);
  const scroll = scrollViewRef ?? ownScroll;
  // The words stand above the body, and coming later would push it down.
  const isWaiting = loading || copy.loading;
  const [hasBody, setHasBody] = useState(false);
  if (!hasBody && !isWaiting && !failure) setHasBody(true);

  return (
    <ScreenLayout
      title={copy.loading ? undefined : (copy.title ?? title)}
      subtitle={copy.loading ? <HeadingSkeleton /> : (copy.subtitle ?? subtitle)}
      headerPreset="largeBold"
      titlePresetOverride="title-3"
      leftType={BACK_LABEL}
      leftPreset="secondary"
      preset="scroll"
      safeAreaProps={{ edges: ['top'] }}
      ignorePaddingBottom
      scrollViewRef={scroll}
      footer={
        typingBar ?? (
          <>
            <VextaTipsBanner
              isOnboarding
              expandLabel={copy.subLabel ?? tips?.expandLabel}
              collapseLabel="Hide"
              loading={copy.loading}
              description={copy.description ?? tips?.description}
              scrollViewRef={scroll}
            />
            <Footer
              isFullWidth
              nextLabel="Save"
              saving={saving}
              continueDisabled={saveDisabled || isWaiting || !!failure}
              handleContinue={onSave}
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
            {...outOfReach(isWaiting || saving)}
            style={[styles.body, saving && styles.held, isWaiting && styles.hidden]}
          >
            {children}
          </View>
        )}
      </SpacedContainer>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, paddingTop: presets[3], paddingBottom: presets[4] },
  // What is changed while the rest is being saved would be lost.
  held: { pointerEvents: 'none' },
  hidden: { display: 'none' },
});
