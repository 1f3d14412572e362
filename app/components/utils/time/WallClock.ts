/**
 * A reading of a clock, for date-fns to parse and format. Its local fields are its UTC fields, so the
 * device's zone and its clock changes never reach it.
 */
export class WallClock extends Date {
  override getFullYear = this.getUTCFullYear;
  override getMonth = this.getUTCMonth;
  override getDate = this.getUTCDate;
  override getDay = this.getUTCDay;
  override getHours = this.getUTCHours;
  override getMinutes = this.getUTCMinutes;
  override getSeconds = this.getUTCSeconds;
  override setFullYear = this.setUTCFullYear;
  override setMonth = this.setUTCMonth;
  override setDate = this.setUTCDate;
  override setHours = this.setUTCHours;
  override setMinutes = this.setUTCMinutes;
  override setSeconds = this.setUTCSeconds;
  override setMilliseconds = this.setUTCMilliseconds;
  override getTimezoneOffset: () => number;

  /** `minutesAhead` of UTC shows only where a pattern asks for the offset. */
  constructor(reading: Date | number | string, minutesAhead = 0) {
    super(reading);
    this.getTimezoneOffset = () => -minutesAhead;
  }
}
