/*
 * Lists a listing's message templates as cards, from which the host can edit, set up or switch a
 * message, or start a new one. The query's templates are put in order on each render and drawn
 * from the Apollo cache, which a switch updates directly, so no reload is needed after it.
 * Switches are sent as they are pressed, one after the other for each event. The frame's save
 * button therefore has nothing left to save and only goes back.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Button, type IconName, isIconName } from 'korvane';
import { useRef } from 'react';
import type { AutomatedMessageEventType } from '@/core/enums/messages';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { AutomationCard } from '@/domain/listing-editors/AutomationCard';
import { EditorFrame } from '@/domain/listing-editors/EditorFrame';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { CardsSkeleton } from '@/domain/listing-onboarding/frame/CardsSkeleton';
import {
  getListingMessageTemplates,
  type ListingMessageTemplate,
  updateAutomatedMessageStatus,
} from '@/domain/message-templates/messageTemplateDocuments';
import { CREATABLE_EVENT_TYPES, findEventsInUse, isFixedTriggerType } from './messageEvents';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageAutomatedMessagesV2: { listingId?: string };
  }
}

/** What a listing tells its guests by itself, and what its host has ready to send. */
export function ManageAutomatedMessagesV2() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'ManageAutomatedMessagesV2'>>();
  // An empty string when there is no listing, which skips the query below and also keeps the frame
  // from showing a load failure.
  const listingId = `${useEditedListingId(params?.listingId) ?? ''}`;
  const navigation = useAppNavigation();
  const { data, loading, reload } = useFormQuery(getListingMessageTemplates, {
    variables: { input: { listingId: Number(listingId) } },
    skip: !listingId,
  });
  const switchMessage = useMessageSwitch(Number(listingId));

  const templates = orderTemplates(data?.listingMessageTemplates ?? []);
  const alreadyInUseEventName = findEventsInUse(templates);
  // Shown while at least one creatable event is free: with two of three in use it is there, with
  // all three it is gone.
  const shouldShowCreateBtn = !CREATABLE_EVENT_TYPES.every((event) => alreadyInUseEventName.includes(event));

  // Without an argument both id and eventName are undefined, which the editor takes as a new
  // message.
  const open = ({ id, eventName }: Partial<ListingMessageTemplate> = {}) =>
    navigation.navigate('AddEditAutomatedMessageTemplate', { listingId, id, eventName });

  return (
    <EditorFrame
      screen="AutomatedMessages"
      title="Automated messages"
      subtitle="Here's a list of events you can set automated messages for"
      loading={loading && !data}
      skeleton={<CardsSkeleton />}
      failure={
        data || !listingId
          ? undefined
          : {
              message: "We couldn't load your messages.",
              onRetry: reload,
            }
      }
      onSave={() => RootNavigation.goBack()}
    >
      {templates.map((template) => {
        const { id, eventName, messageTitle, title, eventDescription, isConfigured, enabled } = template;
        // A template without an event is a reply that the host sends, so it gets no switch. An
        // event that isn't set up may have no id yet, which is why the key falls back on the event
        // name.
        return (
          <AutomationCard
            key={id ?? eventName ?? messageTitle}
            title={messageTitle ?? title}
            eventDescription={eventDescription ?? 'Ready to send in your conversations'}
            icon={getIcon(template)}
            isConfigured={isConfigured}
            onEdit={() => open(template)}
            onSetup={() => open(template)}
            isEnabled={eventName ? enabled : undefined}
            onToggle={eventName ? (isEnabled) => switchMessage(eventName, isEnabled) : undefined}
          />
        );
      })}
      {shouldShowCreateBtn && (
        <Button variant="secondary" buttonStyle="capsule" size="lg" leftIcon="plus" onPress={() => open()}>
          Create message template
        </Button>
      )}
    </EditorFrame>
  );
}

function getIcon({ eventName, icon }: ListingMessageTemplate): IconName | undefined {
  if (!eventName) return undefined;
  // The template's own icon counts only for a fixed event, and only if it is a name that the icon
  // set knows; other events get the clock.
  return isFixedTriggerType(eventName) && isIconName(icon) ? icon : 'clock-countdown';
}

/** Switches the message of an event. It shows at once, and turns back if the server doesn't do it. */
function useMessageSwitch(listingId: number) {
  const [send] = useRepeatableMutation(updateAutomatedMessageStatus);
  // The last request of each event. A ref keeps the chain across renders without causing one.
  const sent = useRef<Partial<Record<AutomatedMessageEventType, Promise<void>>>>({});

  async function switchMessage(eventName: AutomatedMessageEventType, isEnabled: boolean) {
    // Taken before the request, so that an answer arriving after a sign-out brings up no error for
    // whoever uses the app then.
    const hasSignedOut = watchSession();
    const answer = await send({
      variables: { input: { listingId, eventName, isEnabled } },
      optimisticResponse: {
        saveAutomatedMessageContent: {
          __typename: 'AutomatedMessageContent',
          id: `${listingId}`,
          eventName,
          isEnabled,
        },
      },
      // Runs first with the optimistic response and again with the server's answer. If the request
      // fails, Apollo drops the optimistic change, and the card shows the former state again.
      update(cache, { data }) {
        const switched = data?.saveAutomatedMessageContent;
        if (!switched) return;
        // The variables have to equal those of the list query, or another cache entry would be
        // addressed. If the list isn't cached, null is returned and nothing is written.
        cache.updateQuery(
          { query: getListingMessageTemplates, variables: { input: { listingId } } },
          (list) =>
            list && {
              ...list,
              listingMessageTemplates: list.listingMessageTemplates.map((template) =>
                template.eventName === eventName ? { ...template, enabled: switched.isEnabled } : template,
              ),
            },
        );
      },
    });
    if (hasSignedOut()) return;
    if (!tellRefusal(answer, { words: `We couldn't switch this message ${isEnabled ? 'on' : 'off'}.` }))
      return;
    Logger.ddReport({
      name: 'Automated messages',
      message: 'There was an issue saving the automated message enabling',
      stacktrace: toLogJson(answer.error ?? answer.data, 4),
    });
  }

  // One after the other, so that the last press counts whichever answer is late.
  return (eventName: AutomatedMessageEventType, isEnabled: boolean) => {
    // Pressing on and then off sends the second request only after the first has been answered, so
    // the server ends with off. Other events have their own chain and don't wait.
    const former = sent.current[eventName] ?? Promise.resolve();
    sent.current[eventName] = former.then(() => switchMessage(eventName, isEnabled));
  };
}

type Sorted = Pick<ListingMessageTemplate, 'id' | 'eventName'>;

/**
 * Compares ids as numbers, since as text "10" would come before "9". A missing id counts as 0 and
 * goes ahead of positive ones.
 */
const byId = (one: Sorted, other: Sorted) => Number(one.id ?? 0) - Number(other.id ?? 0);

/** First what the marketplace brings, then the other events, and last what only the host sends. */
function orderTemplates<Template extends Sorted>(templates: readonly Template[]) {
  // The fixed ones keep the server's order. Filtering makes new arrays, so the in-place sorts
  // below leave the cached list untouched.
  const fixed = templates.filter(({ eventName }) => isFixedTriggerType(eventName));
  const others = templates.filter(({ eventName }) => eventName && !isFixedTriggerType(eventName));
  const replies = templates.filter(({ eventName }) => !eventName);
  return [...fixed, ...others.sort(byId), ...replies.sort(byId)];
}
