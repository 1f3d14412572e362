import type { Stretch } from '@/domain/availability/joinFreeTime';
import { getSlotHours, type TimeSlot } from '@/domain/availability/spanSlots';
import { chooseHour, type HoursChoice } from './chooseHour';
import { generateTimeSlots } from './generateTimeSlots';
import { HourRows } from './HourRows';
import { type Hint, type HourPlace, TimeItem } from './TimeItem';

type Props = {
  timeSlots: readonly TimeSlot[];
  choice: HoursChoice;
  /** In hours; 0 for none. */
  minBookingLength: number;
  /** The hours of a booking that has begun: its start stays, and its time is the guest's already. */
  begun?: Stretch;
  /** The hour before which that booking can't end. */
  leastEnd?: number;
  onChoose(choice: HoursChoice): void;
};

function findPlace(hour: number, { start, end }: HoursChoice): HourPlace | undefined {
  if (hour === start) return end ? 'start' : 'only';
  if (!start || !end) return undefined;
  if (hour === end) return 'end';
  return start < hour && hour < end ? 'inside' : undefined;
}

const CUT_OFF: Hint = { words: 'Taken in between', ms: 1500 };

/** Half hours, of which one is the start and a later one the end. */
export function RegularSelector({ timeSlots, choice, minBookingLength, begun, leastEnd, onChoose }: Props) {
  const free = [...(begun ? [begun] : []), ...timeSlots.map(getSlotHours)];
  const isOwn = (hour: number) => !!begun && begun.start <= hour && hour <= begun.end;

  const tooShort: Hint = { words: `${minBookingLength} hour min.`, ms: 500 };

  return (
    <HourRows
      items={generateTimeSlots(timeSlots)}
      draw={(cell, edge) => {
        const place = findPlace(cell.number, choice);
        const next = chooseHour(cell.number, choice, {
          free,
          minBookingLength,
          keepsStart: !!begun,
          leastEnd,
        });
        const isFree = !cell.disabled || isOwn(cell.number);
        const choose = isFree && typeof next === 'object' ? () => onChoose(next) : undefined;
        // Free all the same, for another booking, and so it says why it can't end this one.
        const isCutOff = isFree && next === 'cut off';
        return (
          <TimeItem
            key={cell.number}
            cell={cell}
            place={place}
            edge={edge}
            isStruck={!place && !choose && !isCutOff}
            hint={next === 'too short' ? tooShort : isCutOff ? CUT_OFF : undefined}
            onPress={choose}
          />
        );
      }}
    />
  );
}
