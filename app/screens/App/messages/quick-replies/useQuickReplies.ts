import { useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { userStore } from '@/core/stores/userStore';
import { STAYS } from '@/domain/bookings/statusGroups';
import {
  type ListingMessageTemplate,
  listingMessageTemplatesForChatQuery,
} from '@/domain/message-templates/messageTemplateDocuments';
import type { ChatBooking } from '@/screens/App/messages/booking/getBookingForChat';
import { useMessageStore } from '@/screens/App/messages/messageStore';
import type { UserEntity } from '@/screens/App/messages/records/messageEntity';
import { fillTemplate } from './fillTemplate';
import type { QuickRepliesSheetProps } from './QuickRepliesSheet';

type Options = {
  booking?: ChatBooking | null;
  /** The guest. */
  otherParticipantId: string;
  otherParticipant?: Partial<Pick<UserEntity, 'firstName'>> | null;
};

/**
 * For a host: `openQuickReplies` presents the sheet, which takes `quickReplies` as its props. What is chosen
 * there goes into the composer, to be read before it is sent. Absent without a listing.
 */
export function useQuickReplies({ booking, otherParticipantId, otherParticipant }: Options) {
  const sheet = useRef<SheetHandle>(null);
  const navigation = useAppNavigation();
  const [isOpen, setIsOpen] = useState(false);
  const listing = booking?.poolPrivate;
  const listingId = listing?.id;
  const isBooked = !!booking && STAYS.includes(booking.status);

  const { data, loading, error, reload } = useQuery(listingMessageTemplatesForChatQuery, {
    variables: { input: { listingId: Number(listingId) } },
    skip: !isOpen || !listingId,
    fetchPolicy: 'cache-and-network',
    // The sheet itself tells of a failure.
    context: { skipGenericErrorHandler: true },
    notifyOnNetworkStatusChange: true,
  });
  const source = {
    guestName: otherParticipant?.firstName,
    hostName: userStore.getState().user?.firstname,
    start: booking?.start_datetime_utc,
    end: booking?.end_datetime_utc,
    // Who has not booked yet has no business knowing the gate's code.
    listing: isBooked
      ? listing
      : listing && { ...listing, full_address: null, special_access_instruction: null },
  };
  // Filled before they are chosen, so that the host sees what the guest would read.
  const templates = data?.listingMessageTemplatesForChat.map((template) => ({
    ...template,
    messageContent: fillTemplate(template.messageContent, source),
  }));

  function close() {
    sheet.current?.dismiss();
    setIsOpen(false);
  }

  function onUse({ messageContent }: ListingMessageTemplate) {
    const { drafts, setDraft } = useMessageStore.getState();
    const typed = drafts[otherParticipantId]?.trimEnd();
    setDraft(otherParticipantId, typed ? `${typed} ${messageContent}` : messageContent);
    close();
  }

  const quickReplies: QuickRepliesSheetProps = {
    forwardRef: sheet,
    onClose: close,
    templates: templates ?? [],
    loading: loading && !templates,
    onPressTemplate: onUse,
    onPressManage() {
      close();
      navigation.navigate('ManageAutomatedMessagesV2', { listingId: String(listingId) });
    },
    onRetry: error && !templates ? reload : undefined,
  };

  function openQuickReplies() {
    setIsOpen(true);
    sheet.current?.present();
  }

  return { quickReplies, openQuickReplies: listingId ? openQuickReplies : undefined };
}
