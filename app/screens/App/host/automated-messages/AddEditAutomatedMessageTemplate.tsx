/*
 * Edits one message of a listing: a new one, one bound to an event, or a quick reply that the host
 * sends by hand. The route's id and eventName decide which, and the stored template is found among
 * those that useMessageOptions loads. What the host types is kept apart from the stored text and
 * wins over it once there is any. Variables picked in the details sheet are inserted into the rich
 * text view through its ref. Saving goes through useEditorSave to useSaveTemplate, which reports a
 * refusal and answers false.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { automatedMessages, Button, colors, TextInput } from 'korvane';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import type { SheetHandle } from '@/components';
import { TypingBar } from '@/components/frames/TypingBar';
import { useIsTyping } from '@/components/frames/useIsTyping';
import type { AutomatedMessageEventType } from '@/core/enums/messages';
import type { SaveListingMessageTemplateInput } from '@/core/graphql/generated';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import type { RootStackParamList } from '@/core/navigation/routes';
import { showError } from '@/core/toast/showError';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { EditorFrame } from '@/domain/listing-editors/EditorFrame';
import { EditorPart } from '@/domain/listing-editors/EditorPart';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { saveListingMessageTemplate } from '@/domain/message-templates/messageTemplateDocuments';
import type { RichTextHandle } from '@/platform/richText/types';
import { AddDetailsSheet } from './AddDetailsSheet';
import { AutomatedTextEditor } from './AutomatedTextEditor';
import { createTokenImg } from './createTokenImg';
import { EventSection } from './EventSection';
import { CREATABLE_EVENT_TYPES, findEventsInUse } from './messageEvents';
import { toToken, useMessageOptions } from './useMessageOptions';

type Params = {
  listingId: string;
  /** Of a message that the host has set up. */
  id?: string | null;
  /** Neither this nor an id stands for a new message. */
  eventName?: AutomatedMessageEventType | null;
};

/**
 * Merges this screen's params into the app's route map, which types both the useRoute call below
 * and navigation to this screen.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    AddEditAutomatedMessageTemplate: Params;
  }
}

const { addDetails, addDetailsCta, editDescription } = automatedMessages;

/** What a message of an event is for. */
const PURPOSES: Partial<Record<AutomatedMessageEventType, string>> = {
  BOOKING_CONFIRMATION: editDescription.bookingConfirmation,
  BOOKING_COMPLETION: editDescription.checkOut,
};

export function AddEditAutomatedMessageTemplate() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'AddEditAutomatedMessageTemplate'>>();
  // Other params give another key, so the editor mounts afresh and no typed text or chosen event
  // carries over to another message. For listing 12 a new message has the key "12,," and the
  // message with id 5 has "12,5,".
  return <MessageEditor key={[params.listingId, params.id, params.eventName].join()} {...params} />;
}

