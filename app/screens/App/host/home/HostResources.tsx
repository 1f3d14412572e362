/*
 * Closes the host's home with three ways to help, laid out by `HostShortcuts`. Two open a web page
 * inside the app, and the third calls back to the caller, who decides how support is reached.
 */
import Binoculars from '@phosphor-icons/core/assets/duotone/binoculars-duotone.svg';
import CalendarDots from '@phosphor-icons/core/assets/duotone/calendar-dots-duotone.svg';
import { LagunexIcons, useAppNavigation } from '@/components';
import { config } from '@/core/config';
import { ZENDESK_HOSTS } from '@/core/constants';
import { HostShortcuts } from './HostShortcuts';

/** Where a host finds help: the end of the host's home. */
export function HostResources({ onContactSupport }: { onContactSupport(): void }) {
  const { navigate } = useAppNavigation();
  // The pages share one route and differ only in `url`.
  const open = (url: string) => navigate('WebViewComponent', { url });

  return (
    <HostShortcuts
      title="Host resources"
      shortcuts={[
        { label: 'Articles and videos', Picture: Binoculars, onPress: () => open(ZENDESK_HOSTS) },
        { label: 'Upcoming webinars', Picture: CalendarDots, onPress: () => open(config.WEBINARS_URL) },
        { label: 'Contact Support', Picture: LagunexIcons.Duckie, onPress: onContactSupport },
      ]}
    />
  );
}
