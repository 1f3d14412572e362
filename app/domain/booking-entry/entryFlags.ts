/** Which road a step was opened on, as its events say. `firstScreen` is the one that a booking comes from. */
export const entryFlags = (fromScreen: string | undefined, firstScreen: string) => ({
  enteredFromContactHostFlow: fromScreen === 'ContactHost',
  enteredFromReservationEdit: fromScreen === 'Summary',
  enteredFromPLP: fromScreen === firstScreen,
});

export type EntryFlags = ReturnType<typeof entryFlags>;

/** The checkout's own sheets are on none of these roads. */
export const NO_ENTRY: EntryFlags = {
  enteredFromContactHostFlow: false,
  enteredFromReservationEdit: false,
  enteredFromPLP: false,
};
