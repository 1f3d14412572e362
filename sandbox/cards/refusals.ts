/*
 * Builds the error replies for cards and payments: 402 for a refused card, the caller's own status
 * for a faulty request.
 */
import { type Reply, reply } from '../engine/Reply';

/** In the processor's words. */
export interface CardError {
  code: string;
  message: string;
  decline_code?: string;
}

export const refuseCard = (error: CardError): Reply =>
  reply(402, { error: { type: 'card_error', ...error } });

export const refuseRequest = (status: number, message: string, code?: string): Reply =>
  reply(status, { error: { type: 'invalid_request_error', code, message } });
