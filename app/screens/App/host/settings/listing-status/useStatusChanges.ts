/*
 * Bundles the host's actions on a listing's status and keeps them from overlapping. Each action
 * runs through `once`, which drops a press while another change is under way and reports the wait
 * as `isChanging`. Status and off-season changes tell the host their result inside `save`, whereas
 * leaving stealth mode does so here. Changes that are sent settle through the same `page`, which
 * reloads the listing.
 */
import { useRef, useState } from 'react';
import { toDayText } from '@/components/utils/time/serverTimes';
import { ListingStatusInput } from '@/core/enums/listing';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellUndone } from '@/core/toast/tellRefusal';
import {
  type OwnListingSettings,
  useOwnListingSettings,
} from '@/domain/listing-availability/listingSettingsStore';
import type { useListingStatus } from './useListingStatus';
import { useSaveStatus } from './useSaveStatus';
import { useSetStealthMode } from './useSetStealthMode';

const NO_PAUSE = { pauseStart: null, pauseEnd: null, cancelPause: true };

/** The changes that a host can make to a listing's status, one at a time. */
export function useStatusChanges(listingId: string, page: ReturnType<typeof useListingStatus>) {
  const settings = useOwnListingSettings();
  const save = useSaveStatus(listingId, page.settle);
  const setStealthMode = useSetStealthMode(listingId, page.settle);
  // A ref changes at once, while `isChanging` shows up only with the next render, so a second tap
  // in between would get through with the state alone.
  const isLocked = useRef(false);
  const [isChanging, setIsChanging] = useState(false);

  function once(change: () => Promise<unknown>) {
    if (isLocked.current) return;
    isLocked.current = true;
    setIsChanging(true);
    // `finally` unlocks after a failure too; otherwise one rejected change would block every later
    // one.
    void change().finally(() => {
      isLocked.current = false;
      setIsChanging(false);
    });
  }

  /** Also ends an off season, or cancels a planned one. */
  const handleListOrUnlist = (status: ListingStatusInput, statusReason?: string) =>
    save({ ...NO_PAUSE, status, statusReason });

  return {
    isChanging,
    // `isAsShown` tells the host itself if the listing has changed, and then nothing is sent.
    activate: () =>
      once(async () => (await page.isAsShown()) && handleListOrUnlist(ListingStatusInput.ACTIVE)),
    unlist: () => once(() => handleListOrUnlist(ListingStatusInput.UNLISTED, readUnlistReason(settings))),
    moveOffSeason: (start: Date, end: Date) =>
      once(() =>
        save({
          status: ListingStatusInput.ACTIVE,
          pauseStart: toDayText(start),
          pauseEnd: toDayText(end),
          cancelPause: false,
        }),
      ),
    exitStealth: () =>
      once(async () => {
        const hasSignedOut = watchSession();
        const outcome = await setStealthMode(false);
        if (hasSignedOut()) return;
        if (!tellUndone(outcome, 'Error setting stealth mode'))
          showToast({ type: ToastTypes.API_SUCCESS, text1: 'Stealth mode successfully saved' });
      }),
  };
}

/** The reason that the host has chosen in the sheet. */
function readUnlistReason(settings: OwnListingSettings) {
  const { statusReason, statusOtherReason } = settings.getState().customSettings;
  // Without a required message the bare label is sent, or undefined if nothing is chosen. With
  // one, the label "Other" and the text "Moving" give "Other: Moving".
  if (!statusReason?.requiresMessage) return statusReason?.label;
  return `${statusReason.label}: ${statusOtherReason}`;
}
