import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import { useUserStore } from '@/core/stores/userStore';

/** The code of the currency that a membership is charged in: the guest's own, wherever the phone is. */
export function usePremiumCurrency() {
  const country = useUserStore((state) => state.user?.country_code_swimmer);
  if (country === Region.AU) return 'AUD';
  if (country === Region.CA) return 'CAD';
  return Localization().getCurrency();
}
