/** A chat message as the server publishes it, in its older spelling. */
export type RealtimeMessage = {
  id: number | string;
  room_id: number | string;
  sender_id: number;
  /** Holds over `receiver_id`. */
  reciever_id?: number | null;
  receiver_id?: number | null;
  booking_id?: number | null;
  status?: number | null;
  message: string;
  created_at: string;
  automated?: boolean | null;
  type?: string | null;
  metadata?: Record<string, unknown> | null;
  typeSystemMessage?: string | null;
  /** The sender. */
  user?: { id: number | string } | null;
};

/** What can be listened for, and what each event brings. The client puts the dot before the server's name. */
export type RealtimeEvents = {
  /** Ours, for any channel: from now on its events arrive, and those before may have been missed. */
  subscribed: undefined;
  /** On "private-chat.<user id>". */
  '.message.created': { message: RealtimeMessage };
  /** On "private-reservation.<user id>". */
  '.booking.created.host': unknown;
  '.booking.updated.host': unknown;
  /** On "private-room.<room id>", from the other party's phone. */
  '.client-typing': { user?: string | number } | undefined;
};
