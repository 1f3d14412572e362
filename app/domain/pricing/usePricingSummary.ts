import { useEffect, useRef } from 'react';
import { type FetchPolicy, useQuery } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useUserStore } from '@/core/stores/userStore';
import { useIsInAllPricing } from './isInAllPricing';
import {
  type PriceSection,
  type PricingSummary,
  pricingSummary,
  pricingSummaryPublic,
} from './pricingSummaryQueries';
import { type SummaryRequest, toPrivateInput, toPublicInput } from './summaryInputs';

type Options = SummaryRequest & {
  overridePolicy?: FetchPolicy;
  /** While the next price loads, the last one stands in its place, so that what shows it stays still. */
  keepsLast?: boolean;
  /** Each new value asks the server again. */
  refreshKey?: unknown;
};

const NO_SECTIONS: PriceSection[] = [];

/**
 * The server's price of a booking. Asks only once there is something to price, and never keeps an answer. Its screen
 * tells of a failure.
 */
export function usePricingSummary({
  overridePolicy = 'no-cache',
  keepsLast = false,
  refreshKey,
  ...request
}: Options) {
  const isSignedIn = useUserStore((state) => !!state.user?.id);
  const isInAllIn = useIsInAllPricing();
  const publicInputVariables = isSignedIn ? undefined : toPublicInput(request, isInAllIn);
  const privateInputVariables = isSignedIn ? toPrivateInput(request, isInAllIn) : undefined;

  const forVisitor = useQuery(pricingSummaryPublic, {
    // A skipped query sends none.
    variables: { data: publicInputVariables as NonNullable<typeof publicInputVariables> },
    skip: !publicInputVariables,
    fetchPolicy: overridePolicy,
    context: ownErrors.context,
    notifyOnNetworkStatusChange: true,
  });
  const forUser = useQuery(pricingSummary, {
    variables: { data: privateInputVariables as NonNullable<typeof privateInputVariables> },
    skip: !privateInputVariables,
    fetchPolicy: overridePolicy,
    context: ownErrors.context,
    notifyOnNetworkStatusChange: true,
  });

  const refresh = useRef<() => void>(undefined);
  useEffect(() => {
    const asked = privateInputVariables ? forUser : publicInputVariables && forVisitor;
    refresh.current = () => void asked?.refetch().catch(() => undefined);
  });
  const lastKey = useRef(refreshKey);
  useEffect(() => {
    if (lastKey.current === refreshKey) return;
    lastKey.current = refreshKey;
    refresh.current?.();
  }, [refreshKey]);

  const summary = isSignedIn ? forUser.data?.pricingSummary : forVisitor.data?.pricingSummaryPublic;
  const last = isSignedIn
    ? forUser.previousData?.pricingSummary
    : forVisitor.previousData?.pricingSummaryPublic;
  const isLoading = forVisitor.loading || forUser.loading;
  const { error } = isSignedIn ? forUser : forVisitor;
  const shown = summary ?? (keepsLast && isLoading ? last : undefined);
  return {
    loading: isLoading,
    /** The amounts are the server's answer, and not the zeros that stand for none. */
    isPriced: !!summary,
    /** The amounts are the server's answer, or the last ones that `keepsLast` leaves in place. */
    hasAmounts: !!shown,
    hasFailed: !!error,
    /** Why the server names no price, in its own words. */
    refusal: isServerRefusal(error) ? error?.message : undefined,
    retry: () => refresh.current?.(),
    ...readSummary(shown, !!request.isHost),
    publicInputVariables,
    privateInputVariables,
  };
}

/** Without a summary every amount is 0. */
function readSummary(summary: PricingSummary | undefined, isHost: boolean) {
  const guestTotal = summary?.guest_price ?? 0;
  return {
    guestTotal,
    subtotal: summary?.display_full_price && !isHost ? guestTotal : (summary?.subtotal ?? 0),
    serviceFee: summary?.service_fee_pricing?.amount ?? 0,
    extraGuestFee: summary?.additional_guest_pricing?.amount ?? 0,
    hostFee: summary?.host_fee_pricing?.amount ?? 0,
    hostEarnings: summary?.host_earnings ?? 0,
    securityDepositAmount: summary?.security_deposit?.amount ?? 0,
    creditsEarnings: summary?.credit_earnings?.amount ?? 0,
    premiumSavings: summary?.premium_savings?.premium_savings ?? 0,
    premiumNotSaving: summary?.premium_savings?.premium_not_saving ?? 0,
    upsellDiscountAmount: summary?.upsell_discount?.amount ?? 0,
    sections: summary?.display_sections ?? NO_SECTIONS,
    reservationDiscounts: summary?.reservation_discounts ?? [],
    basePricing: summary?.base_pricing ?? undefined,
    amenityPricing: summary?.amenity_pricing ?? undefined,
    creditPricing: summary?.credit_pricing ?? undefined,
    klarnaEligible: summary?.klarna_eligible,
    klarnaCancellationFee: summary?.klarna_cancellation_fee,
  };
}

export type PricingSummaryResult = ReturnType<typeof usePricingSummary>;
