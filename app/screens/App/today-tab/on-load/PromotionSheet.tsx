/*
 * Presents a bottom sheet that tells of an unlocked referral promotion and offers ways to share
 * it. Once the turn has come, an effect opens the sheet through its handle, takes the pending
 * booking out of storage and reports it to analytics. However it is dismissed, the sheet ends in
 * finish, which marks the popup as seen and gives the turn back to the queue. The amounts come
 * from one hook and go both into the texts and, by context, to the share buttons.
 */
import { colors, evenLines, Icon, radius, Touchable, Typography } from 'korvane';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  horizontalSpacing,
  moderateScale,
  type SheetHandle,
  StrokeGlyphIcon,
  verticalSpacing,
} from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import type { QueuedSheetProps } from '@/components/sheet/queue/SheetQueue';
import { useTurn } from '@/components/sheet/queue/useTurn';
import { SegmentService } from '@/core/analytics/SegmentService';
import { PopupNames } from '@/core/popups/PopupNames';
import { useSeePopup } from '@/core/popups/useSeePopup';
import { InviteFriendsV2Provider } from '@/domain/referrals/InviteFriendsV2Context';
import { isLowWindow } from '@/domain/referrals/isLowWindow';
import { PromoCard } from '@/domain/referrals/promo-card/PromoCard';
import { consumePendingPromotionBookingId } from '@/domain/referrals/promotionUnlockedSheet';
import { ShareActionsRow } from '@/domain/referrals/share/ShareActionsRow';
import { useOfferTexts } from '@/domain/referrals/useOfferTexts';

/**
 * The pending booking is stored per user, so the sheet can be rendered only for a known userId.
 */
export type PromotionSheetProps = QueuedSheetProps & { userId: string; isHostView: boolean };

