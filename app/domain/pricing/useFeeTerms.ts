import { ListingType } from '@/core/enums/listing';
import { useUserStore } from '@/core/stores/userStore';

/** Changes with the fees that a membership spares, and so do all prices that include them. */
export const useFeeTerms = () =>
  useUserStore((state) => `${state.userPaysNoFeeAt()} ${state.userPaysNoFeeAt(ListingType.nivlo)}`);
