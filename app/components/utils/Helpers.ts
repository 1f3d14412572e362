import {
  american,
  dinnerclub,
  discover,
  jcb,
  mastercard,
  union,
  visaCard,
} from '@/components/image/cardImages';
import { getStoredRegion } from '@/core/localization/localeStore';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { clearWithoutRegion } from '@/core/session/clearWithoutRegion';
import { getGhostUserStatus, setGhostUserStatus } from '@/core/session/ghostUser';
import { getCheckoutId, getRole, setAddress, setCheckoutId, setRole } from '@/core/session/storedValues';
import { searchStore } from '@/core/stores/searchStore';
import { device } from '@/platform/device';
import { formGuestText } from './text/getGuestsText';
import { toClockText } from './time/clockTimes';
import { getAvatar } from './user/getAvatar';

/** By the payment processor's names for the brands. */
const CARD_PICTURES: Readonly<Record<string, number>> = {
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
const getCardImage = (brand?: string | null): number | '' =>
  brand && Object.hasOwn(CARD_PICTURES, brand) ? (CARD_PICTURES[brand] ?? '') : '';

/** Loose functions under one name. Importing it loads them all, so a first screen imports a single one by its path. */
export const Helpers = {
  getErrorMessage,
  generateUUID: () => device.randomUuid(),
  formGuestText,
  getCardImage,
  getCheckoutId,
  setCheckoutId,
  getGhostUserStatus,
  setGhostUserStatus,
  clearWithoutRegion,
  getAvatar,
  getRole,
  setRole,
  getRegion: getStoredRegion,
  setAddress,
  /** The place of the guest's last search. */
  getSearchedAddress: async () => searchStore.getState().cachedLocation?.address,
  /** Decimal hours as a booking's `from` and `to` carry them: 9.5 gives "09:30". */
  getTime: toClockText,
};
