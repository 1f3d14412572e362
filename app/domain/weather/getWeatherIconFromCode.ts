import { palette } from '@/components/theme/palette';

const SUN = { name: 'ios-sunny', color: palette.sunny } as const;

export type WeatherIcon = typeof SUN;

/** The sun stands for "the weather" here, whatever the sky does. */
export const getWeatherIconFromCode = (_code?: string): WeatherIcon => SUN;
