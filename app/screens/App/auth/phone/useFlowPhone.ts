import { useAuthStore } from '@/core/session/authStore';
import { formatPhone } from '@/domain/account/formatPhone';

/** The number that the phone field last wrote: as the server takes it, and as a person reads it. */
export function useFlowPhone() {
  const countryCode = useAuthStore((state) => state.countryCode);
  const phoneNumber = useAuthStore((state) => state.phoneNumber) ?? '';

  return {
    countryCode,
    phoneNumber,
    recipient: { country_phone_code: countryCode, mobile_number: phoneNumber },
    international: formatPhone(phoneNumber, countryCode) || `+${countryCode} ${phoneNumber}`,
    national: formatPhone(phoneNumber, countryCode, true) || phoneNumber,
  };
}
