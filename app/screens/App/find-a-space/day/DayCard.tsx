/*
 * Draws one card of the day selector, with the temperature and icon of its forecast below the
 * label. The hook supplies the state and the press handler, and this component decides what to
 * show: a spinner while loading, the weather if there is a temperature, otherwise nothing. The
 * spoken name spells the unit out, so "72°" on a card labelled "Today" is read as "Today, 72
 * degrees".
 */
import { colors, Text } from 'korvane';
import { ActivityIndicator } from 'react-native';
import { moderateScale, SystemGlyphIcon } from '@/components';
import { CardFace } from '@/domain/search/day-cards/CardFace';
import { type DayCardProps, useDayCard } from './useDayCard';

/** A day or a weekend to choose, with its weather. */
export function DayCard(props: DayCardProps) {
  const { active, weather, isLoading, onPress } = useDayCard(props);
  const { label } = props;
  // A bare "0" says that there is no forecast.
  const temperature = weather?.value !== '0' && weather?.value;

  return (
    <CardFace
      label={label}
      name={temperature ? `${label}, ${temperature.replace('°', ' degrees')}` : label}
      active={active}
      onPress={onPress}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={active ? colors.white : colors['text-primary']} />
      ) : (
        !!temperature && (
          <>
            {weather?.icon && <SystemGlyphIcon {...weather.icon} size={moderateScale(20)} />}
            <Text preset="subheadline" weight="bold" color={active ? 'white' : 'secondary'}>
              {temperature}
            </Text>
          </>
        )
      )}
    </CardFace>
  );
}
