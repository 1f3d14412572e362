/*
 * Holds the two sheets around a shared list and the step the invite sheet is at. Choosing a mode
 * stores it and moves on to the sending methods; either method asks the parent for the message,
 * sends it and closes the sheet on success. The friends sheet only reports removals upwards, and
 * can hand over to the invite sheet. Both handles come from the parent, which presents the sheets.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { CustomSheet, type SheetHandle, useSubmit } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import { doShareLink } from '@/core/share/doShareLink';
import { sendTextMessage } from '@/core/share/sendTextMessage';
import { getCollectionTrackAttributes, type TrackedList } from '@/domain/favorites/favoriteTracking';
import { StepStart } from '@/domain/favorites/sheets/StepStart';
import { systemAlert } from '@/platform/systemAlert';
import { ChooseHow } from './ChooseHow';
import { InviteBand } from './InviteBand';
import type { Friend } from './Invitee';
import { ShareMode, Steps } from './inviteSteps';
import { SeeList } from './SeeList';
import { SelectMethod } from './SelectMethod';

type Props = {
  /** The card in the band. */
  children?: ReactNode;
  generateMessageCallback: GenerateMessage;
  /**
   * The default replaces undefined only, so ChooseHow is kept although its value is 0.
   */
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
  // State set during render, so React renders again before showing the old step. It matters when
  // the list arrives late: the first step may turn from SelectMethod to ChooseHow once an invite
  // link is known. startsAt remembers the last value seen, which keeps this from looping.
  if (startsAt !== initialStep) {
    setStartsAt(initialStep);
    setStep(initialStep);
  }

  const close = () => inviteSheet.current?.dismiss();
  const { sendText, handleLinkShare } = useSendList({
    shareMode,
    generateMessage: generateMessageCallback,
    collection,
    close,
  });

  // Only the tracking depends on the collection; without one the sheet still moves on.
  function chooseHow(mode: ShareMode) {
    if (collection) {
      const attributes = getCollectionTrackAttributes(collection);
      if (mode === ShareMode.View) SegmentService.client?.userPressedInviteFriendsToViewFL(attributes);
      else SegmentService.client?.userPressedInviteFriendsToCollaborateFL(attributes);
    }
    setShareMode(mode);
    setStep(Steps.SelectMethod);
  }

  // Runs after any dismissal, whether by the guest or after sending, so the next opening starts at
  // the first step.
  function handleDismiss() {
    setStep(initialStep);
    onDismiss?.();
  }

  // The friends sheet is told to go before the invite sheet is presented, so the two are not left
  // open together.
  function inviteMore() {
    friendsSheet.current?.dismiss();
    inviteSheet.current?.present();
  }

  // A close request on a later step leads back to the first one. When the sheet starts at
  // SelectMethod there is nothing to go back to, so it closes at once.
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

type SendingMethod = 'sms' | 'link';

/**
 * A null, absent or empty shareURL means there is nothing to share, and the sending stops with an
 * alert.
 */
type GenerateMessage = (
  shareMode: ShareMode | undefined,
  method: SendingMethod,
) => { messageText: string; shareURL?: string | null };

type Options = {
  shareMode?: ShareMode;
  generateMessage: GenerateMessage;
  /** For the analytics. */
  collection?: TrackedList;
  close(): void;
};

/** The two ways in which a list's link leaves the phone. */
function useSendList({ shareMode, generateMessage, collection, close }: Options) {
  /** A text without the link would invite friends to nothing. */
  function write(method: SendingMethod) {
    const { messageText, shareURL } = generateMessage(shareMode, method);
    // With the link method, "Help!" and a link become "Help! " followed by the link; with sms the
    // two are joined directly.
    if (shareURL) return messageText + (method === 'sms' ? '' : ' ') + shareURL;
    // Falls through to undefined, which both callers take as the sign to stop with the sheet still
    // open.
    systemAlert.show('', "This list can't be shared right now. Please try again later.");
  }

  // The press is tracked before the message is written, so it counts even when there is no link or
  // the text is not sent.
  const [sendText] = useSubmit(async () => {
    if (collection) {
      SegmentService.client?.userPressedFLInviteFriendsViaText(getCollectionTrackAttributes(collection));
    }
    const message = write('sms');
    // Closes only when sendTextMessage answers with something truthy; otherwise the sheet stays
    // for another try.
    if (message && (await sendTextMessage({ recipient: '', message }))) close();
  });

  const [handleLinkShare] = useSubmit(async () => {
    if (collection) {
      SegmentService.client?.userPressedCopyFLInviteLink(getCollectionTrackAttributes(collection));
    }
    const message = write('link');
    if (!message) return;
    await doShareLink({
      message,
      onSuccess: close,
      // Whoever just closes the phone's sheet needs no alert that says so.
      onError: (result) => result.message && systemAlert.show('', result.message),
    });
  });

  return { sendText, handleLinkShare };
}

/**
 * Kept outside the component, so every render passes the same array.
 */
const SNAP_POINTS = ['90%'];

/**
 * Everything but sheetRef is passed straight on to SeeList, so these names must match its props.
 */
type InviteListProps = {
  sheetRef: Ref<SheetHandle>;
  friends: readonly Friend[];
  isRemoving: boolean;
  onRemove(ids: number[]): void;
  onInvite(): void;
};

/** The sheet with the friends who may add to the list. */
const InviteList = ({ sheetRef, ...list }: InviteListProps) => (
  <CustomSheet
    isModal
    wavySheet
    canClose
    sheetRef={sheetRef}
    snapPoints={SNAP_POINTS}
    accessibilityLabel="Friends"
  >
    <SeeList {...list} />
  </CustomSheet>
);
