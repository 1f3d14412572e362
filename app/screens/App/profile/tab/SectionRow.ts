import type { IconName } from '@/components';

export type SectionRow = {
  /** Unique within its section. */
  title: string;
  /** Drawn right after the title. */
  icon?: IconName;
  hasBadge?: boolean;
  /** The dot, and "REVIEW" before the chevron. */
  hasReviewBadge?: boolean;
  onPress?(): void;
  testID?: string;
};

/** An absent row draws nothing, so a list may hold conditional ones. */
export type SectionRows = readonly (SectionRow | false | null | undefined)[];

/** A row of this title opens the payout account, whatever its `onPress`. */
export const PAYOUT_ROW_TITLE = 'Connect to Stripe';
