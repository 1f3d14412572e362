const CHOICES = ['5', '10', '15', '20', '25', '30', '35', '40', '45', '50'];
const USUAL_MAXIMUM = 30;

/** The group sizes to choose from, up to the space's guest limit. */
export function choicesUpTo(maxGuests: number): string[] {
  const choices = CHOICES.filter((choice) => Number(choice) < maxGuests);
  return choices.length < CHOICES.length && maxGuests > 0 ? [...choices, `${maxGuests}`] : choices;
}

/**
 * The group size to start with: the choice closest to the usual one (the smaller of two), but never above the space's
 * guest limit.
 */
export function startMaximum(maxGuests: number): number {
  const wanted = Math.min(maxGuests, USUAL_MAXIMUM);
  const distance = (choice: number) => Math.abs(choice - wanted);
  const nearest = CHOICES.map(Number).reduce((best, choice) =>
    distance(choice) < distance(best) ? choice : best,
  );
  return maxGuests > 0 ? Math.min(nearest, maxGuests) : nearest;
}
