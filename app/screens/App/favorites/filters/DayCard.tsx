/*
 * Draws a card for today or tomorrow, marks it when its day is the one in the find-space store,
 * and writes that day there on a press. The forecast comes from the same store by the card's
 * offset and goes only into the analytics events, on view and on choice.
 */
import { addDays } from 'date-fns';
import { Text } from 'korvane';
import { useEffect } from 'react';
import { ViewedFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { TIC_OPTIONS } from '@/core/constants';
import { Localization } from '@/core/localization/Localization';
import { CardFace } from '@/domain/search/day-cards/CardFace';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { formatShortDay, readDay } from '@/domain/search/searchDates';
import { haptics } from '@/platform/haptics';

/**
 * Indexed by `offset`, so today must come first.
 */
const VIEWED_FROM = [ViewedFrom.DateSelectionToday, ViewedFrom.DateSelectionTomorrow];

type Props = {
  label: string;
  day: string;
  /** Days from today. */
  offset: 0 | 1;
  onChoose(): void;
};

/** A day to choose. Its weather is only reported. */
export function DayCard({ label, day, offset, onChoose }: Props) {
  const selectedDate = useFindSpaceStore((state) => state.selectedDate);
  const weather = useFindSpaceStore((state) => state.forecast?.[offset]);
  const { value, icon } = weather ?? {};
  const weatherIcon = icon?.name ?? null;

  // Depends on the text and the icon's name, not on the forecast entry, so a new entry with the
  // same weather is not reported again. '84°F' is sent as 84.
  useEffect(() => {
    if (!value) return;
    SegmentService.client?.userViewedWeather({
      temperatureDisplayedFahrenheit: Number.parseInt(value, 10),
      weatherTypeDisplayed: weatherIcon,
      viewedFrom: VIEWED_FROM[offset],
    });
  }, [value, weatherIcon, offset]);

  function choose() {
    haptics.trigger('impactLight', TIC_OPTIONS);
    useFindSpaceStore.setState({ selectedDate: day });
    // Called even if this day was already chosen: the store value then does not change and could
    // not lead the form on.
    onChoose();
    SegmentService.client?.userFindASpaceScreenEditWhen({
      date: addDays(new Date(), offset).toISOString(),
      ...(value && {
        weatherSelectedDate: {
          temperatureUnit: Localization().getValuesFromRegion().temperature,
          temperature: Number.parseInt(value, 10),
          weatherIcon,
        },
      }),
    });
  }

  const active = day === selectedDate;
  return (
    <CardFace label={label} active={active} onPress={choose}>
      <Text preset="subheadline" color={active ? 'white' : 'secondary'}>
        {formatShortDay(readDay(day))}
      </Text>
    </CardFace>
  );
}
