/*
 * Lets a collaborator leave a list in two steps, a menu and a confirmation, within one sheet. The
 * step is local state that returns to the menu on each dismissal. Confirming sends the request,
 * and only its success leads to the tracking event, the toast, the closing of the sheet and the
 * way back.
 */
import { type Ref, useState } from 'react';
import { Button, CustomSheet, DoubleTapGuard, type SheetHandle, useSubmit } from '@/components';
import { IconRow } from '@/components/list/IconRow';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import { userStore } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { getCollectionTrackAttributes } from '@/domain/favorites/favoriteTracking';
import { leaveList } from '@/domain/favorites/listChanges';
import { SheetStep } from '@/domain/favorites/sheets/SheetStep';
import { StepStart } from '@/domain/favorites/sheets/StepStart';
import { useToastOffset } from '@/domain/favorites/useToastOffset';
import type { SharedList } from '@/screens/App/favorites/sharing/SharedList';

enum Steps {
  SELECT_ACTION,
  LEAVE,
}

/**
 * afterRemoval is not called when the request was not done, nor when the guest is no longer on the
 * screen.
 */
type Props = { sheetRef: Ref<SheetHandle>; favoriteList: SharedList; afterRemoval(): void };

/** The sheet in which a friend leaves a list that is shared with them. */
export function FavoriteRemoveMe({ sheetRef, favoriteList, afterRemoval }: Props) {
  // The screen opens the sheet through the ref it passed in; this handle closes it from within.
  const sheet = useSheetHandle(sheetRef);
  const bottomOffset = useToastOffset();
  const [step, setStep] = useState(Steps.SELECT_ACTION);
  const showActions = () => setStep(Steps.SELECT_ACTION);

  // Tracks the wish to leave. Leaving itself has its own event, sent after the request.
  function askToLeave() {
    SegmentService.client?.userPressedLeaveFavoriteList(getCollectionTrackAttributes(favoriteList));
    setStep(Steps.LEAVE);
  }

  const [leave, isLeaving] = useSubmit(async (isInFront) => {
    // The user's id is read at the moment of the request, so the component need not subscribe to
    // the store.
    const { done } = await leaveList(favoriteList.id, Number(userStore.getState().user?.id));
    // Without success the sheet stays on the confirmation, where the button can be pressed again.
    if (!done) return;
    SegmentService.client?.userRemovedThemselfFromFL(getCollectionTrackAttributes(favoriteList));
    showToast({
      type: ToastTypes.FAVORITES_SUCCESS,
      position: 'bottom',
      bottomOffset,
      text1: `You've left "${favoriteList.name}"`,
    });
    sheet.current?.dismiss();
    // Asked after the wait, because the guest may have moved on meanwhile. The list's screen
    // passes goBack here, which would then close some other screen.
    if (isInFront()) afterRemoval();
  });

  // Only an idle confirmation has a step to go back to. During the request the handler is absent,
  // so the step cannot change under it.
  return (
    <CustomSheet
      isModal
      wavySheet
      canClose
      addHorizontalSpacing
      sheetRef={sheet}
      accessibilityLabel="More actions"
      onRequestClose={step === Steps.LEAVE && !isLeaving ? showActions : undefined}
      onDismiss={showActions}
    >
      <StepStart step={step} />
      {step === Steps.SELECT_ACTION ? (
        <SheetStep title="More actions" loading={false}>
          <IconRow icon="Door" title="Leave favorites list" onPress={askToLeave} />
        </SheetStep>
      ) : (
        <SheetStep
          title="Leave favorites list"
          message="You will no longer have access to this list. To rejoin the list owner must send a new invite."
          loading={isLeaving}
        >
          <DoubleTapGuard>
            <Button preset="fullWidthSummerSun" text="Remove me from list" onPress={leave} />
          </DoubleTapGuard>
        </SheetStep>
      )}
    </CustomSheet>
  );
}
