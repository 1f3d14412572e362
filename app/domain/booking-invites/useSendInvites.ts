import { useRef, useState } from 'react';
import { MethodSelected } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { doShareLink } from '@/core/share/doShareLink';
import { mayTextFriends } from '@/core/share/mayTextFriends';
import { sendTextMessage } from '@/core/share/sendTextMessage';
import { userStore } from '@/core/stores/userStore';
import type { InviteSource } from '@/domain/referrals/generateReferralLink';
import { toDialable } from '@/platform/contacts/toDialable';
import { device } from '@/platform/device';
import { systemAlert } from '@/platform/systemAlert';
import type { ContactRow } from './contacts/contactRows';
import { generatePostBookingInviteLink } from './generatePostBookingInviteLink';
import { tellNoInviteAddress, useInviteAddress } from './useInviteAddress';

export type InviteMethod = 'text' | 'link' | 'contacts';

type Options = {
  /** The booking's. */
  id: string | number;
  rsvpMessage: string;
  enteredFrom: string;
  closeBottomSheet(): void;
  openContacts(): void;
  /** The step that was in front is done. */
  endStep(): void;
  onCompletion?(): void;
};

type WriteLink = (inviteSource: InviteSource) => string;

/** The ways to invite friends to a booking. Without the booking's own address nothing leaves the phone. */
export function useSendInvites({ id, rsvpMessage, enteredFrom, ...then }: Options) {
  const findAddress = useInviteAddress(Number(id));
  const request = useLatestRequest(id);
  const isBusy = useRef(false);
  const [waitingFor, setWaitingFor] = useState<InviteMethod>();

  async function start(method: InviteMethod, send: (writeLink: WriteLink) => unknown) {
    if (isBusy.current) return;
    isBusy.current = true;
    const isLate = request.begin();
    setWaitingFor(method);
    const baseURL = await findAddress();
    if (isLate()) return;
    setWaitingFor(undefined);

    const userId = userStore.getState().user?.id;
    if (baseURL && userId) {
      await send((inviteSource) => generatePostBookingInviteLink({ baseURL, inviteSource, userId }));
    } else {
      tellNoInviteAddress();
    }
    if (!isLate()) isBusy.current = false;
  }

  const trackMethod = (methodSelected: MethodSelected) =>
    SegmentService.client?.userSelectedPostBookingInviteMethod({
      bookingId: id,
      methodSelected,
      enteredFrom,
    });

  const trackSent = (methodSelected: MethodSelected) =>
    SegmentService.client?.userSubmittedBookingInvites({
      bookingId: id,
      methodSelected,
      inviteRecipients: [],
    });

  async function sendText(link: string, rows: ContactRow[]) {
    const numbers = rows.flatMap(({ phoneNumber }) => (phoneNumber && toDialable(phoneNumber.number)) || []);
    const separator = device.brand().toLowerCase() === 'samsung' ? ',' : ';';
    const recipient = [...new Set(numbers)].join(separator);

    if (!(await sendTextMessage({ recipient, message: `${rsvpMessage}${link}` }))) return;
    trackSent(MethodSelected.SMS);
    then.endStep();
    then.onCompletion?.();
  }

  return {
    /** What was pressed while the address is still on its way. */
    waitingFor,

    /** For a sheet that has gone: what it still waits for must not open over something else. */
    stop() {
      request.drop();
      isBusy.current = false;
      setWaitingFor(undefined);
    },

    text: () =>
      start('text', async (writeLink) => {
        trackMethod(MethodSelected.SMS);
        if (await mayTextFriends()) return sendText(writeLink('text'), []);
        then.closeBottomSheet();
      }),

    contacts: () =>
      start('contacts', () => {
        trackMethod(MethodSelected.SMS);
        then.openContacts();
      }),

    textTo: (rows: ContactRow[]) => start('contacts', (writeLink) => sendText(writeLink('text'), rows)),

    link: () =>
      start('link', async (writeLink) => {
        trackMethod(MethodSelected.Link);
        const linkUrl = writeLink('link');
        SegmentService.client?.userPressedSharePostBookingInviteLink({ bookingId: Number(id), linkUrl });
        await doShareLink({
          message: linkUrl,
          onSuccess() {
            then.endStep();
            then.onCompletion?.();
            trackSent(MethodSelected.Link);
          },
          // Whoever just closes the sheet needs no alert that says so.
          onError: ({ message }) => message && systemAlert.show('', message),
        });
      }),
  };
}
