import { createContext, type ReactNode, useContext } from 'react';
import type { EditBookingContextValue } from './EditBookingValue';

type Props = {
  /** Without it nothing is loaded. */
  bookingId?: string | number | null;
  /** Leaves the flow; told whether the booking was changed in it. */
  backAction?(hasChanged: boolean): void;
  /** The requested values are those from before the latest change. */
  isLastEdit?: boolean;
  /** The host changes the booking to refund a part of it. */
  isFromRefund?: boolean;
  children?: ReactNode;
};

const nothing = () => {};

const Context = createContext<EditBookingContextValue>({
  loading: false,
  refetch: nothing,
  setPendingGuestEdits: nothing,
  setPendingTimeEdits: nothing,
  setPendingAmenityEdits: nothing,
  originalPricingLoading: false,
  setSelectedPaymentMethod: nothing,
  setStatusSheet: nothing,
  submitChangeRequest: async () => {},
  currentUserIsHost: false,
  hasEdits: false,
  setHostDiscount: nothing,
  exitWithoutSaving: nothing,
  guestIsUsingAppleGooglePay: false,
  submitChangeRequestWithApplePay: async () => undefined,
  handleBackAction: nothing,
  editInProgress: false,
  setSpecialOfferPrice: nothing,
  availableAmenities: [],
});

/** Holds the change of one booking while its guest or host puts it together. */
export function EditBookingContext({ children }: Props) {
  const value = useContext(Context);
  return <Context value={value}>{children}</Context>;
}

/** Outside a change its actions do nothing. */
export const useEditBookingContext = () => useContext(Context);
