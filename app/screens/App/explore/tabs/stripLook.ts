import { MIN_TARGET, presets } from 'korvane';
import { horizontalSpacing, moderateScale } from '@/components';

export const STRIP_INSET = horizontalSpacing.midLarge;
export const PILL_GAP = presets[2];
export const PILL_HEIGHT = 40;
export const PILL_RADIUS = moderateScale(40);
export const PILL_PADDING = moderateScale(12);
export const PILL_ICON_SIZE = moderateScale(20);

export const CHEVRON_SIZE = 16;
/** A chosen tab that has made room for its use cases: a chevron and its icon. */
export const FOLDED_TAB_WIDTH = 2 * PILL_PADDING + CHEVRON_SIZE + PILL_ICON_SIZE;

/** The badge rises above its tab, and a scroll view cuts off whatever leaves it. */
export const BADGE_RISE = 10;
/** The same for the loader and both forms, so that nothing below the strip ever jumps. */
export const STRIP_HEIGHT = BADGE_RISE + MIN_TARGET + presets[1];

export const SLIDE_MS = 300;
export const QUICK_MS = 200;
