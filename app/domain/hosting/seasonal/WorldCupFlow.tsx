/*
 * Chains the invitation and the questions into one flow that a parent starts through
 * `presentIntro`. Accepting the invitation leads to the questions, and the other ways out of
 * either screen end in `complete`, with a toast first if the host has joined. A shared flag lets
 * `onFlowComplete` fire at most once for each start.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import SoccerBall from '@/assets/soccer-ball.svg';
import { moderateScale, showIconSuccessToast } from '@/components';
import type { ListingTypeName } from '@/core/enums/listing';
import type { SeasonalModalHandle } from './SeasonalModalHandle';
import { WorldCupConfirmModal } from './WorldCupConfirmModal';
import { WorldCupIntroModal } from './WorldCupIntroModal';

const BALL = moderateScale(40);

export type WorldCupFlowHandle = { presentIntro(): void };

type Props = {
  ref: Ref<WorldCupFlowHandle>;
  listingId?: string | number;
  listingType?: ListingTypeName;
  /** Once for each `presentIntro`, whichever way the host has gone. */
  onFlowComplete?(): void;
};

/** Invites a host to the collection for watching the World Cup, and then asks what their place has. */
export function WorldCupFlow({ ref, listingId, listingType, onFlowComplete }: Props) {
  const intro = useRef<SeasonalModalHandle>(null);
  const confirm = useRef<SeasonalModalHandle>(null);
  // A ref, because nothing on screen depends on it and `complete` must read its current value.
  const isUnderWay = useRef(false);

  useImperativeHandle(ref, () => ({
    presentIntro() {
      isUnderWay.current = true;
      intro.current?.present();
    },
  }));

  function complete() {
    if (!isUnderWay.current) return;
    // Lowered before the callback runs, so a callback that calls `presentIntro` again does not
    // have its new run cancelled.
    isUnderWay.current = false;
    onFlowComplete?.();
  }

  function cheer() {
    showIconSuccessToast({
      boldPrefix: 'Goal! ',
      message: "You've been added to the World Cup collection.",
      icon: <SoccerBall width={BALL} height={BALL} />,
    });
    complete();
  }

  // An absent id stays undefined, since `Number(undefined)` would give NaN.
  return (
    <>
      <WorldCupIntroModal
        ref={intro}
        listingType={listingType}
        onAddMyPool={() => requestAnimationFrame(() => confirm.current?.present())}
        onClose={complete}
      />
      <WorldCupConfirmModal
        ref={confirm}
        listingId={listingId === undefined ? undefined : Number(listingId)}
        onConfirm={cheer}
        onCantAccommodate={complete}
        onClose={complete}
      />
    </>
  );
}
