import { type ReactNode, type Ref, useState } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getCollectionTrackAttributes, type TrackedList } from '@/domain/favorites/favoriteTracking';
import { StepStart } from '@/domain/favorites/sheets/StepStart';
import { ChooseHow } from './ChooseHow';
import { InviteBand } from './InviteBand';
import type { Friend } from './Invitee';
import { InviteList } from './InviteList';
import { ShareMode, Steps } from './inviteSteps';
import { SelectMethod } from './SelectMethod';
import { type GenerateMessage, useSendList } from './useSendList';

type Props = {
  /** The card in the band. */
  children?: ReactNode;
  generateMessageCallback: GenerateMessage;
  initialStep?: Steps;
  invitees: readonly Friend[];
  /** Opens the friends sheet. */
  inviteesSheetRef: Ref<SheetHandle>;
  /** Opens the invite sheet. */
  sheetRef: Ref<SheetHandle>;
  /** Leaves out the band, and keeps the sheets. */
  hideContent?: boolean;
  removingInvitees: boolean;
  onRemoveInvitees(ids: number[]): void;
  onDismiss?(): void;
  /** For the analytics. */
  collection?: TrackedList;
};

/** Brings friends to a list, and shows those who came. */
export function InviteFriends({
  children,
  generateMessageCallback,
  initialStep = Steps.SelectMethod,
  invitees,
  inviteesSheetRef,
  sheetRef,
  hideContent,
  removingInvitees,
  onRemoveInvitees,
  onDismiss,
  collection,
}: Props) {
  const inviteSheet = useSheetHandle(sheetRef);
  const friendsSheet = useSheetHandle(inviteesSheetRef);
  const [shareMode, setShareMode] = useState<ShareMode>();
  const [step, setStep] = useState(initialStep);
  const [startsAt, setStartsAt] = useState(initialStep);
  if (startsAt !== initialStep) {
    setStartsAt(initialStep);
    setStep(initialStep);
  }

  const close = () => inviteSheet.current?.dismiss();
  const { sendText, handleLinkShare, stop } = useSendList({
    shareMode,
    generateMessage: generateMessageCallback,
    collection,
    close,
  });

  function chooseHow(mode: ShareMode) {
    if (collection) {
      const attributes = getCollectionTrackAttributes(collection);
      if (mode === ShareMode.View) SegmentService.client?.userPressedInviteFriendsToViewFL(attributes);
      else SegmentService.client?.userPressedInviteFriendsToCollaborateFL(attributes);
    }
    setShareMode(mode);
    setStep(Steps.SelectMethod);
  }

  function handleDismiss() {
    stop();
    setStep(initialStep);
    onDismiss?.();
  }

  function inviteMore() {
    friendsSheet.current?.dismiss();
    inviteSheet.current?.present();
  }

  return (
    <>
      {!hideContent && <InviteBand>{children}</InviteBand>}
      <CustomSheet
        isModal
        wavySheet
        canClose
        addHorizontalSpacing
        sheetRef={inviteSheet}
        accessibilityLabel="Invite friends"
        onRequestClose={step === initialStep ? close : () => setStep(initialStep)}
        onDismiss={handleDismiss}
      >
        <StepStart step={step} />
        {step === Steps.ChooseHow ? (
          <ChooseHow onChoose={chooseHow} />
        ) : (
          <SelectMethod shareMode={shareMode} onText={sendText} onLink={handleLinkShare} />
        )}
      </CustomSheet>
      <InviteList
        sheetRef={friendsSheet}
        friends={invitees}
        isRemoving={removingInvitees}
        onRemove={onRemoveInvitees}
        onInvite={inviteMore}
      />
    </>
  );
}