function MessageEditor({ listingId, id, eventName }: Params) {
  const { eventTypes, placeholders, tokenToLabeleMap, templates, loading, failure } = useMessageOptions(
    Number(listingId),
  );
  // The event name goes before the id when both are given. With neither, nothing matches, not even
  // a template whose own id is null, and the editor starts empty.
  const stored = templates.find((template) =>
    eventName ? template.eventName === eventName : !!id && template.id === id,
  );
  const view = useRef<RichTextHandle>(null);
  const sheet = useRef<SheetHandle>(null);
  const isTyping = useIsTyping();
  // The bar above the keyboard offers to add details, which go into the message only, so it is
  // held back while the title has the focus.
  const [isInTitle, setIsInTitle] = useState(false);
  const [typedTitle, setTypedTitle] = useState<string>();
  const [typedText, setTypedText] = useState<string>();
  // Undefined means not typed yet. A title that the host has emptied is '', which ?? keeps, so the
  // stored title doesn't come back while they are writing.
  const title = typedTitle ?? stored?.messageTitle ?? '';
  const messageContent = typedText ?? stored?.messageContent ?? '';
  const [chosenEvent, setChosenEvent] = useState<AutomatedMessageEventType>();
  // May be in use from then on, and is still the one that this message is for.
  const [sentEvent, setSentEvent] = useState<AutomatedMessageEventType>();

  const isQuickReply = !!id && !eventName;
  const alreadyInUseEventName = findEventsInUse(templates);
  // A message opened by event name sees just that event. Otherwise the creatable ones that no
  // template uses are offered: with A and B creatable and A in use, only B. Once B is sent it
  // stays in the list, even when the reloaded templates count it as in use.
  const events = eventTypes.filter(({ eventType }) =>
    eventName
      ? eventType === eventName
      : CREATABLE_EVENT_TYPES.includes(eventType) &&
        (eventType === sentEvent || !alreadyInUseEventName.includes(eventType)),
  );
  // The first event is the default only until one is chosen. A chosen event that drops out of the
  // list gives undefined rather than the next one, so a text written for A is never quietly saved
  // for B.
  const selected = chosenEvent ? events.find(({ eventType }) => eventType === chosenEvent) : events[0];
  // A quick reply gets no event: corrected, it would start to go out by itself.
  const selectedEvent = isQuickReply ? undefined : selected?.eventType;
  // Something with an id can be saved without an event, as a quick reply is. A new message can't,
  // which also covers the case where no event is left to offer.
  const lacksEvent = !id && !selectedEvent;

  /** What is written is meant for the event that is shown with it, also if that is taken meanwhile. */
  const keepEvent = () => setChosenEvent(chosenEvent ?? selectedEvent);

  const saveTemplate = useSaveTemplate();
  const [save, saving] = useEditorSave({
    listingId,
    async save() {
      if (lacksEvent) {
        showError("Please choose when it's sent");
        return false;
      }
      // Noted before the request, since the saved template may turn up in the list, and mark its
      // event as in use, before the answer has been dealt with here.
      setSentEvent(selectedEvent);
      // The id goes along only for a template that is already configured; without it this is a
      // first save, which is enabled from the start. A configured message keeps its own switch, so
      // correcting one that is off doesn't turn it on. An unchanged title is left out.
      return saveTemplate({
        listingId: Number(listingId),
        id: stored?.isConfigured ? stored.id : undefined,
        eventName: selectedEvent,
        messageContent,
        messageTitle: title.trim() === stored?.messageTitle ? undefined : title.trim() || undefined,
        enabled: stored?.isConfigured ? stored.enabled : true,
      });
    },
  });

  function writeTitle(written: string) {
    keepEvent();
    setTypedTitle(written);
  }

  function writeText(written: string) {
    keepEvent();
    setTypedText(written);
  }

  // Takes the focus from the rich text view through its own handle, and from the title input by
  // dismissing the keyboard.
  function stopTyping() {
    view.current?.blur();
    Keyboard.dismiss();
  }

  function openDetails() {
    stopTyping();
    sheet.current?.present();
  }

  const closeDetails = () => sheet.current?.dismiss();

  function insertVariable(displayName: string) {
    // The sheet hands back a display name, while the token is made from the key. If two variables
    // shared a name, the first would be inserted.
    const variable = placeholders.find((placeholder) => placeholder.displayName === displayName);
    // The view takes HTML, so the variable goes in as a token image after a non-breaking space,
    // not as the "{{token}}" text that messageContent holds. An unknown name inserts nothing, and
    // the sheet closes all the same.
    if (variable) view.current?.insert(`&nbsp;${createTokenImg(displayName, toToken(variable.key))}`);
    closeDetails();
  }

  return (
    <>
      <EditorFrame
        title={id ? 'Edit message' : eventName ? 'Set up message' : 'New message'}
        subtitle={
          isQuickReply
            ? 'A quick reply, ready to send in your conversations'
            : ((selectedEvent && PURPOSES[selectedEvent]) ?? 'We send it to your guests in your name')
        }
        loading={loading}
        failure={failure}
        saving={saving}
        saveDisabled={!messageContent.trim() || lacksEvent}
        onSave={save}
        typingBar={
          isTyping && !isInTitle ? (
            <TypingBar onDone={stopTyping}>
              <Button
                size="sm"
                variant="secondary"
                buttonStyle="capsule"
                leftIcon="plus"
                onPress={openDetails}
              >
                {addDetailsCta}
              </Button>
            </TypingBar>
          ) : undefined
        }
      >
        <EditorPart heading="Title">
          <TextInput
            variant="card"
            accessibilityLabel="Title"
            placeholder="Only you see it"
            value={title}
            onChangeText={writeTitle}
            onFocus={() => setIsInTitle(true)}
            onBlur={() => setIsInTitle(false)}
            containerStyle={styles.titleBox}
            style={styles.title}
          />
        </EditorPart>
        {!isQuickReply && (
          <EditorPart heading="When it's sent">
            <EventSection
              events={events}
              selected={selectedEvent}
              isLocked={!!eventName}
              onSelect={setChosenEvent}
            />
          </EditorPart>
        )}
        <EditorPart heading="Message">
          <AutomatedTextEditor
            value={messageContent}
            onChange={writeText}
            focusRef={view}
            tokenToLabeleMap={tokenToLabeleMap}
          />
          <Button
            size="md"
            variant="secondary"
            buttonStyle="capsule"
            leftIcon="plus"
            onPress={openDetails}
            style={styles.details}
          >
            {addDetailsCta}
          </Button>
        </EditorPart>
      </EditorFrame>
      <AddDetailsSheet
        forwardRef={sheet}
        title={addDetails.title}
        description={addDetails.description}
        placeholders={placeholders}
        onSelect={insertVariable}
        onContinue={closeDetails}
        onClose={closeDetails}
      />
    </>
  );
}

/** Saves a message. False when it was not saved, which the host then reads. */
function useSaveTemplate() {
  const [send] = useMutation(saveListingMessageTemplate, ownErrors);

  return async (input: SaveListingMessageTemplateInput) => {
    const answer = await send({ variables: { input } });
    const isRefused = tellRefusal(answer, {
      words: "We couldn't save this message.",
      doneType: 'ListingMessageTemplate',
    });
    if (!isRefused) return true;
    // The host has been told by now; this is for the logs. An answer with an error is logged as an
    // exception, and one without as a failed save, with the data that came back.
    Logger.ddReport({
      name: 'add-edit-automated-message-template',
      message: answer.error
        ? `Exception saving automated message: ${toLogJson(answer.error, 2)}`
        : `Failed to save automated message: ${toLogJson(answer.data, 2)}`,
    });
    return false;
  };
}

const styles = StyleSheet.create({
  titleBox: { paddingHorizontal: 12, paddingVertical: 14, borderRadius: 12 },
  title: { fontSize: 16, lineHeight: 22, letterSpacing: 0, color: colors['text-primary'] },
  details: { alignSelf: 'flex-start' },
});
