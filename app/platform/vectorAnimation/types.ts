/** A Lottie file. Only shapes: the browser's player knows no expressions, and the phone's no merged paths. */
export type Animation = {
  v: string;
  /** Frames a second. */
  fr: number;
  /** The first frame, and the one after the last. */
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: object[];
  layers: object[];
};

/** `VectorAnimation` fills its parent, as far as the animation's shape allows, and plays over and over. */
export type VectorAnimationProps = {
  animation: Animation;
  /** Shows this frame alone, for whom motion disturbs. */
  stillAt?: number;
};
