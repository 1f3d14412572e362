import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ScreenScrollHandle } from '@/components';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { hasRequests, type VisitRequests } from './VisitRequests';

type Options = {
  visit: VisitRequests;
  /** Takes the requests back, so that nothing is done twice. */
  endRequests(): void;
  scroll: RefObject<ScreenScrollHandle | null>;
  refresh(): void;
  refund(): void;
  tellCheckedIn(): void;
  /** Once the booking has been loaded anew. */
  tellOfCancelledPass(): void;
};

/** What stands above an answer is part of the question. */
const ROOM_ABOVE = 280;

/** Does what the opener asked for, once. The result goes on what holds the answers to the other side. */
export function useVisitRequests({ visit, scroll, ...options }: Options) {
  const isFocused = useIsScreenFocused();
  const isAsked = hasRequests(visit);
  const answersAt = useRef<number>(undefined);
  const mustScroll = useRef(false);

  function scrollToAnswers() {
    mustScroll.current = answersAt.current === undefined;
    if (answersAt.current === undefined) return;
    scroll.current?.scrollToPosition(0, Math.max(0, answersAt.current - ROOM_ABOVE));
  }

  const answer = useEffectEvent(() => {
    if (visit.tellOfCancelledPass) options.tellOfCancelledPass();
    else if (visit.refresh || visit.successfulCheckIn) options.refresh();
    if (visit.scrollToAcceptRequest || visit.goToEditRequest) scrollToAnswers();
    if (visit.openInitiateRefundModal || visit.openRequestRefundModal) options.refund();
    if (visit.successfulCheckIn) options.tellCheckedIn();
    // The review is for the other side's panel, whose effect has run before this one.
    options.endRequests();
  });
  const isDue = isAsked && isFocused;
  useEffect(() => {
    if (isDue) answer();
  }, [isDue]);

  return {
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      answersAt.current = nativeEvent.layout.y;
      if (mustScroll.current) scrollToAnswers();
    },
  };
}
