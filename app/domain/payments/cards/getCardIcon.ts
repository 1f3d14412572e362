import { emblems } from '@/components/icon/tables/emblems';
import type { PaymentSource } from '@/core/stores/userStore';
import { GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { getCardLagunexIcon } from './getCardLagunexIcon';

/** The picture of a card, or of Apple Pay. Google Pay has a `GoogleIcon` of its own. */
export const getCardIcon = ({ id, brand }: Pick<PaymentSource, 'id' | 'brand'>) =>
  emblems[getCardLagunexIcon({ id: id === GOOGLE_PAY_ID ? '' : id, brand })];
