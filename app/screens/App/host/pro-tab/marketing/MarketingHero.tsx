/*
 * Shows a listing's share link as a QR code, with a heading and a row of ways to share it. The
 * link is tagged once, and that same link is drawn, copied and sent, so they can't drift apart.
 * The drawn code is kept in a ref, which the share hook reads when the host presses to share the
 * code.
 */
import { colors, presets, proTabMarketing, radius, ShareLink, shadows, Typography } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import type { Svg } from 'react-native-svg';
import { horizontalSpacing } from '@/components';
import { buildMarketingShareLinkItems } from '@/domain/hosting/sharing/buildMarketingShareLinkItems';
import { withListingShareUtm } from '@/domain/hosting/sharing/withListingShareUtm';
import type { ProMarketing } from '@/screens/App/host/pro-tab/getProTab';
import { useMarketingShare } from './useMarketingShare';

const copy = proTabMarketing.marketing.promoteSection;

type Props = {
  shareInfo: NonNullable<ProMarketing['share']>;
  title?: string | null;
  subtitle?: string | null;
  listingId: string;
};

/** A listing's direct link: to scan, to copy and to send on. */
export function MarketingHero({ shareInfo, title, subtitle, listingId }: Props) {
  // Filled by the QR code once it is drawn. A ref will do, as nothing on the screen depends on it.
  const code = useRef<Svg>(null);
  const link = withListingShareUtm(shareInfo.link ?? '', listingId);
  // Copying is a prop of its own on ShareLink, while the other handlers are matched to the cards.
  const { onCopy, ...handlers } = useMarketingShare({ link, coverImage: shareInfo.coverImage, code });

  return (
    <View style={styles.hero}>
      <View accessible role="img" aria-label="QR code of your link" style={styles.code}>
        <QRCode
          value={link}
          size={CODE_SIZE}
          quietZone={QUIET_ZONE}
          color="#000000"
          backgroundColor="#FFFFFF"
          getRef={(svg) => {
            code.current = svg;
          }}
        />
      </View>
      <Typography role="heading" variant="title" weight="extrabold" fontSize={32} style={styles.centred}>
        {title ?? copy.title}
      </Typography>
      <Typography color="text-secondary" style={styles.centred}>
        {subtitle ?? copy.description}
      </Typography>
      <ShareLink
        showTitle={false}
        url={link}
        onCopy={onCopy}
        subtitle={shareInfo.subtitle ?? undefined}
        bookingsText={shareInfo.directBookings ?? undefined}
        shareItems={buildMarketingShareLinkItems(shareInfo.cards, handlers)}
        style={styles.share}
      />
    </View>
  );
}

/**
 * Fills the white box exactly: 212 and a padding of 9 on both sides make its 230. Change these
 * sizes together.
 */
const CODE_SIZE = 212;
/** White around the code, without which a shared picture of it can't be scanned. */
const QUIET_ZONE = 14;

const styles = StyleSheet.create({
  hero: { alignItems: 'center', gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  code: {
    width: 230,
    height: 230,
    padding: 9,
    borderRadius: radius.xl,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  centred: { textAlign: 'center' },
  share: { marginTop: presets[2] },
});
