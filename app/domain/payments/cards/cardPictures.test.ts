/*
 * Checks the icon name and the picture for the same source. They part for Google Pay, whose
 * picture goes by the brand: the Visa emblem with "Visa", "UnknownCard" without one.
 */
import { emblems } from '@/components/icon/tables/emblems';
import { GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { getCardIcon } from './getCardIcon';
import { getCardLagunexIcon } from './getCardLagunexIcon';

test.each([
  [{ id: GOOGLE_PAY_ID, brand: 'Visa' }, 'GooglePay', 'Visa'],
  [{ id: GOOGLE_PAY_ID }, 'GooglePay', 'UnknownCard'],
  [{ id: '4', brand: 'JCB' }, 'Jcb', 'Jcb'],
  [{ id: '4', brand: 'Diners Club' }, 'UnknownCard', 'UnknownCard'],
] as const)('%j has the icon %s and the picture %s', (source, icon, picture) => {
  expect(getCardLagunexIcon(source)).toBe(icon);
  expect(getCardIcon(source)).toBe(emblems[picture]);
});
