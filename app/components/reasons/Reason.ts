export type Reason = {
  /** Also what tells the reasons of one list apart. */
  label: string;
  id?: number;
  /** Stays behind the others when the list is shuffled. */
  mustBeLast?: boolean;
};

/** The reason that `Reasons` asks to explain. */
export const OTHER_REASON = 'Other';
