import { colors } from 'korvane';

/** The light blue on which the lists lie like the pictures of a scrapbook. */
export const PAGE_COLOR = colors['accent-50'];
