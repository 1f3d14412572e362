/*
 * Lets the host block weekdays and warns when a busy one is among them. It holds no state: the
 * list is read from value, and a press sends a whole new list to onChange.
 */
import { View } from 'react-native';
import { StatInfoBanner } from '@/components/banners/StatInfoBanner';
import { showError } from '@/core/toast/showError';
import type { Choice } from '@/domain/listing-settings/controls/getChoices';
import { readList } from '@/domain/listing-settings/controls/readList';
import { WeekdayPicker } from './WeekdayPicker';

/**
 * Written in capitals because they are compared with days already put in upper case; one match
 * turns the banner into a warning.
 */
const BUSY_DAYS = ['FRIDAY', 'SATURDAY', 'SUNDAY'];
const MOST_BLOCKED = 6;

type BlockedDaysProps = { choices: Choice[]; value: unknown; onChange(days: string[]): void };

/** The days of the week on which nobody can book. */
export function BlockedDays({ choices, value, onChange }: BlockedDaysProps) {
  const blockedDays = readList(value).map((day) => day.toUpperCase());

  function toggle(option: string) {
    const day = option.toUpperCase();
    // Unblocking works at any count, while a seventh day is refused with a message.
    if (blockedDays.includes(day)) onChange(blockedDays.filter((each) => each !== day));
    else if (blockedDays.length < MOST_BLOCKED) onChange([...blockedDays, day]);
    else showError('At least one day must remain available');
  }

  return (
    <View>
      <WeekdayPicker options={choices} blockedDays={blockedDays} onToggleDay={toggle} />
      <StatInfoBanner
        variant={BUSY_DAYS.some((day) => blockedDays.includes(day)) ? 'warning' : 'info'}
        text="70% of bookings on Lagunex happen on the weekends."
      />
    </View>
  );
}
