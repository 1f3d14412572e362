/*
 * Gives the change flow's components one shared React context, with a default value that stands in
 * wherever no provider is mounted above them.
 */
import { createContext } from 'react';
import type { EditBookingContextValue } from './EditBookingValue';

/**
 * Takes no arguments, which TypeScript accepts even for the setters that are passed one.
 */
const nothing = () => {};

/** What `useEditBookingContext` reads. Where no booking is being changed, its actions do nothing. */
export const EditBookingState = createContext<EditBookingContextValue>({
  loading: false,
  refetch: nothing,
  setPendingGuestEdits: nothing,
  setPendingTimeEdits: nothing,
  setPendingAmenityEdits: nothing,
  originalPricingLoading: false,
  setSelectedPaymentMethod: nothing,
  setStatusSheet: nothing,
  setCourtesyNote: nothing,
  submitChangeRequest: async () => {},
  currentUserIsHost: false,
  hasEdits: false,
  setHostDiscount: nothing,
  exitWithoutSaving: nothing,
  guestIsUsingAppleGooglePay: false,
  // Resolves to undefined, which a caller has to read as no answer.
  submitChangeRequestWithApplePay: async () => undefined,
  handleBackAction: nothing,
  editInProgress: false,
  setSpecialOfferPrice: nothing,
  availableAmenities: [],
});
