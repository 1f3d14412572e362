import { presets } from 'korvane';
import { useWindowDimensions } from 'react-native';
import { horizontalSpacing, moderateScale } from '@/components';

export const CARD_GAP = presets[2];

/** The screen's margins and the panel's. */
const AROUND_CARDS = 4 * horizontalSpacing.medium;
const LONGEST_WORD = 73;
const CARD_SIZE = moderateScale(110);
const MOST_INSET = moderateScale(10);

/** Three cards in a row, or fewer where large type would break a word. */
export function useCardSize() {
  const { width, fontScale } = useWindowDimensions();
  const room = width - AROUND_CARDS + CARD_GAP;
  const word = LONGEST_WORD * fontScale;
  const perRow = Math.max(1, Math.min(3, Math.floor(room / (word + 2 * presets[1] + CARD_GAP))));
  const side = Math.min(Math.floor(room / perRow) - CARD_GAP, CARD_SIZE * fontScale);
  return { side, inset: Math.min((side - word) / 2, MOST_INSET) };
}
