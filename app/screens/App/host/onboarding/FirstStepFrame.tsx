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
    /** In the place of the body, until the stored answers have arrived. Some bodies bring their own. */
    skeleton?: ReactNode;
    loading?: boolean;
    /** In place of the body, with a way to try again. Nothing can be saved meanwhile. */
    failure?: { message: string; onRetry(): void };
    /**
     * Over the footer, from one edge of the screen to the other, also while the step loads. The keyboard takes
     * its room, and in a short window it scrolls with the body.
     */
    banner?: ReactNode;
    /** It asks for something, so it is never scrolled out of sight. */
    isBannerFixed?: boolean;
    /** Also while the next step is being asked for. */
    saving: boolean;
    onContinue(): void;
    /** A link in place of the one that leads back, which the phone's back button still does. */
    otherWayOn?: { label: string; onPress(): void };
    /** Without it, the header has no buttons. */
    onSaveAndExit?(): void;
    children?: ReactNode;
  };

/** A step of the first generation: the server's question, a body, and the three ways on from it. */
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
  // Its shadows fall on the footer, too.
  banner: { zIndex: 1 },
  // What is changed while the rest is being saved would be lost.
  held: { pointerEvents: 'none' },
});
