/** On which way a step was opened, for its events. `firstScreen` is the one that a booking comes from. */
export const entryFlags = (fromScreen: string | undefined, firstScreen: string) => ({
  enteredFromContactHostFlow: fromScreen === 'ContactHost',
  enteredFromReservationEdit: fromScreen === 'Summary',
  enteredFromPLP: fromScreen === firstScreen,
});

export type EntryFlags = ReturnType<typeof entryFlags>;

/** For the checkout's own sheets, which are opened on none of these ways. */
export const NO_ENTRY: EntryFlags = {
  enteredFromContactHostFlow: false,
  enteredFromReservationEdit: false,
  enteredFromPLP: false,
};
