import type { ListingMessageTemplate } from '@/domain/message-templates/messageTemplateDocuments';
import { isFixedTriggerType } from './messageEvents';

type Sorted = Pick<ListingMessageTemplate, 'id' | 'eventName'>;

const byId = (one: Sorted, other: Sorted) => Number(one.id ?? 0) - Number(other.id ?? 0);

/** First what the marketplace brings, then the other events, and last what only the host sends. */
export function orderTemplates<Template extends Sorted>(templates: readonly Template[]) {
  const fixed = templates.filter(({ eventName }) => isFixedTriggerType(eventName));
  const others = templates.filter(({ eventName }) => eventName && !isFixedTriggerType(eventName));
  const replies = templates.filter(({ eventName }) => !eventName);
  return [...fixed, ...others.sort(byId), ...replies.sort(byId)];
}
