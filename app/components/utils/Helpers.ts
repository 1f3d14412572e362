import { getStoredRegion } from '@/core/localization/getStoredRegion';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { clearWithoutRegion } from '@/core/session/clearWithoutRegion';
import { getGhostUserStatus, setGhostUserStatus } from '@/core/session/ghostUser';
import { getCheckoutId, getRole, setAddress, setCheckoutId, setRole } from '@/core/session/storedValues';
import { searchStore } from '@/core/stores/searchStore';
import { device } from '@/platform/device';
import { filterBookings } from './booking/filterBookings';
import { getBookingsTimes } from './booking/getBookingsTimes';
import { getCompletelyBlockedDays } from './booking/getCompletelyBlockedDays';
import { handlePoolUnAvailabilities } from './booking/handlePoolUnAvailabilities';
import { getCardImage } from './getCardImage';
import { formGuestText } from './text/getGuestsText';
import { convertDecimalToTime } from './time/clockTimes';
import { getAvatar } from './user/getAvatar';

/** Loose functions under one name. It loads them all, so the first screen imports the one it needs by path. */
export const Helpers = {
  getErrorMessage,
  generateUUID: () => device.randomUuid(),
  filterBookings,
  getBookingsTimes,
  handlePoolUnAvailabilities,
  formGuestText,
  getCardImage,
  getCompletelyBlockedDays,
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
  getTime: (hours: number) => convertDecimalToTime(hours, 'HH:mm'),
};
