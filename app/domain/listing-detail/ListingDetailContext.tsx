import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { sumGuests } from '@/components/utils/sumGuests';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import type { BasicListingInfoQuery } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { useUserStore } from '@/core/stores/userStore';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { isPartnership } from '@/domain/partnerships/partnershipDocuments';
import {
  availableListingPassesFromQuery,
  availableListingPassesFromQueryV2,
  guestPassFromListingPassesQuery,
  type ListingPass,
  passesForListing,
  passesForListingVariables,
  passesForListingVariablesV2,
  passesForListingWithV2AvailablePasses,
} from '@/domain/passes/listingPassesQueries';
import type { GuestPass, HostPassV2 } from '@/domain/passes/passFragments';
import { isPaying } from '@/domain/payments/paymentLock';
import { getPricingDatetimeParams } from '@/domain/pricing/getPricingDatetimeParams';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import type { ParsedSmartPricingDisplay } from '@/domain/pricing/smart/parseSmartPricingDisplay';
import { usePricingDetails } from '@/domain/pricing/usePricingDetails';
import { type PricingSummaryResult, usePricingSummary } from '@/domain/pricing/usePricingSummary';
import type { AdditionalDetails } from './basicListingInfo';
import { applicableFeaturedPromo } from './featuredPromo';
import { type EmptyListing, type ListingRecord, toListingRecord } from './ListingRecord';
import { useListingQuery } from './useListingQuery';

export type ListingDetail = {
  data?: BasicListingInfoQuery;
  error?: ReturnType<typeof useQuery>['error'];
  /** Asks for the listing again. */
  retry?(): void;
  /** Null for a listing that was not found. */
  additionalDetails?: AdditionalDetails | null;
  /** Inside the provider always a record; its `id` says whether the listing has arrived. */
  listing?: ListingRecord | EmptyListing;
  /** The listing itself has not arrived. Passes and prices load on their own. */
  loading: boolean;
  /** The choice that the prices here are of. The checkout store's may have moved on. */
  bookingConfig?: BookingConfig;
  priceBreakdownSubtotal?: number;
  /** The subtotal is the server's answer, and not the zero that stands for none. */
  hasPriceBreakdown: boolean;
  priceBreakdownLoading: boolean;
  isTieredPricing?: boolean;
  /** The booking has a day, a start and an end. */
  hasValidBookingConfig: boolean;
  basePricing?: PricingSummaryResult['basePricing'];
  availablePasses?: HostPassV2[];
  /** Absent while the passes are switched off. */
  availablePassesV2?: ListingPass[];
  /** Null for none, undefined until the server has said so. */
  guestPass?: GuestPass | null;
  loadingPasses: boolean;
  /** Asks for the passes again: those of a guest who has signed in since. */
  reloadPasses?(): Promise<Pick<ListingDetail, 'availablePasses' | 'availablePassesV2' | 'guestPass'>>;
  /** Undefined until the server has said so. */
  isPartnershipListing?: boolean;
  loadingIsPartnership: boolean;
  /** Asks once more, and never rejects. Absent where it is known. */
  askIsPartnership?(): Promise<boolean | undefined>;
  sameDayPricing?: ParsedSmartPricingDisplay | null;
};

/** Pieces of the page also stand elsewhere, where they are given what they draw. */
const OUTSIDE: ListingDetail = {
  loading: false,
  hasPriceBreakdown: false,
  priceBreakdownLoading: false,
  hasValidBookingConfig: false,
  loadingPasses: false,
  loadingIsPartnership: false,
};

const Context = createContext<ListingDetail>(OUTSIDE);

type Props = {
  listingId?: string;
  /** The booking that is being considered. */
  bookingConfig: BookingConfig;
  /** Counts as the guest's pass until the server tells of it. */
  purchasedPass?: GuestPass;
  /** Only the reasons for booking are wanted: leaves out the passes. */
  onlyReason?: boolean;
  children: ReactNode;
};

