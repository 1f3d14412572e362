import { Slider } from 'korvane';
import { TIC_OPTIONS } from '@/core/constants';
import { haptics } from '@/platform/haptics';
import { LENGTH_STEP, LONGEST_HOURS } from './bookingLength';

type Props = { length: number; shortest: number; onChange(hours: number): void };

export const writeHours = (hours: number) => `${hours} ${hours === 1 ? 'hour' : 'hours'}`;

export const LengthSlider = ({ length, shortest, onChange }: Props) => (
  <Slider
    value={length}
    minimumValue={shortest}
    maximumValue={Math.max(LONGEST_HOURS, shortest)}
    step={LENGTH_STEP}
    accessibilityLabel="Booking length"
    describeValue={writeHours}
    onValueChange={(hours) => {
      haptics.trigger('impactLight', TIC_OPTIONS);
      onChange(hours);
    }}
  />
);
