import { Localization } from '@/core/localization/Localization';

/** In the listing's currency, which is that of its host's region. */
export const formatPrice = (amount: number) => Localization().formatCurrency(amount);
