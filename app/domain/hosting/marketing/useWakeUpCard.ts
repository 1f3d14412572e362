import { getWakeUpKeys, useSheetsStore } from '@/core/stores/sheetsStore';

/** One of the cards that invite a host to try marketing. It counts as new until this host has pressed it. */
export function useWakeUpCard(card: keyof ReturnType<typeof getWakeUpKeys>) {
  const isNew = useSheetsStore(({ isSheetDismissed }) => !isSheetDismissed(getWakeUpKeys()[card]));

  function dismiss() {
    if (isNew)
      useSheetsStore.getState().pushFirstTimeSheet({ name: getWakeUpKeys()[card], isDismissed: true });
  }

  return { isNew, dismiss };
}
