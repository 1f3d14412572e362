/** 9.5 hours into the day are "9:30 AM"; the midnight that ends it reads as the one that begins it. */
export function numberToTimeLabel(hours: number) {
  const hour = Math.floor(hours) % 24;
  return `${hour % 12 || 12}:${hours % 1 === 0.5 ? '30' : '00'} ${hour < 12 ? 'AM' : 'PM'}`;
}
