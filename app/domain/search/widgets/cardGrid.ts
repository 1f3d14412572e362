export const CARD_GAP = 12;
const SIDE_PADDINGS = 2 * 16;
/** Under this, at the normal size of type, a word such as "Hardcourt" would break. */
const MIN_CARD_WIDTH = 96;

export const getCardWidth = (windowWidth: number, columns: number) =>
  (windowWidth - SIDE_PADDINGS - CARD_GAP * (columns - 1)) / columns;

/** Fewer than wished for on a narrow phone, or with large type. */
export function getFittingColumns(wished: number, windowWidth: number, fontScale: number) {
  let columns = wished;
  while (columns > 1 && getCardWidth(windowWidth, columns) < MIN_CARD_WIDTH * fontScale) columns--;
  return columns;
}
