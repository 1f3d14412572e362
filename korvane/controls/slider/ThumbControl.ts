/** What a keyboard or a screen reader knows of a thumb and can do with it. */
export type ThumbControl = {
  value: number;
  /** The value in the caller's words. */
  text?: string;
  minimumValue: number;
  maximumValue: number;
  /** How far one key press or swipe goes. */
  stride: number;
  /** A finger or the mouse is dragging it. */
  held: boolean;
  moveTo(value: number): void;
};