function Loader({ listingId, bookingConfig, purchasedPass, onlyReason = false, children }: Props) {
  const { id, data, loading, error, retry } = useListingQuery(listingId, bookingConfig);
  const listing = toListingRecord(data);
  const details = data?.listingDetails;
  const timeZone = listing.id ? listing.time_zone : undefined;

  const passes = useListingPasses(id, bookingConfig, onlyReason);
  // Once the server has told of the new pass, it alone says whether the guest still has it.
  const [toldOf, setToldOf] = useState<string>();
  if (passes.guestPass && passes.guestPass.id !== toldOf) setToldOf(passes.guestPass.id);
  const isToldOf = !purchasedPass || purchasedPass.id === toldOf;
  const guestPass = passes.guestPass ?? (isToldOf ? passes.guestPass : purchasedPass);

  // A code may have been redeemed, or a pass bought, by whoever signs in while the page is open.
  const userId = useUserStore((state) => state.user?.id);
  const askedFor = useRef(userId);
  function reload() {
    retry();
    if (!onlyReason) passes.reloadPasses().catch(() => undefined);
  }
  const reloadForUser = useEffectEvent(reload);
  useEffect(() => {
    if (askedFor.current === userId) return;
    askedFor.current = userId;
    reloadForUser();
  }, [userId]);

  const partnership = useQuery(isPartnership, {
    variables: { isPartnershipListingTypeId2: listing.id ? Number(listing.listingType.id) : 0 },
    fetchPolicy: 'network-only',
    context: ownErrors.context,
    skip: !listing.id,
    notifyOnNetworkStatusChange: true,
  });
  const isPartnershipListing = partnership.data?.isPartnership.value;
  const askIsPartnership = () =>
    partnership.refetch().then(
      ({ data }) => data?.isPartnership.value,
      () => undefined,
    );

  const hasValidBookingConfig = !!(
    bookingConfig.selectedDate &&
    bookingConfig.startTime &&
    bookingConfig.endTime
  );
  const summary = usePricingSummary({
    bookingConfig,
    listingId,
    promoCodeId: applicableFeaturedPromo(listing)?.id,
    guestPassId: guestPass ? Number(guestPass.id) : undefined,
    listingTimezone: timeZone,
    // Before the listing is here, the hours would be read in the wrong zone.
    skip: !hasValidBookingConfig || !listing.id,
  });
  // The host may have changed it meanwhile, or taken it off.
  useOnReturn(() => {
    if (!id || onlyReason || isPaying()) return;
    reload();
    summary.retry();
  });

  const when = getPricingDatetimeParams(bookingConfig, timeZone);
  const today = toDayInZone(Date.now(), timeZone);
  const { sameDayPricing } = usePricingDetails({
    ...(when.date ? when : { date: today }),
    listingId,
    fetchPolicy: 'cache-first',
    skip: !listing.id || partnership.loading || isPartnershipListing,
  });

  const value: ListingDetail = {
    data,
    error,
    retry,
    additionalDetails:
      details && (details.__typename === 'GetListingDetailsResponse' ? details.listing : null),
    listing,
    loading,
    bookingConfig,
    priceBreakdownSubtotal: summary.subtotal,
    hasPriceBreakdown: summary.hasAmounts,
    priceBreakdownLoading: summary.loading,
    isTieredPricing:
      !!listing.id && pricingSchemeUtils.isTieredPricing(listing.currentPoolPrice?.pricing_scheme),
    hasValidBookingConfig,
    basePricing: summary.basePricing,
    ...passes,
    guestPass,
    isPartnershipListing,
    loadingIsPartnership: partnership.loading,
    askIsPartnership: isPartnershipListing === undefined ? askIsPartnership : undefined,
    sameDayPricing: sameDayPricing ?? null,
  };
  return <Context value={value}>{children}</Context>;
}

export const ListingDetailContext = {
  /** Loads one listing for all that is drawn in it. Another id starts anew. */
  Provider: (props: Props) => <Loader key={props.listingId} {...props} />,
  useListingDetailContext: () => useContext(Context),
};

/** What the host sells by the month, and what the guest holds of it. */
function useListingPasses(id: number | undefined, config: BookingConfig, skip: boolean) {
  const isOn = useFeatureFlag(FeatureFlags.POOL_PASSES_GUEST);
  const [isAskingAnew, setAskingAnew] = useState(false);

  const summary = useQuery(passesForListing, {
    variables: passesForListingVariables(id ?? 0),
    fetchPolicy: 'network-only',
    skip: skip || !id,
    context: ownErrors.context,
  });
  const forParty = useQuery(passesForListingWithV2AvailablePasses, {
    variables: passesForListingVariablesV2(id ?? 0, sumGuests(config)),
    fetchPolicy: 'network-only',
    skip: skip || !id || !isOn,
    context: ownErrors.context,
  });

  function read(all: typeof summary.data, ofParty: typeof forParty.data) {
    const availablePasses = availableListingPassesFromQuery(all);
    // A pass waits for its days and hours, which would read as unlimited without the other answer.
    const rows = all && (ofParty ?? forParty.previousData);
    return {
      availablePasses,
      availablePassesV2: isOn ? availableListingPassesFromQueryV2(rows, availablePasses) : undefined,
      guestPass: guestPassFromListingPassesQuery(ofParty ?? all),
    };
  }

  const loadingPasses = summary.loading || (isOn && forParty.loading);
  const last = read(summary.data, forParty.data);
  // An earlier "none" may be that of a visitor, who has signed in since.
  const isSure = !loadingPasses && !isAskingAnew && !summary.error && !forParty.error;
  return {
    ...last,
    guestPass: last.guestPass ?? (isSure ? last.guestPass : undefined),
    loadingPasses,
    async reloadPasses() {
      setAskingAnew(true);
      try {
        const [all, ofParty] = await Promise.all([summary.refetch(), isOn ? forParty.refetch() : undefined]);
        return read(all.data, ofParty?.data);
      } finally {
        setAskingAnew(false);
      }
    },
  };
}
