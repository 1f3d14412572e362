import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { tellRefusal } from '@/core/toast/tellRefusal';

/** Whether a yes has arrived. If the server's answer got lost, the booking tells; a failure is told to the person. */
export const wasAccepted = (answer: Parameters<typeof tellRefusal>[0], isInBooking: boolean) =>
  (isInBooking && !!answer.error && !isServerRefusal(answer.error)) || !tellRefusal(answer);
