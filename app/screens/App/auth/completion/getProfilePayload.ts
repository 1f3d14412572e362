import { useAuthStore } from '@/core/session/authStore';
import { getAuthId } from '@/domain/account/gate/authId';

/** The form as analytics hears of it, whether it was submitted or skipped. */
export function getProfilePayload() {
  const details = useAuthStore.getState().profileDetails;
  return {
    authId: getAuthId(),
    photoFileExtension: details?.photoMeta?.mime,
    photoFileSize: details?.photoMeta?.size,
    userAccountFirstName: details?.firstname,
    userAccountLastName: details?.lastname,
    userBirthdayDate: details?.date_birthday,
    userBlurb: details?.description,
  };
}
