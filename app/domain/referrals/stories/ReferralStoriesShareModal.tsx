/*
 * Shows the referral story, lets the user copy the link and hands a picture of the story over for
 * Instagram. The main button opens a reminder; continuing from there copies the link and starts
 * the share, which waits for the pictures, captures a hidden full-size copy and falls back to the
 * plain background. The visible preview is a separate card that is sized to the room left on the
 * page. The hidden card reports its loaded pictures through a ref, which the waiting share polls.
 * Closing the modal makes a running share stop at its next check.
 */
import { Button, colors, presets, radius, Touchable, Typography } from 'korvane';
import { type Ref, useRef, useState } from 'react';
import { type LayoutChangeEvent, PixelRatio, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomToast, LagunexSvg, ModalView, moderateScale, useSubmit } from '@/components';
import { delay } from '@/core/delay';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import type { StoriesBackground } from '@/core/share/shareInstagramStories';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { captureReferralStoriesPreviewImage } from './captureReferralStoriesPreviewImage';
import { LinkStickerReminder } from './LinkStickerReminder';
import { prepareReferralStoriesBackgroundImage } from './prepareReferralStoriesBackgroundImage';
import { ReferralStoriesPreviewCard } from './ReferralStoriesPreviewCard';
import {
  getReferralStoriesPreviewDimensions,
  REFERRAL_STORIES_EXPORT_HEIGHT,
  REFERRAL_STORIES_EXPORT_WIDTH,
  type StoriesPreviewSize,
} from './referralStoriesSizes';

/**
 * The same props serve the modal and its page; visible reaches the page too, so that it can tell
 * when it is leaving.
 */
type Props = {
  visible: boolean;
  /** What the invited friend gets. */
  giftAmount: number;
  /**
   * Shown as text in the footer; copying it is left to onCopyShareUrl.
   */
  shareUrl: string;
  /** Answers whether the link was copied, and says so itself. */
  onCopyShareUrl(): boolean;
  onClose(): void;
  /** Answers whether the story was handed over, and says so itself where it was not. */
  onExecuteStoriesShare(background: StoriesBackground | null): Promise<boolean>;
};

/** The story as it will look, the link to add to it, and the way to Instagram. */
export function ReferralStoriesShareModal(props: Props) {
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

/** The modal mounts it anew each time it opens. */
function StoryPage({ visible, giftAmount, shareUrl, onCopyShareUrl, onClose, onExecuteStoriesShare }: Props) {
  const insets = useSafeAreaInsets();
  // Undefined until the first layout, and no preview is drawn before that.
  const [previewSize, setPreviewSize] = useState<StoriesPreviewSize>();
  const [isReminded, setIsReminded] = useState(false);
  const story = useRef<View>(null);
  // The amount for which the hidden card last reported its pictures. A ref lets the running wait
  // see a later report, where state would stay as it was at the press. Keeping the amount instead
  // of a flag means that pictures loaded for 0 do not count for a story about 15.
  const readyAmount = useRef<number>(undefined);
  // Once the modal closes, whatever is on its way must open nothing any more.
  const request = useLatestRequest(visible ? 'open' : 'leaving');

  const [share, isSharing] = useSubmit(async () => {
    const isLate = request.begin();
    // isLate ends the wait as well, so a closed modal is noticed within one look and not after six
    // seconds.
    await waitForAssetsReady(() => readyAmount.current === giftAmount || isLate());
    // Loaded pictures still have to be drawn, so the capture waits for a frame.
    await waitForNextFrame();
    // The modal can close during any of these awaits, so the check is repeated after each slow
    // step.
    if (isLate()) return;
    const picture = await captureReferralStoriesPreviewImage(story);
    if (isLate()) return;
    // The plain background is prepared only when the capture gave null. It can be null as well,
    // which onExecuteStoriesShare accepts.
    const background = picture ?? (await prepareReferralStoriesBackgroundImage());
    if (isLate()) return;
    const isShared = await onExecuteStoriesShare(background);
    // A story that was not handed over leaves the modal open for another try. If the user has
    // closed it meanwhile, onClose is not called a second time.
    if (isShared && !isLate()) onClose();
  });

  function remind() {
    // An amount of 0 stops here, before the reminder: the story would have no gift to name.
    if (giftAmount) return setIsReminded(true);
    const text1 = 'Your friend’s gift isn’t ready yet. Please try again in a moment.';
    showToast({ type: ToastTypes.ERROR, text1, position: 'bottom' });
  }

  function post() {
    setIsReminded(false);
    // The link has to be copied before Instagram opens, because the user adds it to the story
    // there. If copying fails, nothing is shared.
    if (onCopyShareUrl()) share();
  }

  // Measures the room between header and footer, so the preview follows the real layout and not an
  // estimate from the window. The side padding is taken off twice, once for each edge.
  function fitPreview({ nativeEvent: { layout } }: LayoutChangeEvent) {
    setPreviewSize(
      getReferralStoriesPreviewDimensions({
        availableHeight: layout.height,
        maxWidth: layout.width - 2 * presets[4],
      }),
    );
  }

  return (
    <>
      <StatusBar barStyle="light-content" />
      <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom + presets[3] }]}>
        <StoryExport
          ref={story}
          giftAmount={giftAmount}
          onAssetsLoaded={() => {
            // Writing to the ref draws nothing anew; the wait finds the value at its next look.
            readyAmount.current = giftAmount;
          }}
        />
        <View style={styles.header}>
          <Touchable aria-label="Close" drawnHeight={CLOSE_SIDE} onPress={onClose} style={styles.close}>
            <LagunexSvg icon="Close" width={20} height={20} color="white" />
          </Touchable>
          <Typography role="heading" variant="title" size="xs" color="white" style={styles.title}>
            Share to your story
          </Typography>
          <View style={styles.counterweight} />
        </View>

        <View onLayout={fitPreview} style={styles.preview}>
          {previewSize && <ReferralStoriesPreviewCard giftAmount={giftAmount} previewSize={previewSize} />}
          {/* The app's own host lies below this window. Here its toasts leave the buttons free. */}
          <CustomToast />
        </View>

        <View style={styles.footer}>
          <Typography size="sm" color="text-on-inverse-secondary" style={styles.caption}>
            Friends claim their gift with your link.
          </Typography>
          <View style={styles.link}>
            <Touchable aria-label="Copy referral link" onPress={onCopyShareUrl} style={styles.address}>
              <Typography size="xs" color="text-secondary" numberOfLines={3}>
                {shareUrl}
              </Typography>
            </Touchable>
            <Button size="sm" buttonStyle="capsule" variant="primary" onPress={onCopyShareUrl}>
              Copy link
            </Button>
          </View>
          <Button size="xl" buttonStyle="capsule" fullWidth disabled={isSharing} onPress={remind}>
            {isSharing ? 'Preparing your story…' : 'Share to Instagram'}
          </Button>
        </View>
      </View>
      <LinkStickerReminder
        visible={visible && isReminded}
        onClose={() => setIsReminded(false)}
        onContinue={post}
      />
    </>
  );
}

