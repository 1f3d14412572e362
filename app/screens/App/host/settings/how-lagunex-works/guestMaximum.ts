const CHOICES = ['5', '10', '15', '20', '25', '30', '35', '40', '45', '50'];
const USUAL_MAXIMUM = 30;

/** What the host can choose for a space that takes so many guests, up to all of them. */
export function choicesUpTo(maxGuests: number): string[] {
  const choices = CHOICES.filter((choice) => Number(choice) < maxGuests);
  return choices.length < CHOICES.length && maxGuests > 0 ? [...choices, `${maxGuests}`] : choices;
}

/** The choice that is nearest, the smaller of two, yet never more guests than the space takes. */
export function startMaximum(maxGuests: number): number {
  const wanted = Math.min(maxGuests, USUAL_MAXIMUM);
  const distance = (choice: number) => Math.abs(choice - wanted);
  const nearest = CHOICES.map(Number).reduce((best, choice) =>
    distance(choice) < distance(best) ? choice : best,
  );
  return maxGuests > 0 ? Math.min(nearest, maxGuests) : nearest;
}
