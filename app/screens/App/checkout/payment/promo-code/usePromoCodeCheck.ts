/*
 * Checks a typed promo code with the server and ends in one of three ways: an accepted code for
 * the caller, a refusal, or a notice that the check failed. Only one check runs at a time, and its
 * answer counts only while it is the latest and the sheet is open. The caller must call forget
 * when the text changes, because a refusal blocks each further check until then.
 */
import { useRef, useState } from 'react';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { PromocodePlatform } from '@/core/enums/marketing';
import { askServer } from '@/core/graphql/askServer';
import type { CanRedeemPromoCodeQuery } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { getCheckoutId } from '@/core/session/storedValues';
import type { CheckoutPromoCode } from '@/domain/bookings/checkoutRecords';
import { canRedeemPromocode } from './canRedeemPromocode';

type Answer = CanRedeemPromoCodeQuery['canRedeemPromocode'];
type Options = { listingId: string; isOpen(): boolean; onAccepted(promoCode: CheckoutPromoCode): void };
/**
 * A refusal is final for the text as typed, whereas a failed check may be tried again.
 */
type Problem = { message: string; isRefusal: boolean };

const MIN_LENGTH = 4;
const UNCHECKED = "We couldn't check your code. Please try again.";
const REFUSED = "This code can't be used for this booking.";

function readAnswer(answer: Answer): { promoCode: CheckoutPromoCode } | { reason: string } {
  if (answer.__typename !== 'CanRedeemPromocodeResponse') return { reason: answer.message };
  const { canRedeem, promoCode, reason } = answer;
  if (!canRedeem || !promoCode) return { reason: reason ?? '' };
  // A discount type other than 'amount' is taken as a percentage.
  return {
    promoCode: { ...promoCode, discountType: promoCode.discountType === 'amount' ? 'amount' : 'percent' },
  };
}

/** Asks the server about a code: one at a time, and never again about one that it has just refused. */
export function usePromoCodeCheck({ listingId, isOpen, onAccepted }: Options) {
  const client = useApolloClient();
  const { searchId } = useSearchAnalytics();
  const request = useLatestRequest(listingId);
  // The ref stops a second call made before the next render, when the state would still hold the
  // old value. The state is there to redraw the button.
  const isRunning = useRef(false);
  const [isChecking, setIsChecking] = useState(false);
  const [problem, setProblem] = useState<Problem>();

  function noteRunning(flag: boolean) {
    isRunning.current = flag;
    setIsChecking(flag);
  }

  return {
    isChecking,
    problem: problem?.message,

    /** What is on its way counts no more. */
    forget() {
      // Dropping the request makes its answer late, so check returns before it touches the flag,
      // which has to be cleared here.
      request.drop();
      noteRunning(false);
      setProblem(undefined);
    },

    async check(typed: string) {
      // A code of three characters is ignored without a message, and one of four is sent. The
      // sheet may have closed since a delayed check was scheduled, so that is asked here too.
      if (isRunning.current || problem?.isRefusal || typed.length < MIN_LENGTH || !isOpen()) return;
      noteRunning(true);
      setProblem(undefined);
      const isLate = request.begin();
      const input = { promocodeName: typed, listingId, platform: PromocodePlatform.APP };
      const answer = await askServer(client, canRedeemPromocode, { input });
      // This comes before the flag is cleared, since a late answer must not end the running state
      // of a newer check. Such an answer isn't tracked either.
      if (isLate() || !isOpen()) return;
      noteRunning(false);
      if (!answer) return setProblem({ message: UNCHECKED, isRefusal: false });

      const outcome = readAnswer(answer.canRedeemPromocode);
      // Not awaited, so the guest doesn't wait for analytics. An accepted outcome has no reason in
      // it, which is how describe tells the two apart.
      void trackPromoCode({ listingId, searchId: searchId.current }, { typed, ...outcome });
      // A refusal without a reason arrives as an empty text, which ?? would let through, hence ||
      // for the general message.
      if ('promoCode' in outcome) onAccepted(outcome.promoCode);
      else setProblem({ message: outcome.reason || REFUSED, isRefusal: true });
    },
  };
}

type Attempt = { listingId: string; searchId: string };
type Outcome = { promoCode: CheckoutPromoCode } | { typed: string; reason: string };

function describe(outcome: Outcome) {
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

/**
 * The listing and search ids are fixed by the caller before this waits for the checkout id.
 */
async function trackPromoCode(attempt: Attempt, outcome: Outcome) {
  const checkoutId = await getCheckoutId();
  SegmentService.client?.userEnteredPromoCode({
    ...attempt,
    checkoutId,
    isMultiDip: false,
    ...describe(outcome),
  });
}
