import { useCallback, useEffect, useRef, useState } from 'react';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useUserStore } from '@/core/stores/userStore';
import { openTypingLine } from './openTypingLine';

/** Who types in a conversation. Both functions stay the same, and may be called as often as one likes. */
export function useTypingIndicator(roomId?: string | number) {
  const isOn = useFeatureFlag(FeatureFlags.CHAT_TYPING_INDICATOR, { onlyProd: true });
  const userId = useUserStore(({ user }) => user?.id);
  const [otherPartyIsTyping, setTyping] = useState(false);
  const line = useRef<ReturnType<typeof openTypingLine>>(undefined);

  useEffect(() => {
    if (!isOn || !userId || !roomId) return;
    const opened = openTypingLine(String(roomId), userId, setTyping);
    line.current = opened;
    return () => {
      line.current = undefined;
      opened.close();
    };
  }, [isOn, userId, roomId]);

  return {
    otherPartyIsTyping,
    sendTyping: useCallback(() => line.current?.sendTyping(), []),
    /** For when a message of the other person arrives: nothing of its typing shows afterwards. */
    clearTypingIndicator: useCallback(() => line.current?.clearTypingIndicator(), []),
  };
}
