/*
 * Draws the weather icon with the temperature beside it, or moving dots while the forecast is
 * awaited. After five seconds the dots go and the icon stands alone, though a forecast that
 * arrives later is still shown.
 */
import { colors } from 'korvane';
import { useEffect, useState } from 'react';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { moderateScale } from '@/components/theme/scaling';
import { useWeather } from '@/domain/weather/useWeather';
import { PillText } from './HeaderPill';

const SIZE = moderateScale(18);
/** A forecast that fails says nothing, and the dots must not jump for ever. */
const PATIENCE_MS = 5000;

export function TodayHeaderWeather({ latitude, longitude }: { latitude: number; longitude: number }) {
  const weather = useWeather({ incomingLat: latitude, incomingLng: longitude });
  const [isLate, setIsLate] = useState(false);
  // The timer runs once per mount, so a fresh wait for another place or day depends on
  // TodayHeaderLocation changing this component's key.
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      <LagunexSvg icon="TabTodayActive" width={SIZE} height={SIZE} color={colors['yellow-500']} />
      {weather ? (
        <PillText>{weather.temp}</PillText>
      ) : (
        !isLate && <DotsLoader size={3} dotCount={5} height={4} />
      )}
    </>
  );
}
