const QUIET_MS = 150;

/** Offsets are whole pixels, so a page rarely starts on a whole point. */
export const OFFSET_TOLERANCE = 1;

/** Tells once for each movement of a pager, whatever moved it, where it has come to rest. */
export class RestWatcher {
  private onRest: ((offset: number) => void) | undefined;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private offset = 0;
  private restingOffset = 0;
  private hasMoved = false;
  private isHeld = false;

  get restsAt() {
    return this.restingOffset;
  }

  watch(onRest: (offset: number) => void) {
    this.onRest = onRest;
    return () => clearTimeout(this.timer);
  }

  move(offset: number) {
    this.offset = offset;
    this.hasMoved ||= Math.abs(offset - this.restingOffset) > OFFSET_TOLERANCE;
    clearTimeout(this.timer);
    if (this.hasMoved && !this.isHeld) this.timer = setTimeout(() => this.settle(offset), QUIET_MS);
  }

  /** Standing still under a finger is not rest. */
  hold() {
    this.isHeld = true;
    clearTimeout(this.timer);
  }

  release() {
    this.isHeld = false;
    this.move(this.offset);
  }

  settle(offset: number) {
    this.move(offset);
    const { hasMoved } = this;
    this.restAt(offset);
    if (hasMoved) this.onRest?.(offset);
  }

  /** Takes note of a new place of rest without reporting it. */
  restAt(offset: number) {
    clearTimeout(this.timer);
    this.offset = offset;
    this.restingOffset = offset;
    this.hasMoved = false;
    this.isHeld = false;
  }
}
