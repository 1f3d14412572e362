import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import type { ScreenLayoutProps } from '@/components/frames/header-scaffold/ScreenLayoutProps';
import { outOfReach } from '@/components/frames/outOfReach';
import { useIsTyping } from '@/components/frames/useIsTyping';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { SpacedContainer } from '@/components/primitives/SpacedContainer';
import { Footer, type FooterProps } from '@/domain/listing-onboarding/frame/Footer';
import { useGoBackAStep } from '@/domain/listing-onboarding/steps/useGoBackAStep';
import { useIsShortWindow } from './useIsShortWindow';

type Props = Pick<FooterProps, 'continueDisabled' | 'nextLabel'> &
  Pick<ScreenLayoutProps, 'preset' | 'subtitle'> & {
    title: string;
    /** Shown in place of the body while it loads. Some bodies bring their own skeleton. */
    skeleton?: ReactNode;
    loading?: boolean;
    /** Shown in place of the body, with a way to try again. Nothing can be saved meanwhile. */
    failure?: { message: string; onRetry(): void };
    /**
     * Stands above the footer at full width, also while the step loads. It is hidden while the keyboard is open, and in
     * a short window it scrolls with the body.
     */
    banner?: ReactNode;
    /** For a banner that asks a question: it stays in sight even in a short window. */
    isBannerFixed?: boolean;
    /** Stays true while the next step is being loaded. */
    saving: boolean;
    onContinue(): void;
    /** Replaces the footer's "back" link. The phone's back button still leads back. */
    otherWayOn?: { label: string; onPress(): void };
    /** Without this, the header has no buttons. */
    onSaveAndExit?(): void;
    children?: ReactNode;
  };

/**
 * The frame of a step of the first onboarding: a question, the body, and the buttons to go back, continue, or save and
 * exit.
 */
export function FirstStepFrame({
  title,
  subtitle,
  preset,
  skeleton,
  loading = false,
  failure,
  banner,
  isBannerFixed = false,
  saving,
  continueDisabled = false,
  nextLabel,
  onContinue,
  otherWayOn,
  onSaveAndExit,
  children,
}: Props) {
  const goBack = useGoBackAStep();
  const isTyping = useIsTyping();
  const isBannerInBody = useIsShortWindow() && !isBannerFixed;
  const hasFailed = !!failure && !loading;
  const isHeld = saving || loading;
  const shownBanner = !hasFailed && (
    <View {...outOfReach(isHeld)} style={[styles.banner, isHeld && styles.held]}>
      {banner}
    </View>
  );

  return (
    <ScreenLayout
      headerPreset="largeBold"
      titlePresetOverride="title-3"
      title={title}
      subtitle={subtitle}
      preset={preset}
      {...(onSaveAndExit
        ? { onLeftPress: goBack, right: 'Save & exit', rightPreset: 'primary', onRightPress: onSaveAndExit }
        : { leftType: 'none' })}
      safeAreaProps={{ edges: ['top'] }}
      ignorePaddingBottom
      footer={
        <>
          {!isBannerInBody && !isTyping && shownBanner}
          <Footer
            nextLabel={nextLabel}
            goBackLabel={otherWayOn?.label}
            handleBack={otherWayOn?.onPress}
            backDisabled={!!otherWayOn && (loading || hasFailed || saving)}
            saving={saving}
            continueDisabled={continueDisabled || loading || hasFailed}
            handleContinue={onContinue}
          />
        </>
      }
    >
      <SpacedContainer>
        {loading && skeleton}
        <FailedPageContext value>{hasFailed && <LoadFailure {...failure} />}</FailedPageContext>
        {!loading && !hasFailed && (
          <View collapsable={false} {...outOfReach(saving)} style={[styles.body, saving && styles.held]}>
            {children}
          </View>
        )}
      </SpacedContainer>
      {isBannerInBody && shownBanner}
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  // So that its shadows fall on the footer.
  banner: { zIndex: 1 },
  // Changes made while a save is under way would be lost.
  held: { pointerEvents: 'none' },
});
