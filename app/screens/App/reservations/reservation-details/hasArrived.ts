import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { tellRefusal } from '@/core/toast/tellRefusal';

/**
 * Whether an answer to the other side, or a cancellation, has arrived. Should the server's answer get lost, the booking tells; a
 * failure is told to the person.
 */
export const hasArrived = (
  answer: Parameters<typeof tellRefusal>[0],
  isInBooking: boolean,
  options?: Parameters<typeof tellRefusal>[1],
) => (isInBooking && !!answer.error && !isServerRefusal(answer.error)) || !tellRefusal(answer, options);
