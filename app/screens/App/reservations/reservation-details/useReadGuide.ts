import { useEffect, useState } from 'react';
import { RoleEnum } from '@/core/enums/account';
import { ReadGuide, Storage } from '@/domain/bookings/reservationGuide';
import { storage } from '@/platform/storage';

const isReadGuide = (text: string | null): text is ReadGuide => !!text && text in ReadGuide;

/** Whether the guide of this booking was read, which the device keeps for its guest and its host apart. */
export function useReadGuide(bookingId: string | number, isHost: boolean) {
  const key = `${Storage.ReadGuide}${bookingId}${isHost ? RoleEnum.Host : RoleEnum.Swimmer}`;
  const [known, setKnown] = useState<{ key: string; status: ReadGuide }>();

  useEffect(() => {
    const getGuideStatus = async () => {
      const stored = await storage.getItem(key);
      const status = isReadGuide(stored) ? stored : ReadGuide.ReadGuide;
      // What was set while this was read is newer.
      setKnown((current) => (current?.key === key ? current : { key, status }));
    };
    getGuideStatus().catch(() => {});
  }, [key]);

  return {
    readGuideStatus: known?.key === key ? known.status : ReadGuide.Hidden,
    updateReadGuide(status: ReadGuide) {
      setKnown({ key, status });
      storage.setItem(key, status).catch(() => {});
    },
  };
}
