import { ModalView } from '@/components';
import { StoryPage, type StoryPageProps } from './StoryPage';

type ReferralStoriesShareModalProps = StoryPageProps;

/** The story as it will look, the link to add to it, and the way to Instagram. */
export function ReferralStoriesShareModal(props: ReferralStoriesShareModalProps) {
  return (
    <ModalView
      isVisible={props.visible}
      animation="slideUp"
      accessibilityLabel="Share to your story"
      onRequestClose={props.onClose}
    >
      <StoryPage {...props} />
    </ModalView>
  );
}
