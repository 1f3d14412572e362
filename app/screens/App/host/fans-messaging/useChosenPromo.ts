import { useFansStore } from '@/domain/hosting/fans/fansStore';
import { useLoadPromoCodes } from '@/domain/hosting/promo-codes/useLoadPromoCodes';

/** The code to send, as long as it is one of the listing's and can be used. */
export function useChosenPromo(listingId: string) {
  const chosen = useFansStore((state) => state.promoCode);
  const { codes } = useLoadPromoCodes(listingId);
  // What can't be looked up is the server's to judge.
  if (!codes) return chosen;
  return codes.find(({ id, isValid }) => id === chosen?.id && isValid);
}
