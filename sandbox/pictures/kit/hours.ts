import type { Point } from './geometry';

export type Light = {
  /** From the top of the picture down to the horizon. */
  sky: readonly [string, string, string];
  /** What white looks like. */
  tint: string;
  /** The colour of the far distance. */
  haze: string;
  cloud: string;
  /** The sun or the moon: pixels above the horizon, and size. */
  disc: { rise: number; radius: number; colour: string };
  /** Where the shadow of something a metre tall ends. */
  shadow: Point;
  shadowStrength: number;
  lampsOn: boolean;
};

export const hours = {
  noon: {
    sky: ['#2F9FE8', '#7FD0F7', '#E4F7FB'],
    tint: '#FFFFFF',
    haze: '#7FB2DC',
    cloud: '#FFFFFF',
    disc: { rise: 215, radius: 40, colour: '#FFF6CF' },
    shadow: [0.55, -0.38],
    shadowStrength: 0.24,
    lampsOn: false,
  },
  morning: {
    sky: ['#6FC3EC', '#BFE9F2', '#FFEED2'],
    tint: '#FFFBF4',
    haze: '#9DB4DC',
    cloud: '#FFFAF0',
    disc: { rise: 165, radius: 52, colour: '#FFD664' },
    shadow: [0.9, -0.6],
    shadowStrength: 0.21,
    lampsOn: false,
  },
  golden: {
    sky: ['#F79A7E', '#FFC58A', '#FFEDB3'],
    tint: '#FFEDD8',
    haze: '#D98C95',
    cloud: '#FFE6C4',
    disc: { rise: 115, radius: 70, colour: '#FFF7D6' },
    shadow: [1.15, -0.95],
    shadowStrength: 0.24,
    lampsOn: false,
  },
  dusk: {
    sky: ['#474BA6', '#DB7FA8', '#FFC488'],
    tint: '#D6BBD8',
    haze: '#7D5EA8',
    cloud: '#FFB2A6',
    disc: { rise: 62, radius: 56, colour: '#FFE3A1' },
    shadow: [0.8, -0.9],
    shadowStrength: 0.16,
    lampsOn: true,
  },
  night: {
    sky: ['#0B2150', '#1B4487', '#5C74B8'],
    tint: '#8C97D2',
    haze: '#27468A',
    cloud: '#3E62A6',
    disc: { rise: 205, radius: 30, colour: '#FFF4D2' },
    shadow: [0.3, -0.4],
    shadowStrength: 0.2,
    lampsOn: true,
  },
} satisfies Record<string, Light>;

export type Hour = keyof typeof hours;
