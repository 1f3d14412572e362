import type { Reason } from '@/components/reasons/Reason';

type Carried = { addedAmenityIds?: string[] };

/** The steps of declining a change, in the stack of a reservation. */
export type DeclineRoutes = {
  DeclineChanges: Carried | undefined;
  DeclineOther: Carried & { reason: Reason };
  SendDeclineMessage: Carried & { reason: Reason; customMessage?: string };
};

/** With the screen that they return to. */
export type RoutesAroundDecline = DeclineRoutes & { Details: { refresh?: boolean } | undefined };
