import { refuse } from '../context';

export function readInstant(text: string): Date {
  const instant = new Date(text);
  if (Number.isNaN(instant.getTime())) refuse('A time must be written like 2027-06-21T14:30:00-07:00.');
  return instant;
}
