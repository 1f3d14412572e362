/*
 * Draws three shortcuts at the end of the host's home: two open a page in the app's web view, and
 * the third opens the contact modal. That modal is drawn beside the shortcuts and takes its state
 * from `useGetInTouchModal`.
 */
import Binoculars from '@phosphor-icons/core/assets/duotone/binoculars-duotone.svg';
import CalendarDots from '@phosphor-icons/core/assets/duotone/calendar-dots-duotone.svg';
import { LagunexIcons, useAppNavigation } from '@/components';
import { config } from '@/core/config';
import { ZENDESK_HOSTS } from '@/core/constants';
import { GetInTouch } from '@/screens/App/support/GetInTouch';
import { useGetInTouchModal } from '@/screens/App/support/useGetInTouchModal';
import { HostShortcuts } from './HostShortcuts';

/** Where a host finds help: the end of the host's home. */
export function HostResources() {
  const { navigate } = useAppNavigation();
  // What is not named here goes to `GetInTouch` unchanged, so a field added to the hook's result
  // reaches that component as a prop. The props written after the spread win over fields of the
  // same name.
  const { openModal, closeModal, refetchContactOptions, ...modal } = useGetInTouchModal();
  const open = (url: string) => navigate('WebViewComponent', { url });

  return (
    <>
      <HostShortcuts
        title="Host resources"
        shortcuts={[
          { label: 'Articles and videos', Picture: Binoculars, onPress: () => open(ZENDESK_HOSTS) },
          { label: 'Upcoming webinars', Picture: CalendarDots, onPress: () => open(config.WEBINARS_URL) },
          { label: 'Contact Support', Picture: LagunexIcons.Duckie, onPress: openModal },
        ]}
      />
      <GetInTouch {...modal} title="Contact us" onRetryFetch={refetchContactOptions} onDismiss={closeModal} />
    </>
  );
}
