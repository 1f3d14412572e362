import { areaState } from '../data/areaState';

export interface Message {
  id: number;
  roomId: number;
  senderId: number;
  text: string;
  /** The request or inquiry that it came with. */
  bookingId: number | null;
  at: Date;
}

/** Oldest first. */
export const messagesOf = areaState((): Message[] => []);
