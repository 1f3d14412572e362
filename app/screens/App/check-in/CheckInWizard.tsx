/*
 * Leads the guest through the check-in, one step at a time, inside a single layout. The current
 * step, the agreements and whether extras are offered are state of the wizard, while pending
 * changes to the booking sit in the edit context that the footer and the steps read as well. The
 * footer moves on through setStep; onBack moves the other way and drops the edits of the step it
 * leaves. The title, the content and the footer all follow from the one step value.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScreenScrollHandle } from '@/components';
import { goBackIfAble } from '@/components/frames/goBackIfAble';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { BookingInfo } from '@/domain/booking-changes/editBookingDocuments';
import { useMayAddToStay } from '@/domain/booking-changes/live/useMayAddToStay';
import { isPaying } from '@/domain/payments/paymentLock';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { backButton } from '@/platform/backButton';
import { AmenitiesStep } from './AmenitiesStep';
import { CHECK_IN_STEPS, type CheckInStep, canRequestAmenities } from './checkInSteps';
import { DetailsStep } from './details/DetailsStep';
import { AgreementStep } from './rules/AgreementStep';
import { FunStep } from './rules/FunStep';
import { RulesStep } from './rules/RulesStep';
import { getSafetyRules } from './rules/ruleRows';
import { StepFooter } from './StepFooter';
import { StepHeader } from './StepHeader';

export function CheckInWizard({ reservation: opened }: { reservation: Reservation }) {
  const edits = useEditBookingContext();
  // The route keeps the reservation as it was when the screen opened. After a third adult was paid
  // for here, opened still says 2 and this says 3, so the details compare new choices with 3.
  const reservation = withLatest(opened, edits.booking);
  const [step, setStep] = useState<CheckInStep>('rules');
  const canAdd = useMayAddToStay(reservation) && canRequestAmenities(edits);
  // Held apart from canAdd, which can change at any time. Were it read live, a guest on the extras
  // could suddenly see "Check in (5 of 4)", and the footer would no longer take that step for the
  // last.
  const [hasAmenities, setHasAmenities] = useState(canAdd);
  // Known a moment after the start. From the second step on, the number of steps stays as it was read.
  if (step === 'rules' && hasAmenities !== canAdd) setHasAmenities(canAdd);
  // The agreements are kept here because a step unmounts when it is left: a guest who goes back
  // finds them still ticked.
  const [agreeToRules, setAgreeToRules] = useState(false);
  const [agreeToCommunityGuidelines, setAgreeToCommunityGuidelines] = useState(false);
  const [agreeToSafe, setAgreeToSafe] = useState(false);

  const index = CHECK_IN_STEPS.indexOf(step);
  // Gives 5 with extras and 4 without. Leaving one out by count alone works because 'amenities' is
  // the last entry of CHECK_IN_STEPS.
  const count = CHECK_IN_STEPS.length - (hasAmenities ? 0 : 1);
  const isAgreed = {
    rules: agreeToRules,
    fun: agreeToCommunityGuidelines,
    safe: agreeToSafe,
    details: true,
    amenities: true,
  }[step];

  function onBack() {
    // Nothing may change while it is being paid for.
    if (isPaying()) return;
    // On the first step this reads position -1, which is undefined, and the guest leaves the
    // screen instead.
    const previous = CHECK_IN_STEPS[index - 1];
    if (!previous) return goBackIfAble();
    // Only the edits of the step being left are dropped. Going back from the extras keeps the
    // added guests and time, which still show on the details.
    if (step === 'details') {
      edits.setPendingGuestEdits(undefined);
      edits.setPendingTimeEdits(undefined);
    }
    if (step === 'amenities') edits.setPendingAmenityEdits(undefined);
    setStep(previous);
  }

  // The phone's own button goes back by a step too: it would otherwise throw away all that was agreed to.
  const isFocused = useIsScreenFocused();
  // An effect event sees the latest step and edits, so the listener below needn't be registered
  // again at each step. It returns true even when a payment makes onBack do nothing.
  const pressBack = useEffectEvent(() => {
    onBack();
    return true;
  });
  useEffect(() => (isFocused ? backButton.onPress(() => pressBack()) : undefined), [isFocused]);

  const scroll = useRef<ScreenScrollHandle>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step begins at its top
  useEffect(() => scroll.current?.scrollToPosition(0, 0, false), [step]);

  return (
    <ScreenLayout
      inlineTitle
      applyBottom
      addHorizontalSpacing
      title={`Check in (${index + 1} of ${count})`}
      onBack={onBack}
      scrollViewRef={scroll}
      footer={
        <StepFooter
          step={step}
          setStep={setStep}
          reservation={reservation}
          disabled={!isAgreed}
          canRequestAmenities={hasAmenities}
        />
      }
    >
      <StepHeader step={step} reservation={reservation} />
      {step === 'rules' && <RulesStep {...{ reservation, agreeToRules, setAgreeToRules }} />}
      {step === 'fun' && <FunStep {...{ agreeToCommunityGuidelines, setAgreeToCommunityGuidelines }} />}
      {step === 'safe' && <SafeStep {...{ reservation, agreeToSafe, setAgreeToSafe }} />}
      {step === 'details' && <DetailsStep reservation={reservation} />}
      {step === 'amenities' && <AmenitiesStep />}
    </ScreenLayout>
  );
}

/** The booking with the changes that were paid here, before a check-in that failed. */
const withLatest = (opened: Reservation, latest?: BookingInfo): Reservation =>
  latest
    ? {
        ...opened,
        end_datetime_utc: latest.end_datetime_utc,
        adult_guests: latest.adult_guests,
        children_guests: latest.children_guests,
        infant_guests: latest.infant_guests,
        pet_guests: latest.pet_guests,
        edited_fields: latest.edited_fields,
        current_premium_amenities: latest.current_premium_amenities,
        lifeguard: latest.lifeguard,
      }
    : opened;

type SafeStepProps = {
  reservation: Reservation;
  agreeToSafe: boolean;
  setAgreeToSafe(agrees: boolean): void;
};

const SafeStep = ({ reservation, agreeToSafe, setAgreeToSafe }: SafeStepProps) => (
  <AgreementStep
    textList={getSafetyRules(reservation.poolPrivate.listingType.name)}
    text="I agree to these rules"
    isAgreed={agreeToSafe}
    toggle={() => setAgreeToSafe(!agreeToSafe)}
  />
);
