import type { StyleProp, ViewStyle } from 'react-native';
import { BasicShareLink } from './BasicShareLink';
import { ShareLinkPanel } from './ShareLinkPanel';
import type { ShareItem } from './ShareLinkShareItem';

export type ShareLinkProps = {
  url: string;
  /** Copies the link and says so. */
  onCopy(): void;
  showTitle?: boolean;
  shareItems: readonly ShareItem[];
  /** Empty texts count as absent. */
  title?: string;
  subtitle?: string;
  bookingsText?: string;
  /** "alternate" is the panel at its larger size. */
  variant?: 'basic' | 'alternate-mobile' | 'alternate';
  /** In the panels only: the basic layout copies by its whole row. */
  copyLinkButtonLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/** One link, to copy or to send on. */
export function ShareLink({
  variant = 'basic',
  title,
  showTitle = true,
  copyLinkButtonLabel = 'Copy share link',
  ...rest
}: ShareLinkProps) {
  const shownTitle = showTitle ? title || 'Share my link' : undefined;

  if (variant === 'basic') return <BasicShareLink {...rest} title={shownTitle} />;
  return (
    <ShareLinkPanel
      {...rest}
      title={shownTitle}
      copyLabel={copyLinkButtonLabel}
      isCompact={variant === 'alternate-mobile'}
    />
  );
}
