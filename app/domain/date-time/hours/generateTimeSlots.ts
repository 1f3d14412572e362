import { convertDecimalToTime } from '@/components/utils/time/clockTimes';
import { getSlotHours, type TimeSlot } from '@/domain/availability/spanSlots';

export type TimeCell = {
  /** "5:30" */
  time: string;
  amPm: 'am' | 'pm';
  /** Decimal hours of the listing's day. */
  number: number;
  /** No free time begins or ends here. */
  disabled: boolean;
};

export const MIDNIGHT = 24;
const FIRST_HOUR = 5;
const CELLS = 38;

const toCell = (number: number, disabled: boolean): TimeCell => ({
  time: convertDecimalToTime(number, 'h:mm'),
  amPm: number % MIDNIGHT < 12 ? 'am' : 'pm',
  number,
  disabled,
});

const DAY_GRID = Array.from({ length: CELLS }, (_, step) => toCell(FIRST_HOUR + step / 2, true));

/** The half hours of a day. Its last midnight is among them only where free time goes on until then. */
export function generateTimeSlots(slots: readonly TimeSlot[]): TimeCell[] {
  const bounds = new Set(slots.map(getSlotHours).flatMap(({ start, end }) => [start, end]));
  const cells = DAY_GRID.map((cell) => (bounds.has(cell.number) ? { ...cell, disabled: false } : cell));
  return bounds.has(MIDNIGHT) ? [...cells, toCell(MIDNIGHT, false)] : cells;
}
