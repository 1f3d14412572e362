/*
 * Shows the user's referral link as a QR code on a card at the bottom of the window. The outer
 * component decides whether there is anything to show and owns the backdrop, and the card inside
 * it draws the code and the offer. Amounts come from the invite context and the wording from the
 * offer texts; parts without a value are left out, while the code needs nothing but the link.
 * Whether the modal is open is the caller's state, so the backdrop and the close button just call
 * onClose.
 */
import { colors, evenLines, Icon, Touchable, Typography } from 'korvane';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, ModalView, moderateScale, verticalSpacing } from '@/components';
import { formatReferralPayoutAmount } from '@/domain/referrals/formatReferralPayoutAmount';
import { useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { isLowWindow } from '@/domain/referrals/isLowWindow';
import { useOfferTexts } from '@/domain/referrals/useOfferTexts';

type ReferralQrShareModalProps = {
  visible: boolean;
  /** What the code leads to. */
  shareUrl: string;
  onClose(): void;
};

/** The user's link as a code, for a friend who stands beside them. */
export function ReferralQrShareModal({ visible, shareUrl, onClose }: ReferralQrShareModalProps) {
  // ShareActionsRow mounts this modal even when the user has no link and then passes an empty
  // string. Returning here keeps QRCode from being asked to encode nothing.
  if (!shareUrl.trim()) return null;

  return (
    <ModalView
      isVisible={visible}
      animation="slideUp"
      accessibilityLabel="Your QR code"
      backdropColor={`${colors['blackAlpha-full']}99`}
      backdropLabel="Close the QR code"
      onBackdropPress={onClose}
      style={styles.frame}
    >
      <QrCard shareUrl={shareUrl} onClose={onClose} />
    </ModalView>
  );
}

/**
 * The hooks live in this inner component because the modal returns early without a link, and hooks
 * must not come after a conditional return.
 */
function QrCard({ shareUrl, onClose }: Pick<ReferralQrShareModalProps, 'shareUrl' | 'onClose'>) {
  const { bottom } = useSafeAreaInsets();
  const isLow = isLowWindow(useWindowDimensions());
  // The safe area is added to the spacing, not swapped for it, so the last line keeps its distance
  // from the edge on phones with and without a bottom inset.
  const paddingBottom = bottom + (isLow ? verticalSpacing.large : verticalSpacing.massive);
  const { isHostView, referredPayoutAmount } = useInviteFriendsV2();
  const offer = useOfferTexts(isHostView);
  // The default for gift applies only where the offer leaves it undefined: a payout of 12.5 then
  // reads $12.50. Reward and minimum have no default, so the gift can stand at the top while the
  // sentence that needs all three is left out.
  const { gift = formatReferralPayoutAmount(referredPayoutAmount), reward, minimum } = offer;

  return (
    <ScrollView
      bounces={false}
      style={styles.card}
      contentContainerStyle={[styles.content, isLow && styles.lowContent, { paddingBottom }]}
    >
      <View aria-hidden style={styles.picture}>
        <Image source={require('@/assets/referrals/qr-share-background.png')} style={styles.fill} />
      </View>
      <View style={styles.top}>
        <Touchable aria-label="Close" drawnHeight={CLOSE_SIZE} onPress={onClose} style={styles.close}>
          <Icon name="x" width={moderateScale(20)} color="black" />
        </Touchable>
        {gift && (
          <Typography weight="extrabold" color="white" fontSize={moderateScale(28)}>
            {gift}
          </Typography>
        )}
      </View>

      <View
        accessible
        role="img"
        aria-label="QR code of your link"
        style={[styles.code, isLow && styles.lowCode]}
      >
        <QRCode value={shareUrl} size={moderateScale(156)} />
      </View>

      <Typography
        role="heading"
        weight="extrabold"
        color="white"
        fontSize={moderateScale(32)}
        lineHeight={moderateScale(38)}
        style={styles.text}
      >
        {"A lil' cash for \nyour first splash"}
      </Typography>
      {gift && reward && minimum && (
        <Typography
          weight="semibold"
          color="text-on-inverse-secondary"
          textBreakStrategy="balanced"
          style={[styles.text, styles.terms, evenLines]}
        >
          {`Have a friend scan this QR code to get ${gift} off their first booking (over ${minimum}). You'll also receive ${reward}!`}
        </Typography>
      )}
    </ScrollView>
  );
}

const CLOSE_SIZE = moderateScale(36);
/**
 * The white square is larger than the code of 156 in it: (184 - 156) / 2 leaves 14 on each side
 * before scaling. Scanners need that light margin to find the code on the dark card.
 */
const CODE_SIZE = moderateScale(184);
const TOP_RADIUS = moderateScale(32);
/**
 * Width over height. At the card's full width of 430 the picture is about 706 high; being
 * absolutely placed, it adds nothing to the height of the content.
 */
const PICTURE_RATIO = 390 / 640;

const styles = StyleSheet.create({
  frame: { justifyContent: 'flex-end' },
  card: {
    flexGrow: 0,
    width: '100%',
    // A picture as wide as a tablet would leave no room for the code.
    maxWidth: 430,
    borderTopLeftRadius: TOP_RADIUS,
    borderTopRightRadius: TOP_RADIUS,
    backgroundColor: colors['accent-700'],
  },
  content: { alignItems: 'center', minHeight: moderateScale(560) },
  lowContent: { minHeight: moderateScale(500) },
  picture: { position: 'absolute', top: 0, width: '100%', aspectRatio: PICTURE_RATIO },
  fill: { width: '100%', height: '100%' },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    paddingTop: verticalSpacing.large,
    paddingHorizontal: horizontalSpacing.large,
  },
  close: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CLOSE_SIZE,
    height: CLOSE_SIZE,
    borderRadius: CLOSE_SIZE / 2,
    backgroundColor: colors.white,
  },
  code: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CODE_SIZE,
    height: CODE_SIZE,
    marginTop: moderateScale(176),
    marginBottom: verticalSpacing.large,
    borderRadius: moderateScale(20),
    backgroundColor: colors.white,
  },
  lowCode: { marginTop: moderateScale(148) },
  text: { textAlign: 'center', paddingHorizontal: horizontalSpacing.large },
  terms: { marginTop: verticalSpacing.small, opacity: 0.95 },
});
