import pluralize from 'pluralize';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { sumGuests } from '@/components/utils/sumGuests';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { TIC_OPTIONS } from '@/core/constants';
import { createPendingCalls } from '@/core/debounce';
import type { ListingTypeName } from '@/core/enums/listing';
import { PendingCallsContext, useDebouncedCall } from '@/core/useDebouncedCall';
import { haptics } from '@/platform/haptics';
import { systemAlert } from '@/platform/systemAlert';
import { GUEST_ROWS, type GuestCounts, type GuestKind } from './guestRows';
import { partyOf } from './partyOf';
import { SelectorItem } from './SelectorItem';

export type GuestsSelectorHandle = {
  /** Takes what is still being typed, reports it, and gives the counts that the rows show. */
  settle(): GuestCounts;
};

export type GuestsSelectorProps = {
  /**
   * For screens that save the counts: they call `settle` to get them. With a `ref`, `onChange` may be late, since it
   * reports a quick row of presses in steps; without one it reports each press at once.
   */
  ref?: Ref<GuestsSelectorHandle>;
  /** Where the counts start. Later changes are not followed. */
  bookingConfig?: Partial<GuestCounts>;
  listingType?: ListingTypeName;
  maxGuests?: number | null;
  onChange(counts: GuestCounts): void;
  /** The kinds of guest that are welcome besides adults. */
  allowed?: { children?: boolean | null; infants?: boolean | null; pets?: boolean | null };
  allowKeyboardInput?: boolean;
  /** Nobody who is on the booking can be taken off it. */
  isCheckIn?: boolean;
  booking?: { adult_guests?: number; children_guests?: number; infant_guests?: number; pet_guests?: number };
  subtitles?: { infants?: string };
};

const REPORT_INTERVAL = 300;

/** Who is coming: a stepper for each kind of guest, within the listing's limit. */
export function GuestsSelector({
  ref,
  bookingConfig,
  listingType,
  maxGuests,
  onChange,
  allowed,
  allowKeyboardInput,
  isCheckIn = false,
  booking,
  subtitles,
}: GuestsSelectorProps) {
  const [counts, setCounts] = useState<GuestCounts>(() => partyOf(bookingConfig ?? {}));
  const latest = useRef(counts);
  const reportedAt = useRef(0);
  const [typing] = useState(createPendingCalls);

  const report = useDebouncedCall(() => {
    reportedAt.current = Date.now();
    onChange(latest.current);
  }, REPORT_INTERVAL);

  useImperativeHandle(ref, () => ({
    settle() {
      typing.flush();
      report.flush();
      return latest.current;
    },
  }));

  function change(kind: GuestKind, value: number) {
    if (value === latest.current[kind]) return;
    haptics.trigger('impactLight', TIC_OPTIONS);
    const next = { ...latest.current, [kind]: value };
    // A party that is too large already may still shrink.
    if (maxGuests && sumGuests(next) > Math.max(maxGuests, sumGuests(latest.current))) {
      const place = wordForSpace('pool', listingType);
      systemAlert.show(
        'Too many guests',
        `This ${place} only allows up to ${pluralize('guest', maxGuests, true)}.`,
      );
      return;
    }
    latest.current = next;
    setCounts(next);
    report();
    if (!ref || Date.now() - reportedAt.current >= REPORT_INTERVAL) report.flush();
  }

  const isFull = !!maxGuests && sumGuests(counts) >= maxGuests;

  return (
    <PendingCallsContext value={typing}>
      <View>
        {GUEST_ROWS.filter(({ kind }) => kind === 'adults' || allowed?.[kind]).map(
          ({ kind, title, subtitle, least, booked }) => (
            <SelectorItem
              key={kind}
              title={title}
              subtitle={(kind === 'infants' && subtitles?.infants) || subtitle}
              value={counts[kind]}
              onChange={(value) => change(kind, value)}
              minValue={(isCheckIn && booking?.[booked]) || least}
              maxDisabled={isFull}
              allowKeyboardInput={allowKeyboardInput}
            />
          ),
        )}
      </View>
    </PendingCallsContext>
  );
}
