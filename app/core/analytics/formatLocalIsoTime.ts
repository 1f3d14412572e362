const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "2025-07-04T15:30:00-07:00". By hand, because the first screen sends events and date-fns would slow it. */
export function formatLocalIsoTime(date: Date) {
  const minutesAhead = -date.getTimezoneOffset();
  const clock = new Date(date.getTime() + minutesAhead * 60_000).toISOString().slice(0, 19);
  const offset = Math.abs(minutesAhead);
  return `${clock}${minutesAhead < 0 ? '-' : '+'}${twoDigits(Math.floor(offset / 60))}:${twoDigits(offset % 60)}`;
}