/**
 * Used for both sides of the close button, for half its radius, which makes it a circle, and for
 * the empty counterweight that keeps the title centred.
 */
const CLOSE_SIDE = moderateScale(36);

const LOOK_EVERY_MS = 100;

const waitForNextFrame = () => new Promise<void>((resolve) => requestAnimationFrame(() => resolve()));

/** Goes on without the pictures that take longer than the limit. */
async function waitForAssetsReady(areReady: () => boolean, limitMs = 6000) {
  // The condition is looked at before the first delay, so pictures that are already there cost no
  // time. With the default limit a wait ends after about 6000 ms, or up to one interval later, and
  // it resolves either way: the caller is not told which.
  const end = Date.now() + limitMs;
  while (!areReady() && Date.now() < end) await delay(LOOK_EVERY_MS);
}

type StoryExportProps = {
  /** The view to capture. */
  ref: Ref<View>;
  giftAmount: number;
  onAssetsLoaded(): void;
};

/** The story in full size, drawn where nobody sees it. */
function StoryExport({ ref, giftAmount, onAssetsLoaded }: StoryExportProps) {
  // A capture holds each of its view's pixels in memory: as many as the picture has, not nine times as many.
  const scale = 1 / PixelRatio.get();
  // At a pixel ratio of 3 this is 360 × 640 points, which are 1080 × 1920 pixels. The story inside
  // is laid out at 1080 × 1920 points and shrunk to a third to fill it.
  const captured = {
    width: REFERRAL_STORIES_EXPORT_WIDTH * scale,
    height: REFERRAL_STORIES_EXPORT_HEIGHT * scale,
  };

  // What hides it stays outside of the captured view, which would be captured hidden.
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.hidden}>
      <View ref={ref} collapsable={false} style={captured}>
        <View collapsable={false} style={[styles.story, { transform: [{ scale }] }]}>
          <ReferralStoriesPreviewCard
            layout="export"
            giftAmount={giftAmount}
            onAssetsLoaded={onAssetsLoaded}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The hidden story lies 1920 + 100 points above the page. Its transform starts at the top left
 * because shrinking around the centre would move it out of the captured box: at a third, it would
 * cover 360 to 720 across, while the box ends at 360.
 */
const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', backgroundColor: colors['blackAlpha-full'] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: presets[4],
    paddingVertical: presets[2],
  },
  close: {
    width: CLOSE_SIDE,
    height: CLOSE_SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CLOSE_SIDE / 2,
    backgroundColor: colors['whiteAlpha-20'],
  },
  title: { flex: 1, textAlign: 'center' },
  counterweight: { width: CLOSE_SIDE },
  preview: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  footer: { alignItems: 'center', gap: presets[3], paddingTop: presets[3], paddingHorizontal: presets[4] },
  caption: { textAlign: 'center' },
  link: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingRight: presets[2],
    borderRadius: radius.lg,
    backgroundColor: colors['neutralLight-200'],
  },
  address: {
    flex: 1,
    minHeight: 56,
    justifyContent: 'center',
    paddingLeft: presets[3],
    paddingVertical: presets[2],
  },
  hidden: {
    position: 'absolute',
    left: 0,
    top: -REFERRAL_STORIES_EXPORT_HEIGHT - 100,
    opacity: 0,
    pointerEvents: 'none',
  },
  story: {
    width: REFERRAL_STORIES_EXPORT_WIDTH,
    height: REFERRAL_STORIES_EXPORT_HEIGHT,
    transformOrigin: 'top left',
  },
});
