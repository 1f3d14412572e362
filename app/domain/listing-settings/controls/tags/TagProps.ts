/**
 * A tag holds no choice itself: the owner passes `isChosen` and changes it on `onPress`.
 */
export type TagProps = { label: string; isChosen: boolean; onPress(): void };
