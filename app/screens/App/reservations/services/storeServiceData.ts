import type { ServiceAvailability } from '@/domain/reservations/serviceDocuments';
import { storage } from '@/platform/storage';

/** Keeps on the device who was booked. The booking has it too, so a failure costs nothing. */
export function storeServiceData(bookingId: number, data?: ServiceAvailability) {
  storage.setItem(String(bookingId), JSON.stringify(data ?? null)).catch(() => {});
}
