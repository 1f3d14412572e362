/*
 * Joins a day card to the search machine: it reads the chosen days and the forecast from
 * snapshots, and turns a press into an edit of the search. The card's value decides both whether
 * it is lit and what a press sends, while its offset picks the weather entry. The update of a
 * press carries no meta, so the machine doesn't report it.
 */
import { shallowEqual, useSelector } from '@xstate/react';
import { useEffect } from 'react';
import { ViewedFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { TIC_OPTIONS } from '@/core/constants';
import { Localization } from '@/core/localization/Localization';
import { type ForecastEntry, selectWeatherLoading } from '@/domain/weather/weatherMachine';
import { haptics } from '@/platform/haptics';
import { useFindASpace } from '@/screens/App/find-a-space/FindASpaceProvider';
import {
  selectForecast,
  selectIsSearching,
  selectWeatherActor,
} from '@/screens/App/find-a-space/findASpaceSelectors';
import { buildDayCardPressPayload, type DayCardContent, isDayCardActive } from './dayCards';
import { selectSearchDays } from './searchDays';

export type DayCardProps = DayCardContent & {
  /** Reports that the forecast is seen. */
  shouldTrack?: boolean;
  /** The card never shows as chosen. */
  preventActive?: boolean;
};

/**
 * Reads the leading whole number: "72°" would give 72, and text that starts with no number gives
 * NaN.
 */
const degrees = ({ value }: ForecastEntry) => Number.parseInt(value, 10);

/** What a card shows of the search and the forecast, and its way into the search. */
export function useDayCard({ label, value, offset, shouldTrack, preventActive }: DayCardProps) {
  const { interpreter } = useFindASpace();
  const days = useSelector(interpreter, selectSearchDays, shallowEqual);
  // Undefined while no forecast for the present place is known, or when the offset lies past its
  // last day.
  const weather = useSelector(interpreter, (snapshot) => selectForecast(snapshot)?.[offset]);
  const isSearching = useSelector(interpreter, selectIsSearching);
  const weatherActor = useSelector(interpreter, selectWeatherActor);
  const isWeatherLoading = useSelector(
    weatherActor,
    (snapshot) => !!snapshot && selectWeatherLoading(snapshot),
  );
  const isLoading = isSearching || isWeatherLoading;

  // A new forecast brings a new entry object, which runs this again.
  useEffect(() => {
    if (!shouldTrack || !weather?.value) return;
    SegmentService.client?.userViewedWeather({
      temperatureDisplayedFahrenheit: degrees(weather),
      weatherTypeDisplayed: weather.icon?.name ?? null,
      viewedFrom: label === 'Today' ? ViewedFrom.DateSelectionToday : ViewedFrom.DateSelectionTomorrow,
    });
  }, [shouldTrack, weather, label]);

  function onPress() {
    haptics.trigger('impactLight', TIC_OPTIONS);
    const { data, segmentPayload } = buildDayCardPressPayload(value);
    if (weather) {
      SegmentService.client?.userFindASpaceScreenEditWhen({
        ...segmentPayload,
        weatherSelectedDate: {
          temperatureUnit: Localization().getValuesFromRegion().temperature,
          temperature: degrees(weather),
          weatherIcon: weather.icon?.name ?? null,
        },
      });
    }
    // The update comes first and leaves the open panel alone; "next" then moves on from the day
    // panel to the time panel.
    interpreter.send({ type: 'update', data });
    interpreter.send({ type: 'next' });
  }

  return { active: !preventActive && isDayCardActive(value, days), weather, isLoading, onPress };
}
