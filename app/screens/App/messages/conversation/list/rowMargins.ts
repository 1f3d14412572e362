/*
 * Holds the side padding that `UserMessageRow` puts around its content.
 */
import { horizontalSpacing } from '@/components';

export const rowMargins = { paddingHorizontal: horizontalSpacing.medium } as const;
