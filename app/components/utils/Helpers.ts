import { toClockText } from './time/clockTimes';
import { getGhostUserStatus, setGhostUserStatus } from '@/core/credentials/ghostUser';
import { getStoredRegion } from '@/core/localization/getStoredRegion';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { clearWithoutRegion } from '@/core/session/clearWithoutRegion';
import { getCheckoutId, getRole, setAddress, setCheckoutId, setRole } from '@/core/session/storedValues';
import { searchStore } from '@/core/stores/searchStore';
import { device } from '@/platform/device';
import { getCardImage } from './getCardImage';
import { formGuestText } from './text/getGuestsText';
import { getAvatar } from './user/getAvatar';

/** Loose functions under one name. It loads them all, so the first screen imports the one it needs by path. */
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
