import { colors } from 'korvane';

const SUN = { name: 'ios-sunny', color: colors['yellow-500'] } as const;

export type WeatherIcon = typeof SUN;

/** The sun stands for "the weather" here, whatever the sky does. */
export const getWeatherIconFromCode = (_code?: string): WeatherIcon => SUN;
