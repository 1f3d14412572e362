import { BasicShareLink } from './BasicShareLink';
import type { ShareLinkLayoutProps } from './ShareLinkLayoutProps';
import { ShareLinkPanel } from './ShareLinkPanel';

type ShareLinkProps = ShareLinkLayoutProps & {
  showTitle?: boolean;
  /** "alternate" is the panel at its larger size. */
  variant?: 'basic' | 'alternate-mobile' | 'alternate';
  /** In the panels only: the basic layout copies by its whole row. */
  copyLinkButtonLabel?: string;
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
