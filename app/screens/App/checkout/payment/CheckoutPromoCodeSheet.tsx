/*
 * Lets the guest type a promo code in a bottom sheet, asks the server whether it can be redeemed
 * for the listing, and puts an accepted code into the checkout. The text goes from the form to
 * usePromoCodeCheck, whose answer either reaches the sheet, which stores the code and closes, or
 * comes back as a message under the field. Sheet and check share isOpen, so an answer that lands
 * after closing has begun is dropped. Acceptances and refusals are also reported to analytics, a
 * request without an answer is not.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, radius, Text } from 'korvane';
import { type Ref, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import {
  BottomSheet,
  Button,
  horizontalSpacing,
  type SheetHandle,
  TextInput,
  useScreenHeight,
} from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { PromocodePlatform } from '@/core/enums/marketing';
import { askServer } from '@/core/graphql/askServer';
import type { CanRedeemPromoCodeQuery } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { getCheckoutId } from '@/core/session/storedValues';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import type { CheckoutPromoCode } from '@/domain/bookings/checkoutRecords';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { canRedeemPromocode } from './canRedeemPromocode';
import { ErrorLine } from './ErrorLine';

type Props = {
  listingId: string;
  forwardRef: Ref<SheetHandle>;
  dismissModal(): void;
};

const TITLE = 'Apply promo code';

/** Takes a promo code into the checkout, once the server has said that this guest may use it here. */
export function CheckoutPromoCodeSheet({ listingId, forwardRef, dismissModal }: Props) {
  const checkout = useOwnCheckout();
  // Read once, on mount: a code that the checkout already has fills the field. Closing the sheet
  // clears it, so a form mounted after that starts empty.
  const [firstCode, setFirstCode] = useState(() => checkout.getState().promoCode?.name ?? '');
  // A ref, not state, because a check that is waiting for the server must read the value of this
  // moment, not that of the render it started in.
  const isOpen = useRef(false);
  // Exactly 750 still counts as small and gets 90%, 751 gets 80%.
  const height = useScreenHeight() > 750 ? '80%' : '90%';

  function leave() {
    isOpen.current = false;
    Keyboard.dismiss();
  }

  // Runs as the movement starts, not when it ends. An index of -1 means closed, so isOpen turns
  // false while the sheet is still sliding away.
  function noteMove(_fromIndex: number, toIndex: number) {
    if (toIndex >= 0) isOpen.current = true;
    else leave();
  }

  function apply(promoCode: CheckoutPromoCode) {
    checkout.getState().setPromoCode(promoCode);
    dismissModal();
  }

  return (
    <BottomSheet
      isModal
      forwardRef={forwardRef}
      snapPoints={[height]}
      dismissPreset="leftX"
      accessibilityLabel={TITLE}
      onAnimate={noteMove}
      onDismiss={leave}
      onClose={() => setFirstCode('')}
    >
      <BottomSheetScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Text role="heading" preset="title-4" weight="bold">
          {TITLE}
        </Text>
        <PromoCodeForm
          listingId={listingId}
          firstCode={firstCode}
          isOpen={() => isOpen.current}
          onAccepted={apply}
        />
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

type PromoCodeFormProps = {
  listingId: string;
  firstCode: string;
  /** False as soon as the sheet begins to close. The guest has then given the code up. */
  isOpen(): boolean;
  onAccepted(promoCode: CheckoutPromoCode): void;
};

// A press on the sheet's cross also takes the focus away, a moment before it closes the sheet.
const BLUR_MS = 250;

/** "Apply" and leaving the field both send the code, and together they send it once. Only "Apply" sends it again. */
function PromoCodeForm({ listingId, firstCode, isOpen, onAccepted }: PromoCodeFormProps) {
  // firstCode counts only when the form mounts. A later change of the prop does not touch what the
  // guest has typed.
  const [code, setCode] = useState(firstCode);
  const { check, forget, isChecking, problem } = usePromoCodeCheck({ listingId, isOpen, onAccepted });
  // A problem on display holds the blur back, so leaving the field doesn't ask again about a code
  // that has just failed. Editing clears the problem and lets the next blur ask.
  const checkSoon = useDebouncedCall(() => {
    if (!problem) void check(code);
  }, BLUR_MS);

  // Takes over from a blur that is still waiting out its delay, which would otherwise check the
  // same code a second time.
  function apply() {
    checkSoon.cancel();
    void check(code);
  }

  // The old text must be forgotten before the new one is set, or an answer about the old code
  // could still be applied or shown beside the new one.
  function change(text: string) {
    checkSoon.cancel();
    forget();
    setCode(text);
  }

  return (
    <>
      <View style={styles.field}>
        <TextInput
          isBottomSheet
          autoFocus
          autoCapitalize="characters"
          autoCorrect={false}
          aria-label="Promo Code"
          placeholder="Promo Code"
          value={code}
          onChangeText={change}
          onBlur={() => checkSoon()}
          style={styles.input}
        />
        {!!problem && <ErrorLine message={problem} />}
      </View>
      <Button preset="fullWidthPrimary" text="Apply" loading={isChecking} disabled={!code} onPress={apply} />
    </>
  );
}

type Answer = CanRedeemPromoCodeQuery['canRedeemPromocode'];

type CheckOptions = { listingId: string; isOpen(): boolean; onAccepted(promoCode: CheckoutPromoCode): void };

/**
 * "ABC" ends in check without a request or a message, "ABCD" is sent.
 */
const MIN_LENGTH = 4;

const UNCHECKED = "We couldn't check your code. Please try again.";

/**
 * Shown when the server refuses a code but gives no reason.
 */
const REFUSED = "This code can't be used for this booking.";

/** Asks the server about a code, one at a time. */
function usePromoCodeCheck({ listingId, isOpen, onAccepted }: CheckOptions) {
  const client = useApolloClient();
  const { searchId } = useSearchAnalytics();
  const request = useLatestRequest(listingId);
  // Kept beside the state because state changes only with the next render: a blur and a press
  // within the same render would both see isChecking as false.
  const isRunning = useRef(false);
  const [isChecking, setIsChecking] = useState(false);
  const [problem, setProblem] = useState<string>();

  function noteRunning(flag: boolean) {
    isRunning.current = flag;
    setIsChecking(flag);
  }

  return {
    isChecking,
    problem,

    /** Ignores the answer to what is still on its way. */
    forget() {
      // The flag must be cleared here, since the dropped request no longer does so, and check
      // refuses to start while it is set.
      request.drop();
      noteRunning(false);
      setProblem(undefined);
    },

    async check(typed: string) {
      if (isRunning.current || typed.length < MIN_LENGTH || !isOpen()) return;
      noteRunning(true);
      setProblem(undefined);
      const isLate = request.begin();
      const input = { promocodeName: typed, listingId, platform: PromocodePlatform.APP };
      const answer = await askServer(client, canRedeemPromocode, { input });
      // An answer that forget has dropped must leave the flags alone: they are already reset, and
      // a newer check may have set them again.
      if (isLate() || !isOpen()) return;
      noteRunning(false);
      if (!answer) return setProblem(UNCHECKED);

      const outcome = readAnswer(answer.canRedeemPromocode);
      // Not awaited, so that analytics doesn't delay the result. It gets the server's own reason,
      // which may be empty, and not the text shown in its place.
      void trackPromoCode({ listingId, searchId: searchId.current }, { typed, ...outcome });
      if ('promoCode' in outcome) onAccepted(outcome.promoCode);
      else setProblem(outcome.reason || REFUSED);
    },
  };
}

/**
 * Reduces the union to a code or a reason. A response that says canRedeem but brings no code
 * counts as a refusal, and a discountType other than 'amount' becomes 'percent'.
 */
function readAnswer(answer: Answer): { promoCode: CheckoutPromoCode } | { reason: string } {
  if (answer.__typename !== 'CanRedeemPromocodeResponse') return { reason: answer.message };
  const { canRedeem, promoCode, reason } = answer;
  if (!canRedeem || !promoCode) return { reason: reason ?? '' };
  return {
    promoCode: { ...promoCode, discountType: promoCode.discountType === 'amount' ? 'amount' : 'percent' },
  };
}

type Attempt = { listingId: string; searchId: string };

/**
 * The typed text matters only for a refusal, as an accepted code brings its own name.
 */
type Outcome = { promoCode: CheckoutPromoCode } | { typed: string; reason: string };

async function trackPromoCode(attempt: Attempt, outcome: Outcome) {
  const checkoutId = await getCheckoutId();
  SegmentService.client?.userEnteredPromoCode({
    ...attempt,
    checkoutId,
    isMultiDip: false,
    ...describeOutcome(outcome),
  });
}

/**
 * An amount code with a discountValue of 15 reports 15 dollars and 0 percent, a percent code with
 * a discountPercent of 10 reports 0 and 10. The || 0 also turns a missing value into 0.
 */
function describeOutcome(outcome: Outcome) {
  if ('reason' in outcome) {
    const { typed: promoCodeText, reason } = outcome;
    return { isValid: false, inValidReasons: [reason], promoCodePercentAmount: 0, promoCodeText };
  }
  const { name, discountType, discountValue, discountPercent } = outcome.promoCode;
  return {
    isValid: true,
    inValidReasons: [],
    promoCodeDollarAmount: (discountType === 'amount' && discountValue) || 0,
    promoCodePercentAmount: (discountType === 'percent' && discountPercent) || 0,
    promoCodeText: name,
  };
}

const styles = StyleSheet.create({
  content: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[5] },
  field: { gap: presets[2] },
  input: {
    paddingHorizontal: presets[2],
    borderColor: colors['border-primary'],
    borderRadius: radius.md,
    boxShadow: [],
  },
});
