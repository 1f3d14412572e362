import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { tellRefusal } from '@/core/toast/tellRefusal';

/**
 * Whether an answer to the other side has arrived. Should the server's own get lost, the booking tells; a failure is told
 * to the person.
 */
export const hasArrived = (answer: Parameters<typeof tellRefusal>[0], isInBooking: boolean) =>
  (isInBooking && !!answer.error && !isServerRefusal(answer.error)) || !tellRefusal(answer);
