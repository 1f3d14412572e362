import {
  american,
  dinnerclub,
  discover,
  jcb,
  mastercard,
  union,
  visaCard,
} from '@/components/image/cardImages';

/** By the payment processor's display names. */
const PICTURES: Readonly<Record<string, number>> = {
  MasterCard: mastercard,
  'Mastercard (2-series)': mastercard,
  'Mastercard (debit)': mastercard,
  'Mastercard (prepaid)': mastercard,
  Visa: visaCard,
  'Visa (debit)': visaCard,
  'American Express': american,
  Discover: discover,
  'Diners Club': dinnerclub,
  JCB: jcb,
  UnionPay: union,
};

/** An image's `source`, or '' for a brand without a picture. */
export const getCardImage = (brand?: string | null): number | '' =>
  brand && Object.hasOwn(PICTURES, brand) ? (PICTURES[brand] ?? '') : '';
