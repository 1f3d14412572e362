import { createUserStore } from '@/core/stores/createUserStore';
import { persistVersioned } from '@/core/stores/persistVersioned';
import { useUserStore } from '@/core/stores/userStore';

type PassesRoom = {
  /** As tall as the passes were when they were last drawn, 0 without any. Absent until that is known. */
  height?: number;
  /** The server has told of the passes, or could not. */
  isSettled: boolean;
};

/** What the passes take of their screen, so that it can be kept for them before they arrive. */
export const usePassesRoom = createUserStore<PassesRoom>(() => ({ height: undefined, isSettled: false }));

void persistVersioned(usePassesRoom, { key: 'passes-room', fields: ['height'] });

/** True while the passes' height is unknown. What stands below them should wait, or it would jump. */
export function useIsPassesRoomUnknown() {
  const isSignedIn = useUserStore(({ user }) => !!user?.id);
  const isUnknown = usePassesRoom(({ height, isSettled }) => height === undefined && !isSettled);
  return isSignedIn && isUnknown;
}

/** To be called after a purchase. Without a pass until now, the room that it will take is unknown again. */
export const expectPasses = () => usePassesRoom.setState(({ height }) => ({ height: height || undefined }));
