/*
 * Draws the slider for a booking length, in steps of half an hour, with a light haptic tap at each
 * change.
 */
import { Slider } from 'korvane';
import { TIC_OPTIONS } from '@/core/constants';
import { haptics } from '@/platform/haptics';
import { LENGTH_STEP, MAX_HOURS } from './bookingLength';

type Props = { length: number; minBookingLength: number; onChange(hours: number): void };

export const writeHours = (hours: number) => `${hours} ${hours === 1 ? 'hour' : 'hours'}`;

/**
 * The upper end gives way to a longer minimum: with one of 14 the range is 14 to 14, not 14 down
 * to 12.
 */
export const LengthSlider = ({ length, minBookingLength, onChange }: Props) => (
  <Slider
    value={length}
    minimumValue={minBookingLength}
    maximumValue={Math.max(MAX_HOURS, minBookingLength)}
    step={LENGTH_STEP}
    accessibilityLabel="Booking length"
    describeValue={writeHours}
    onValueChange={(hours) => {
      haptics.trigger('impactLight', TIC_OPTIONS);
      onChange(hours);
    }}
  />
);
