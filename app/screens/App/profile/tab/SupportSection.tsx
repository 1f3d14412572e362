/*
 * Lists the two ways to reach the company: a contact modal and a web form for ideas. The modal is
 * a child of the section, and the first row opens it through the hook that also holds its state.
 */
import { config } from '@/core/config';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { GetInTouch } from '@/screens/App/support/GetInTouch';
import { useGetInTouchModal } from '@/screens/App/support/useGetInTouchModal';
import { Section } from './Section';

/**
 * Needs no hook, since `RootNavigation` works outside components.
 */
const pitchIdea = () => RootNavigation.navigate('WebViewComponent', { url: config.IDEA_FORM_URL });

export function SupportSection({ hideSeparator }: { hideSeparator: boolean }) {
  const { openModal, closeModal, refetchContactOptions, ...modal } = useGetInTouchModal();

  return (
    <Section
      title="Support"
      hideSeparator={hideSeparator}
      rows={[
        { title: 'Contact support', icon: 'Duckie', testID: 'contactSupport', onPress: openModal },
        { title: 'Pitch the CEO an idea', testID: 'pitchIdea', onPress: pitchIdea },
      ]}
    >
      <GetInTouch
        {...modal}
        title="Get in touch"
        onRetryFetch={refetchContactOptions}
        onDismiss={closeModal}
      />
    </Section>
  );
}
