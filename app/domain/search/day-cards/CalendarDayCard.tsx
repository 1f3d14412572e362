import { colors, iconColor } from 'korvane';
import { moderateScale, SystemGlyphIcon } from '@/components';
import { CardFace } from './CardFace';

type Props = { label: string; active: boolean; onPress(): void };

/** Leads to the calendar, and shows the day that was chosen there. */
export const CalendarDayCard = ({ label, active, onPress }: Props) => (
  <CardFace label={label} name={active ? `Calendar, ${label}` : label} active={active} onPress={onPress}>
    <SystemGlyphIcon
      name="calendar-outline"
      size={moderateScale(20)}
      color={active ? colors.white : iconColor.tertiary}
    />
  </CardFace>
);
