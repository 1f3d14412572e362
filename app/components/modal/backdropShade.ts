import { colors } from 'korvane';

/** What dims the app behind a sheet or a modal. */
export const backdropShade = `${colors['accent-900']}80`;
