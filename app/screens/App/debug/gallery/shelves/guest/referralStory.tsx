/*
 * Shows the invitation story from its parts to its posting: the gift card, the story preview and
 * the modal that shares it. The modal's demo passes `share`, which makes a real call to
 * Instagram's stories, so pressing through it on a device may leave the app.
 */
import { Button } from 'korvane';
import { useState } from 'react';
import { View } from 'react-native';
import { config } from '@/core/config';
import { type StoriesBackground, shareInstagramStories } from '@/core/share/shareInstagramStories';
import { PromoCard } from '@/domain/referrals/promo-card/PromoCard';
import { ReferralStoriesPreviewCard } from '@/domain/referrals/stories/ReferralStoriesPreviewCard';
import { ReferralStoriesShareModal } from '@/domain/referrals/stories/ReferralStoriesShareModal';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

/**
 * Used for both the modal and the attribution of the posted story, so the two can't drift apart.
 */
const LINK =
  'https://lagunex.test/referral?ref=MAYA10&r=g&utm_source=link&utm_medium=referral&utm_campaign=1';

/**
 * Resolves to whether the story went out by the direct way. Without a background there is nothing
 * to post, so it answers false and makes no call. If the call throws, the rejection reaches the
 * modal.
 */
async function share(background: StoriesBackground | null) {
  if (!background) return false;
  // Starts as true because only a fallback is reported; success has no callback.
  let isShared = true;
  const onFallback = () => {
    isShared = false;
  };
  // The flag is read after the await, so a fallback counts only if it is called before this
  // promise settles.
  await shareInstagramStories({ appId: config.FB_APP_ID, attributionURL: LINK, background, onFallback });
  return isShared;
}

export const referralStory: Exhibit[] = [
  {
    name: 'PromoCard',
    from: '@/domain/referrals/promo-card/PromoCard',
    use: 'The gift card of an invitation, with the amount that a friend gets.',
    Demo: GiftCards,
  },
  {
    name: 'ReferralStoriesPreviewCard',
    from: '@/domain/referrals/stories/ReferralStoriesPreviewCard',
    use: 'The story that invites a user’s friends, as it is shown and as it is posted.',
    Demo: Stories,
  },
  {
    name: 'ReferralStoriesShareModal',
    from: '@/domain/referrals/stories/ReferralStoriesShareModal',
    use: 'The way of that story to Instagram, with the link to add there.',
    Demo: StoryModal,
  },
];

/**
 * The amounts try three ways of writing: a whole 10, a four-digit 1250 and a fraction, 12.5. The
 * compact card gets no `containerWidth`.
 */
function GiftCards() {
  return (
    <>
      <Specimen caption="default">
        <PromoCard giftAmount={10} containerWidth={250} />
      </Specimen>
      <Specimen caption="variant stories, for the story’s sun" dark>
        <PromoCard variant="stories" giftAmount={1250} containerWidth={250} />
      </Specimen>
      <Specimen caption="compact" row>
        <PromoCard size="compact" giftAmount={12.5} />
      </Specimen>
    </>
  );
}

/**
 * Both sizes have the 9:16 shape of a story (225 / 400 = 90 / 160 = 0.5625), so only the scale and
 * the amount differ.
 */
function Stories() {
  return (
    <Specimen caption="A low preview closes up; one without an amount has no headline" row>
      <ReferralStoriesPreviewCard giftAmount={10} previewSize={{ width: 225, height: 400 }} />
      <ReferralStoriesPreviewCard giftAmount={0} previewSize={{ width: 90, height: 160 }} />
    </Specimen>
  );
}

/**
 * Copying answers true without touching the clipboard, so the modal goes on as if the link had
 * been copied.
 */
function StoryModal() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <Button onPress={() => setIsOpen(true)}>Share to your story</Button>
      <ReferralStoriesShareModal
        visible={isOpen}
        giftAmount={10}
        shareUrl={LINK}
        onCopyShareUrl={() => true}
        onClose={() => setIsOpen(false)}
        onExecuteStoriesShare={share}
      />
    </View>
  );
}
