/** Phones take the compact layout. */
export type GuideLayout = 'mobile' | 'desktop';

export type GuidePageProps = {
  variant?: GuideLayout;
  /** The reader has seen the last lines. */
  onReachedPageEnd?(): void;
};
