import { convertDateTimeToIso } from '@/components/utils/time/convertDateTimeToIso';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { readIso } from '@/components/utils/time/readTime';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE, type Zone } from '@/components/utils/time/zones';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import { chatConfiguration } from './chatConfiguration';
import type { HeldMessage } from './reconcileMessages';

export type MessageDay = { key: string; data: HeldMessage[] };

const { configuration, systemMessages } = chatConfiguration;

const dayKeys = new WeakMap<MessageEntity, { key: string; zone: Zone }>();

/** The day on the phone's clocks. Kept, as reading a time is slow and a conversation can hold thousands. */
function dayKeyOf(message: MessageEntity, zone: Zone) {
  const known = dayKeys.get(message);
  if (known && known.zone === zone) return known.key;
  const instant = readIso(message.createdAt);
  const key = Number.isNaN(instant)
    ? ''
    : writeDay(readDeviceClock(instant), { pattern: configuration.displayedDateFormat });
  dayKeys.set(message, { key, zone });
  return key;
}

/** The host's reminder, at the first moment of the oldest day. */
function generateCircumventionMsg(oldest: MessageEntity): MessageEntity {
  const day = toDayInZone(oldest.createdAt, DEVICE_ZONE);
  return { ...systemMessages.initialCircumventionMsg, createdAt: convertDateTimeToIso(day, 0) };
}

const isSameList = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((item, index) => item === other[index]);

/**
 * Makes a function that puts messages into days. It remembers its last answer, so that a day in which nothing has
 * changed stays the same object and is not drawn again.
 */
export function createDayGrouping() {
  let previous: MessageDay[] = [];
  let warning: MessageEntity | undefined;

  return function groupByDay(messages: readonly HeldMessage[], isHost?: boolean, zone?: Zone): MessageDay[] {
    const days = new Map<string, HeldMessage[]>();
    for (const message of messages) {
      const key = dayKeyOf(message, zone);
      const day = days.get(key);
      if (day) day.push(message);
      else days.set(key, [message]);
    }

    const oldestDay = [...days.values()].at(-1);
    if (isHost && oldestDay?.[0]) {
      const latest = generateCircumventionMsg(oldestDay[0]);
      if (warning?.createdAt !== latest.createdAt) warning = latest;
      oldestDay.push(warning);
    }

    const known = new Map(previous.map((day) => [day.key, day]));
    const next = [...days].map(([key, data]) => {
      const day = known.get(key);
      return day && isSameList(day.data, data) ? day : { key, data };
    });
    if (!isSameList(next, previous)) previous = next;
    return previous;
  };
}
