import type { Reason } from '@/components';

/** The server is told the label. */
export const reportListingReasons: readonly Reason[] = [
  { label: "It's inaccurate or incorrect" },
  { label: "It's not a real place to rent" },
  { label: "It's a scam" },
  { label: "It's offensive" },
  { label: 'Other', mustBeLast: true },
];
