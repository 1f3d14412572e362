import { useState } from 'react';
import { manageGuests } from '../copy/pro-tab/proTabManageGuests';

const EMOJIS = manageGuests.imageReplacementEmojis;

/** Stands in for a guest's photo, the same one for as long as the component is there. */
export function useManageGuestPlaceholderEmoji(): string {
  const [emoji] = useState(() => EMOJIS[Math.floor(Math.random() * EMOJIS.length)] ?? EMOJIS[0]);
  return emoji;
}
