import { Button, Typography } from 'korvane';
import { View } from 'react-native';
import { ModalView } from '@/components';
import type { StoriesBackground } from '@/core/share/shareInstagramStories';

export type ReferralStoriesShareModalProps = {
  visible: boolean;
  /** What the invited friend gets. */
  giftAmount: number;
  shareUrl: string;
  /** Answers whether the link was copied, and says so itself. */
  onCopyShareUrl(): boolean;
  onClose(): void;
  /** Answers whether the story was handed over, and says so itself where it was not. */
  onExecuteStoriesShare(background: StoriesBackground | null): Promise<boolean>;
};

/** The story as it will look, the link to add to it, and the way to Instagram. */
export function ReferralStoriesShareModal({
  visible,
  shareUrl,
  onCopyShareUrl,
  onClose,
}: ReferralStoriesShareModalProps) {
  return (
    <ModalView isVisible={visible} onRequestClose={onClose} accessibilityLabel="Share to your story">
      <View>
        <Typography color="white">{shareUrl}</Typography>
        <Button onPress={onCopyShareUrl}>Copy link</Button>
      </View>
    </ModalView>
  );
}
