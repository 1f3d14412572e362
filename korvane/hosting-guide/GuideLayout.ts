/** Phones take the compact layout. */
export type GuideLayout = 'mobile' | 'desktop';

export type GuidePageProps = {
  variant?: GuideLayout;
  /** The reader has seen the last lines. */
  onReachedPageEnd?(): void;
};

export type GuideWords = {
  /** Fits a text, which is written for pools, to the space of the reader. */
  reword?(text: string): string;
};

export const asWritten = (text: string) => text;
