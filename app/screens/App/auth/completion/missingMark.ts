/*
 * Error border shared by the name inputs and the photo.
 */
import { colors } from 'korvane';

export const missingMark = { borderWidth: 2, borderColor: colors['border-error'] } as const;
