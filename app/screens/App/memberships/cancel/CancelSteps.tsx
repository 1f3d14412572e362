/*
 * Draws the steps by which a member pauses, switches or cancels, one visible at a time, above a
 * footer whose buttons drive useCancellation. That hook supplies the steps taken so far, the
 * figures, the busy and failure states and the handlers, and this component turns the current step
 * into a body, button words and a sheet height. Busy state and height travel up to the parent
 * through effects, while the parent reaches down through the ref to go back. Steps that depend on
 * the figures or on a price show their primary button as loading or disabled until these are
 * there.
 */
import { colors, presets } from 'korvane';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInRight } from 'react-native-reanimated';
import { DotsLoader, DoubleTapGuard, horizontalSpacing, LoadFailure } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import { Header } from '@/components/frames/plain/Header';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { useMaxSheetHeight } from '@/components/sheet/fitted/CustomSheet';
import { useSheetStep } from '@/components/sheet/parts/useSheetStep';
import { PremiumType } from '@/core/enums/membership';
import { Localization } from '@/core/localization/Localization';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { formatPauseEnd } from '@/screens/App/memberships/manage/membershipState';
import type { MembershipFigures } from '@/screens/App/memberships/manage/useMembershipFigures';
import { usePremiumPrice } from '@/screens/App/memberships/sell/usePremiumPrice';
import { CancellationStep } from './CancellationStep';
import { Paused, Success } from './DoneSteps';
import { Footer } from './Footer';
import { InformationStep } from './InformationStep';
import { CreditsLost, FeesLost } from './LossSteps';
import { SwitchToNivlo, WelcomeToNivlo } from './NivloSteps';
import { Reasons } from './Reasons';
import { ShouldPause } from './ShouldPause';
import { useCancellation } from './useCancellation';

/**
 * Lets the parent send the sheet's close request through the same goBack as the header button, so
 * both ways out follow the flow's own rules.
 */
export type CancelStepsHandle = { goBack(): void };

/** These steps tell what the member would lose, or ask to confirm it, so they wait for the figures. */
const NEEDS_FIGURES = [CancellationStep.Reasons, CancellationStep.CreditsLost, CancellationStep.FeesLost];
/** In points. These steps say one short thing, centred in a lower sheet. The others take all the height. */
const HEIGHTS: Partial<Record<CancellationStep, number>> = {
  [CancellationStep.CreditsLost]: 570,
  [CancellationStep.FeesLost]: 570,
  [CancellationStep.Paused]: 400,
  [CancellationStep.Success]: 400,
  [CancellationStep.WelcomeToNivlo]: 460,
};
const ENTRANCE_MS = 200;

type Props = {
  ref: Ref<CancelStepsHandle>;
  membership: Premium;
  closeSheet(): void;
  /** Keeps the sheet open until the answer has come. */
  setIsBusy(isBusy: boolean): void;
  setHeight(height: number): void;
};

