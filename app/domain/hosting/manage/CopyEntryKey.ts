/** The keys of the texts that the server sends for the manage hub, in `copy`. */
export const CopyEntryKey = {
  Title: 'manage_screen.mobile-title',
  SearchPlaceholder: 'manage_screen.search-placeholder',
  BookabilityTitle: 'manage_screen.bookability-title',
  BookabilityDescription: 'manage_screen.bookability-description',
} as const;
export type CopyEntryKey = (typeof CopyEntryKey)[keyof typeof CopyEntryKey];
