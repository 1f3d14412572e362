import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { tellRefusal } from '@/core/toast/tellRefusal';

/**
 * Whether the person's answer to the other side went through. Where the server's reply got lost, the booking tells. A
 * failure is shown to the person.
 */
export const hasArrived = (
  answer: Parameters<typeof tellRefusal>[0],
  isInBooking: boolean,
  options?: Parameters<typeof tellRefusal>[1],
) => (isInBooking && !!answer.error && !isServerRefusal(answer.error)) || !tellRefusal(answer, options);
