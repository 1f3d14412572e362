import { StyleSheet, View } from 'react-native';
import pricingPicture from '../../assets/hosting-guide/pricing-overlay.jpg';
import { hostingGuidePricing as copy } from '../../copy/hosting-guide/hostingGuidePricing';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import type { GuidePageProps } from '../GuideLayout';
import { GuideCta } from '../pieces/GuideCta';
import { GuideHeading } from '../pieces/GuideHeading';
import { GuidePage } from '../pieces/GuidePage';
import { GuidePicture } from '../pieces/GuidePicture';
import { GuideTexts } from '../pieces/GuideTexts';
import { PriceTier } from '../pieces/PriceTier';

export type PricingActions = {
  onGoToPricing?(): void;
  onBrowseLocalPools?(): void;
  onAskVexta?(): void;
  onSetAdvancedPricing?(): void;
};

export function PricingPage({
  onGoToPricing,
  onBrowseLocalPools,
  onAskVexta,
  onSetAdvancedPricing,
  ...page
}: GuidePageProps & PricingActions) {
  const tips = [
    [copy.pricingTip1Title, copy.pricingTip1Body, copy.pricingTip1Cta, onGoToPricing],
    [copy.pricingTip2Title, copy.pricingTip2Body, copy.pricingTip2Cta, onBrowseLocalPools],
    [copy.pricingTip3Title, copy.pricingTip3Body, copy.pricingTip3Cta, onAskVexta],
    [copy.pricingTip4Title, copy.pricingTip4Body, copy.pricingTip4Cta, onSetAdvancedPricing],
  ] as const;

  return (
    <GuidePage {...page} title={copy.pricingTitle} intro={copy.pricingIntro}>
      <View style={styles.slow}>
        <GuidePicture source={pricingPicture}>
          <View style={styles.first}>
            <PriceTier
              guests={copy.pricingOverlayTier1Guests}
              rate={copy.pricingOverlayTier1Rate}
              finalRate={copy.pricingOverlayTier1FinalRate}
              delay={600}
            />
          </View>
          <View style={styles.second}>
            <PriceTier
              guests={copy.pricingOverlayGuests}
              rate={copy.pricingOverlayRate}
              finalRate={copy.pricingOverlayTier2FinalRate}
              delay={900}
            />
          </View>
        </GuidePicture>
        <GuideTexts size="base" title={copy.pricingSlowTitle} body={copy.pricingSlowBody} />
      </View>

      <View>
        <GuideHeading>{copy.pricingTipsTitle}</GuideHeading>
        {tips.map(([title, body, cta, onPress], index) => (
          <View key={title} style={[styles.tip, index > 0 && styles.ruled]}>
            <Typography
              aria-hidden
              variant="title"
              size="xl"
              weight="extrabold"
              color="accent-400"
              style={styles.number}
            >
              {index + 1}
            </Typography>
            <View style={styles.texts}>
              <GuideTexts size="xs" title={title} body={body} />
              <GuideCta onPress={onPress}>{cta}</GuideCta>
            </View>
          </View>
        ))}
      </View>
    </GuidePage>
  );
}

const styles = StyleSheet.create({
  slow: { gap: presets[3] },
  first: { position: 'absolute', left: 12, top: 12 },
  second: { position: 'absolute', right: 12, bottom: 12 },
  tip: { flexDirection: 'row', gap: presets[3], paddingVertical: presets[4] },
  ruled: { borderTopWidth: 1, borderColor: colors['border-secondary'] },
  number: { minWidth: 24, marginTop: -presets[2] },
  texts: { flex: 1, gap: presets[3] },
});
