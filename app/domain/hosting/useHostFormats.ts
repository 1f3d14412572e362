import { Localization } from '@/core/localization/Localization';
import { useUserStore } from '@/core/stores/userStore';

/**
 * Those of the host's own region, for what they earn: no payment names its currency, and the sums of all their listings
 * have to agree.
 */
export const useHostFormats = () => Localization(useUserStore(({ user }) => user?.country_code));
