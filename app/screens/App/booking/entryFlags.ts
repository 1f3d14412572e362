/** Which road a step was opened on, as its events say. `firstScreen` is the one that a booking comes from. */
export const entryFlags = (fromScreen: string | undefined, firstScreen: string) => ({
  enteredFromContactHostFlow: fromScreen === 'ContactHost',
  enteredFromReservationEdit: fromScreen === 'Summary',
  enteredFromPLP: fromScreen === firstScreen,
});
