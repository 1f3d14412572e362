/** The steps in which a host puts a pass together, in their order. */
export enum PassSetupStep {
  /** Outside the set-up: a pass on a card. */
  None = 0,
  DayAndTime = 1,
  Hours = 2,
  Guests = 3,
  Amenities = 4,
  Price = 5,
  Note = 6,
  Confirmation = 7,
}
