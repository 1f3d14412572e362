/** 13.5 is "13:30:00". */
export function formatHourToTimeString(hour: number): string {
  // Rounding before the split carries over: 9.999 gives 600 minutes, so "10:00:00".
  const minutes = Math.round(hour * 60);
  const digits = (count: number) => `${count}`.padStart(2, '0');
  return `${digits(Math.floor(minutes / 60))}:${digits(minutes % 60)}:00`;
}
