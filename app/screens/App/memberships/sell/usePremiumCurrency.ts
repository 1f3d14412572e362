import { Localization } from '@/core/localization/Localization';
import { useUserStore } from '@/core/stores/userStore';

/** The code of the currency that a membership is charged in: the guest's own, wherever the phone is. */
export function usePremiumCurrency() {
  const country = useUserStore((state) => state.user?.country_code_swimmer);
  // `getCurrency` says US dollars for New Zealand.
  return Localization(country).getValuesFromRegion().currency;
}
