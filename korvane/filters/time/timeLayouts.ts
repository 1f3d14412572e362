import { presets } from '../../presets';

/** All that differs between the two layouts. */
export const TIME_LAYOUTS = {
  mobile: {
    toggleMaxWidth: undefined,
    toggleGap: presets[4],
    caption: { size: 'sm', weight: 'medium' },
    clockSize: 24,
    title: { variant: 'body', size: 'base' },
    stepperButton: 'xs',
    hours: { fontSize: 40, lineHeight: 60 },
    sectionGap: presets[3],
    windowGap: 8,
    compactWindows: true,
  },
  desktop: {
    toggleMaxWidth: 300,
    toggleGap: presets[5],
    caption: { size: 'lg', weight: 'semibold' },
    clockSize: 40,
    title: { variant: 'title', size: 'sm' },
    stepperButton: 'lg',
    hours: { fontSize: 52 },
    sectionGap: 28,
    windowGap: 12,
    compactWindows: false,
  },
} as const;
