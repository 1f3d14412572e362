import { sumGuests } from '@/components/utils/sumGuests';
import { BOOKING_STEPS } from '@/core/navigation/bookingSteps';
import type { Place } from '@/core/navigation/places';
import { createFlowStore, useFlowStore, useOwnStore } from '@/core/stores/createFlowStore';
import type {
  BookingConfig,
  BookingReason,
  CheckoutAmenity,
  CheckoutPass,
  CheckoutPaymentMethod,
  CheckoutPricing,
  CheckoutPromoCode,
} from './checkoutRecords';

type Checkout = {
  /** Set by the checkout: the choices below are that booking's. */
  listingId?: string;
  /** The inquiry that the booking completes. */
  bookingId?: number;
  bookingConfig: BookingConfig;
  /** Counted by `updateBookingConfig` alone, and 0 until then. */
  totalGuests: number;
  amenities: CheckoutAmenity[];
  /** The ids chosen in the amenities step. */
  activeAmenities: string[];
  pricing?: CheckoutPricing;
  promoCode?: CheckoutPromoCode;
  applyCredits: boolean;
  /** The host's price for a special offer or a change. It outlives `resetStore`. */
  customPrice?: number;
  selectedPass?: CheckoutPass;
  /** The guest has taken the pass off themselves, to save its hours. */
  withoutPass?: boolean;
  isUsingKlarna?: boolean;
  paymentMethod?: CheckoutPaymentMethod;
  reasonForBooking?: BookingReason;
  messageForHost?: string;
  /** A pass is on offer with this booking. */
  hasPassUpsell?: boolean;
};

type CheckoutStart = Pick<Checkout, 'bookingConfig'> &
  Partial<
    Pick<
      Checkout,
      'amenities' | 'listingId' | 'bookingId' | 'customPrice' | 'promoCode' | 'selectedPass' | 'withoutPass'
    >
  >;

type CheckoutState = Checkout & {
  /** Empties those of its eight fields that are not given. Follow it with `updateBookingConfig`. */
  initializeStore(values: CheckoutStart): void;
  updateBookingConfig(config: BookingConfig): void;
  /** Changes `active` on the records themselves: only the list is new. */
  updateAmenities(ids: readonly string[]): void;
  updateAmenitiesActive(ids: string[]): void;
  updatePricing(summary?: CheckoutPricing): void;
  setPromoCode(code?: CheckoutPromoCode): void;
  setApplyCredits(flag: boolean): void;
  setPaymentMethod(method?: CheckoutPaymentMethod): void;
  setSelectedPass(pass?: CheckoutPass): void;
  setWithoutPass(flag: boolean): void;
  setReasonForBooking(reason?: BookingReason): void;
  setMessageForHost(message?: string): void;
  setCustomPrice(price?: number): void;
  setIsUsingKlarna(flag: boolean): void;
  setHasPassUpsell(flag?: boolean): void;
  resetReason(): void;
  /** What every way into a booking calls first: nothing said or chosen for an earlier one may go out with it. */
  beginBooking(): void;
  resetStore(): void;
};

const noReason = { reasonForBooking: undefined, messageForHost: undefined, hasPassUpsell: undefined };

const defaults: Omit<Checkout, 'customPrice'> = {
  ...noReason,
  listingId: undefined,
  bookingId: undefined,
  bookingConfig: { selectedDate: '', startTime: 0, endTime: 0, adults: 1, children: 0, infants: 0, pets: 0 },
  totalGuests: 0,
  amenities: [],
  activeAmenities: [],
  pricing: undefined,
  promoCode: undefined,
  applyCredits: false,
  selectedPass: undefined,
  withoutPass: undefined,
  isUsingKlarna: undefined,
  paymentMethod: undefined,
};

// The GraphQL cache may hand out frozen records.
const writable = (amenity: CheckoutAmenity) => (Object.isFrozen(amenity) ? { ...amenity } : amenity);

/** A listing's page begins a booking, and so does a step that lies right on the tabs. */
const goesOnWithBooking = ({ route }: Place, { route: beneath }: Place) =>
  BOOKING_STEPS.includes(route?.name ?? '') && beneath?.name !== 'GuestView' && beneath?.name !== 'HostView';

/** The booking that a guest is putting together, from the listing page to the payment. */
export const checkoutStore = createFlowStore<CheckoutState>(
  (set, get) => ({
    ...defaults,
    initializeStore: ({
      bookingConfig,
      amenities = [],
      listingId,
      bookingId,
      customPrice,
      promoCode,
      selectedPass,
      withoutPass,
    }) =>
      set({
        bookingConfig,
        amenities: amenities.map(writable),
        listingId,
        bookingId,
        customPrice,
        promoCode,
        selectedPass,
        withoutPass,
      }),
    updateBookingConfig: (bookingConfig) => set({ bookingConfig, totalGuests: sumGuests(bookingConfig) }),
    updateAmenities(ids) {
      const amenities = get().amenities.map(writable);
      for (const amenity of amenities) amenity.active = ids.includes(amenity.id);
      set({ amenities });
    },
    updateAmenitiesActive: (activeAmenities) => set({ activeAmenities }),
    updatePricing: (pricing) => set({ pricing }),
    setPromoCode: (promoCode) => set({ promoCode }),
    setApplyCredits: (applyCredits) => set({ applyCredits }),
    setPaymentMethod: (paymentMethod) => set({ paymentMethod }),
    setSelectedPass: (selectedPass) => set({ selectedPass }),
    setWithoutPass: (withoutPass) => set({ withoutPass }),
    setReasonForBooking: (reasonForBooking) => set({ reasonForBooking }),
    setMessageForHost: (messageForHost) => set({ messageForHost }),
    setCustomPrice: (customPrice) => set({ customPrice }),
    setIsUsingKlarna: (isUsingKlarna) => set({ isUsingKlarna }),
    setHasPassUpsell: (hasPassUpsell) => set({ hasPassUpsell }),
    resetReason: () => set(noReason),
    beginBooking: () =>
      set({
        ...noReason,
        applyCredits: false,
        isUsingKlarna: false,
        paymentMethod: undefined,
        customPrice: undefined,
      }),
    resetStore: () => set(defaults),
  }),
  goesOnWithBooking,
);

export type OwnCheckout = ReturnType<typeof useOwnCheckout>;

export const useOwnCheckout = () => useOwnStore(checkoutStore);

export const useCheckoutStore = <Selected>(select: (state: CheckoutState) => Selected) =>
  useFlowStore(checkoutStore, select);
