import { type RouteProp, useRoute } from '@react-navigation/native';
import { Button, type IconName, isIconName } from 'korvane';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { AutomationCard } from '@/domain/listing-editors/AutomationCard';
import { EditorFrame } from '@/domain/listing-editors/EditorFrame';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { CardsSkeleton } from '@/domain/listing-onboarding/CardsSkeleton';
import {
  getListingMessageTemplates,
  type ListingMessageTemplate,
} from '@/domain/message-templates/messageTemplateDocuments';
import { CREATABLE_EVENT_TYPES, isFixedTriggerType } from './messageEvents';
import { orderTemplates } from './orderTemplates';
import { useMessageSwitch } from './useMessageSwitch';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageAutomatedMessagesV2: { listingId?: string };
  }
}

function getIcon({ eventName, icon }: ListingMessageTemplate): IconName | undefined {
  if (!eventName) return undefined;
  return isFixedTriggerType(eventName) && isIconName(icon) ? icon : 'clock-countdown';
}

/** What a listing tells its guests by itself, and what its host has ready to send. */
export function ManageAutomatedMessagesV2() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'ManageAutomatedMessagesV2'>>();
  const listingId = `${useEditedListingId(params?.listingId) ?? ''}`;
  const navigation = useAppNavigation();
  const { data, loading, reload } = useQuery(getListingMessageTemplates, {
    variables: { input: { listingId: Number(listingId) } },
    skip: !listingId,
    ...loadAnew,
  });
  const switchMessage = useMessageSwitch(Number(listingId));

  const templates = orderTemplates(data?.listingMessageTemplates ?? []);
  // A text that is switched off is in use, too: a new one for its event would take its place.
  const inUse = templates.filter(({ enabled, isConfigured }) => enabled || isConfigured);
  const alreadyInUseEventName = inUse.map(({ eventName }) => eventName);
  const shouldShowCreateBtn = !CREATABLE_EVENT_TYPES.every((event) => alreadyInUseEventName.includes(event));

  const open = (template: ListingMessageTemplate) =>
    navigation.navigate('AddEditAutomatedMessageTemplate', {
      listingId,
      id: template.id,
      title: template.messageTitle,
      messageContent: template.messageContent,
      eventName: template.eventName,
      alreadyInUseEventName,
      enabled: template.enabled,
      isEdit: template.isConfigured,
      isConfigured: template.isConfigured,
    });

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
        <Button
          variant="secondary"
          buttonStyle="capsule"
          size="lg"
          leftIcon="plus"
          onPress={() =>
            navigation.navigate('AddEditAutomatedMessageTemplate', {
              listingId,
              alreadyInUseEventName,
              isEdit: false,
            })
          }
        >
          Create message template
        </Button>
      )}
    </EditorFrame>
  );
}