export function PromotionSheet({ userId, isHostView, onDismiss }: PromotionSheetProps) {
  // The sheet is rendered from the start, before the turn has come, because it is opened through
  // this handle. Were it rendered later than the effect below, present() would be skipped
  // silently.
  const sheet = useRef<SheetHandle>(null);
  const window = useWindowDimensions();
  const isLow = isLowWindow(window);
  const { bottom } = useSafeAreaInsets();
  const { setPopupValue } = useSeePopup();
  // The gift, reward and minimum are texts ready for display, such as $15 or $22.50, while
  // giftAmount is the bare number.
  const { giftAmount, gift, reward, minimum } = useOfferTexts(isHostView);

  // Presents first, so that the sheet does not wait for storage. Reading the booking also removes
  // it, which is why that happens here and not in the check that decides whether to show the
  // sheet: a sheet that never opens leaves the booking for a later start. The event goes out even
  // if no booking is pending.
  const open = useEffectEvent(async () => {
    sheet.current?.present();
    const bookingId = (await consumePendingPromotionBookingId(userId)) ?? '';
    SegmentService.client?.userReceivedPostBookingInvite({ bookingId, isLoggedIn: true });
  });
  // The guest may have moved on while this script was on its way.
  const isTurn = useTurn(true, onDismiss);
  // Runs again only when isTurn changes, so a rerender while the sheet is open neither presents it
  // again nor reports a second event.
  useEffect(() => {
    if (isTurn) void open();
  }, [isTurn]);

  // The close button does not call this itself. It dismisses the sheet, and the sheet's onDismiss
  // leads here, so the popup is marked once and on closing, not on showing.
  function finish() {
    // If this fails, the sheet only comes once more.
    setPopupValue(PopupNames.GUEST_REFERRAL).catch(() => {});
    // Does not wait for the answer above, so a silent server cannot hold up the sheets that
    // follow.
    onDismiss();
  }

  // Reaches ShareActionsRow through the provider, not through props. An unknown gift amount is
  // passed on as 0.
  const invites = {
    inviteFriends: () => {},
    inviteHosts: () => {},
    inviteMode: 'friends' as const,
    isHostView,
    isUnlocked: true,
    referredPayoutAmount: giftAmount ?? 0,
  };

  return (
    <CustomSheet
      sheetRef={sheet}
      accessibilityLabel="Promotion unlocked"
      hideHandle
      hideSpacing
      backdropPressBehavior="close"
      onDismiss={finish}
    >
      <View
        style={[
          styles.content,
          isLow && styles.lowContent,
          { paddingBottom: bottom + (isLow ? verticalSpacing.massive : verticalSpacing.large) },
        ]}
      >
        <Image
          aria-hidden
          source={require('@/assets/referrals/hero-background.png')}
          resizeMode="cover"
          fadeDuration={0}
          style={styles.pool}
        />
        <Touchable
          aria-label="Close"
          drawnHeight={DISC}
          onPress={() => sheet.current?.dismiss()}
          style={styles.close}
        >
          <StrokeGlyphIcon name="x" size={moderateScale(20)} color={colors['blackAlpha-full']} />
        </Touchable>
        <PromoCard giftAmount={giftAmount} />
        <View style={styles.badge}>
          <Icon name="lock-open" width={16} height={16} color="white" />
          <Typography size="sm" weight="bold" color="white" letterSpacing={0.5}>
            PROMOTION UNLOCKED!
          </Typography>
        </View>
        <Typography
          role="heading"
          variant="title"
          size="lg"
          weight="extrabold"
          color="text-on-inverse-primary"
          fontSize={Math.min(HEADLINE_SIZE, window.width * HEADLINE_SHARE)}
          textBreakStrategy="balanced"
          maxFontSizeMultiplier={1.3}
          style={[styles.headline, isLow && styles.lowHeadline, evenLines]}
        >
          {`Gift a friend ${gift}\nEarn ${reward} each time.`}
        </Typography>
        <Typography
          weight="semibold"
          color="white"
          fontSize={16}
          textBreakStrategy="balanced"
          style={[styles.terms, isLow && styles.lowTerms, evenLines]}
        >
          {`Gift a friend ${gift} off their first booking (over ${minimum}). ` +
            `You'll get ${reward} after their reservation is complete.`}
        </Typography>
        <InviteFriendsV2Provider value={invites}>
          <ShareActionsRow compact={isLow} />
        </InviteFriendsV2Provider>
      </View>
    </CustomSheet>
  );
}

/**
 * Upper limit of the headline's size, reached in windows from about 391 wide. At 360 the share
 * gives 360 × 0.087, about 31.
 */
const HEADLINE_SIZE = 34;
/** Share of the window's width, so that each sentence stays on one line. */
const HEADLINE_SHARE = 0.087;

/**
 * Serves as width, height and, halved, as corner radius, so the button stays a circle at whatever
 * size the scaling yields.
 */
const DISC = moderateScale(36);

/**
 * The picture takes its height from its width: a sheet 390 wide gives about 845. What exceeds the
 * sheet is cut off by the content's hidden overflow, and minHeight covers a sheet that is taller
 * than that.
 */
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: colors['background-accent'],
    paddingTop: verticalSpacing.medium,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  lowContent: { paddingTop: verticalSpacing.small },
  // The picture begins at the top, whatever the sheet's height: the sun lies behind the card.
  pool: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 'auto',
    right: 0,
    height: 'auto',
    minHeight: '100%',
    aspectRatio: 260 / 563,
  },
  close: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    backgroundColor: colors.white,
  },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: horizontalSpacing.small,
    marginTop: verticalSpacing.small,
    paddingHorizontal: horizontalSpacing.medium,
    paddingVertical: verticalSpacing.small,
    borderRadius: radius.full,
    backgroundColor: colors['whiteAlpha-20'],
  },
  headline: { marginTop: verticalSpacing.medium, textAlign: 'center' },
  lowHeadline: { marginTop: verticalSpacing.small },
  terms: { marginTop: verticalSpacing.small, textAlign: 'center', opacity: 0.9 },
  lowTerms: { marginTop: verticalSpacing.tiny },
});