export function CancelSteps({ ref, membership: current, closeSheet, setIsBusy, setHeight }: Props) {
  // The membership as it was when the sheet opened: the last step tells what has become of it.
  const [membership] = useState(current);
  // The flow works on the membership kept from the opening. Only the FeesLost step reads the
  // current one, because its card can be changed while the sheet is open.
  const flow = useCancellation(membership, closeSheet);
  const { step: currentStep, figures, isBusy, goBack } = flow;
  const { type, endDatetimeUtc } = membership;
  // Asked for here and not inside SwitchToNivlo, since the footer and the failure message below
  // depend on it too.
  const nivloPrice = usePremiumPrice({ nivloMode: true });

  // Without a dependency list the handle is renewed after each render, so the parent calls the
  // goBack that belongs to the latest step and not an outdated one.
  useImperativeHandle(ref, () => ({ goBack }));
  useSheetStep(currentStep);
  useEffect(() => setIsBusy(isBusy), [setIsBusy, isBusy]);
  const maxHeight = useMaxSheetHeight();
  // A step without an entry takes the maximum, and a listed height is capped by it: where the
  // maximum is 500, CreditsLost gets 500 and not 570, while Paused keeps its 400. An entry in
  // HEIGHTS also centres the step's content further down, so adding one changes both.
  const height = Math.min(HEIGHTS[currentStep] ?? maxHeight, maxHeight);
  useEffect(() => setHeight(height), [setHeight, height]);

  function drawStep(step: CancellationStep) {
    switch (step) {
      case CancellationStep.Information:
        // Spreading undefined figures adds no props, so the step falls back on its defaults. A
        // failure ends the waiting as well: the member then reads the general text instead of
        // looking at skeletons for good.
        return <InformationStep {...figures} isAwaited={!figures && !flow.hasFailed} passType={type} />;
      case CancellationStep.ShouldPause:
      case CancellationStep.CancelPaused:
        // One component serves both steps. Its creditLost may stay undefined here, because neither
        // step is in NEEDS_FIGURES and so neither is held up by a failed load.
        return (
          <ShouldPause
            membership={membership}
            creditLost={figures?.creditsLost}
            isKeep={step === CancellationStep.CancelPaused}
          />
        );
      case CancellationStep.SwitchToNivlo:
        return <SwitchToNivlo price={nivloPrice} />;
      case CancellationStep.Reasons:
        return <Reasons reasonRef={flow.reasonRef} messageRef={flow.messageRef} />;
      case CancellationStep.CreditsLost:
        // The 0 only fills the gap while there are no figures. Until they come, the footer is
        // waiting or has given way to the failure message, so nobody is asked to confirm that
        // amount.
        return <CreditsLost membership={membership} creditsLost={figures?.creditsLost ?? 0} />;
      case CancellationStep.FeesLost:
        // Names the card that has just been chosen.
        return <FeesLost membership={current} feesLost={figures?.fees ?? 0} />;
      case CancellationStep.Paused:
        return <Paused endDate={endDatetimeUtc} />;
      case CancellationStep.Success:
        // The end date and the type are those from the opening, so a membership that is reloaded
        // after the cancellation doesn't change these words.
        return <Success endDate={endDatetimeUtc} isNivlo={type !== PremiumType.REGULAR} />;
      case CancellationStep.WelcomeToNivlo:
        return <WelcomeToNivlo />;
    }
  }

  // Decides whether missing figures matter at this step. Elsewhere a failed load shows no message
  // and the footer stays usable.
  const needsFigures = NEEDS_FIGURES.includes(currentStep);
  // Turns off only the primary button, so nobody agrees to a price they haven't seen. The
  // secondary one still works, and a failed price load can't keep a member from canceling.
  const lacksPrice = currentStep === CancellationStep.SwitchToNivlo && !nivloPrice.isTold;
  // Steps are keyed by their own value, so flow.steps must not hold the same one twice. The
  // footer's guard is keyed by the current step, which mounts a fresh one whenever the step
  // changes. If the figures are needed and have failed, the retry message takes the footer's
  // place, and the header remains as the way back.
  return (
    <View style={styles.sheet}>
      <Header leftIcon={flow.steps.length > 1 ? 'Back' : 'Close'} onBack={goBack} />
      <View style={styles.step}>
        {/* Earlier steps stay mounted, so that the way back finds them as they were left. */}
        {flow.steps.map((step) => (
          <Animated.View
            key={step}
            entering={step === CancellationStep.Information ? undefined : FadeInRight.duration(ENTRANCE_MS)}
            {...outOfReach(isBusy)}
            style={step === currentStep ? styles.step : styles.hidden}
          >
            <ScrollBody
              showsVerticalScrollIndicator={false}
              contentContainerStyle={[styles.body, step in HEIGHTS && styles.centred]}
            >
              {drawStep(step)}
            </ScrollBody>
          </Animated.View>
        ))}
        {isBusy && (
          <View style={styles.veil}>
            <DotsLoader />
          </View>
        )}
      </View>
      {lacksPrice && !nivloPrice.isLoading && (
        <LoadFailure message="We couldn't load the price." onRetry={nivloPrice.retry} />
      )}
      {needsFigures && flow.hasFailed ? (
        <LoadFailure
          message="We couldn't find out what you would lose by canceling."
          onRetry={() => void flow.load()}
        />
      ) : (
        <DoubleTapGuard key={currentStep}>
          <Footer
            {...describeFooter(currentStep, membership, figures)}
            handlePrimaryCta={flow.onPrimary}
            handleSecondaryCta={flow.onSecondary}
            problem={flow.problem}
            loading={isBusy}
            isWaiting={needsFigures && !figures}
            isPrimaryOff={lacksPrice}
          />
        </DoubleTapGuard>
      )}
    </View>
  );
}

