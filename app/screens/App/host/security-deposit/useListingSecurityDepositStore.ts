import { isDeepEqual } from '@/core/isDeepEqual';
import { createUserStore } from '@/core/stores/createUserStore';
import type { DepositListing } from './getMyListingSecurityDeposit';

type DepositChoice = {
  minimumGuests?: number;
  /** In cents. */
  securityDepositAmount?: number;
  setMinimumGuests(minimumGuests: number): void;
  setSecurityDepositAmount(securityDepositAmount?: number): void;
};

const USUAL_GUESTS = 30;

/** What a host has chosen and not saved yet. */
export const useListingSecurityDepositStore = createUserStore<DepositChoice>((set) => ({
  setMinimumGuests: (minimumGuests) => set({ minimumGuests }),
  setSecurityDepositAmount: (securityDepositAmount) => set({ securityDepositAmount }),
}));

/**
 * Fills the choice with what the listing has. Once the host has chosen something else than what the `former` answer
 * had, that stays.
 */
export function chooseAsSaved(listing: DepositListing, former?: DepositListing) {
  const { minimumGuests, securityDepositAmount } = useListingSecurityDepositStore.getState();
  const isUntouched = !former || isDeepEqual({ minimumGuests, securityDepositAmount }, toChoice(former));
  if (isUntouched) useListingSecurityDepositStore.setState(toChoice(listing));
}

/** A listing without a deposit may report 0 guests, which would save none. */
const toChoice = (listing: DepositListing) => ({
  minimumGuests: listing.security_deposit_min_guests || USUAL_GUESTS,
  securityDepositAmount: listing.security_deposit_minor ?? undefined,
});

/** The chosen number of guests as it is shown and saved, within the listing's limit. */
export const useGuestThreshold = (min: number, max: number) =>
  useListingSecurityDepositStore(({ minimumGuests }) => Math.min(minimumGuests ?? min, Math.max(min, max)));