/**
 * Without secondaryCta the footer draws one button, although CancelSteps passes onSecondary
 * whatever the step. Without redCta neither button is red.
 */
type FooterWords = { primaryCta: string; secondaryCta?: string; redCta?: 'primary' | 'secondary' };

/**
 * Used by Reasons when nothing would be lost, and by CreditsLost. The const assertion keeps redCta
 * as the literal 'primary'; widened to string, it would no longer fit FooterWords.
 */
const CONFIRM = { primaryCta: 'Confirm cancellation', redCta: 'primary' } as const;
/**
 * Turns down the offers to pause and to switch. Neither of them sets redCta, so it is drawn in the
 * quieter secondary colour.
 */
const DECLINE = 'No thanks, cancel';

/** The words under each step. The first button keeps something, unless it is red. */
function describeFooter(
  step: CancellationStep,
  { type, price }: Premium,
  figures?: MembershipFigures,
): FooterWords {
  switch (step) {
    case CancellationStep.Information:
      return {
        primaryCta: type === PremiumType.REGULAR ? 'Keep Lagunex Premium' : 'Keep Lagunex Nivlo',
        secondaryCta: 'Cancel membership',
        redCta: 'secondary',
      };
    case CancellationStep.ShouldPause: {
      // Starts from the present moment and not from a date of the membership, so the day is worked
      // out afresh at each render.
      const day = formatPauseEnd(new Date().toISOString(), 'Jul 4, 2024');
      return { primaryCta: `Pause until ${day}`, secondaryCta: DECLINE };
    }
    case CancellationStep.CancelPaused:
      return {
        primaryCta: 'Stay paused until next summer',
        secondaryCta: 'Cancel membership',
        redCta: 'secondary',
      };
    case CancellationStep.SwitchToNivlo:
      return { primaryCta: 'Switch to Nivlo Pass', secondaryCta: DECLINE };
    case CancellationStep.Reasons:
      // Without credits or fees to lose, this button is the confirmation itself: 0 and 0 give the
      // red one. Credits of 15, or fees of 20, give 'Next', since the loss has yet to be told.
      // Unknown figures count as a possible loss. What onPrimary does at this step has to agree
      // with this test, or the words would promise something else.
      return !figures || figures.creditsLost > 0 || figures.fees > 0 ? { primaryCta: 'Next' } : CONFIRM;
    case CancellationStep.CreditsLost:
      return CONFIRM;
    case CancellationStep.FeesLost:
      // Here the red button is the second one. Its amount uses the membership's currency, as the
      // text of FeesLost does, so both name the same sum.
      return {
        primaryCta: 'Keep my benefits',
        secondaryCta: `Cancel and pay ${Localization().formatCurrency(figures?.fees, { currency: price.currencyCode })}`,
        redCta: 'secondary',
      };
    // Paused, Success and WelcomeToNivlo end up here. So would a new step without a case of its
    // own, and the type checker wouldn't point it out.
    default:
      return { primaryCta: 'Okay' };
  }
}

const styles = StyleSheet.create({
  sheet: { flex: 1, paddingTop: presets[1] },
  step: { flex: 1 },
  hidden: { display: 'none' },
  body: {
    flexGrow: 1,
    gap: presets[3],
    paddingTop: presets[1],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  centred: { alignItems: 'center', justifyContent: 'center' },
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors['whiteAlpha-80'],
  },
});
