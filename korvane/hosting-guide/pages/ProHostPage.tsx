/*
 * Presents ways for a host to go further: a gradient banner, a list of five offers with icons, and
 * a tinted marketing panel with overlapping portraits. ProHostPage hands its Banner to GuidePage
 * in place of the plain opening, and GuidePage calls it with the same title and intro. Offers and
 * their handlers are paired in one table, and GuideCta leaves out the button of an offer without a
 * handler. The page also reads `variant` itself to choose the marketing heading.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import avatar1 from '../../assets/hosting-guide/pro-avatar-1.jpg';
import avatar2 from '../../assets/hosting-guide/pro-avatar-2.jpg';
import avatar3 from '../../assets/hosting-guide/pro-avatar-3.jpg';
import megaphone from '../../assets/hosting-guide/pro-marketing.png';
import { hostingGuideProHost as copy } from '../../copy/hosting-guide/hostingGuideProHost';
import { Icon } from '../../icons/Icon';
import { Disc } from '../../layout/Disc';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { asWritten, type GuidePageProps, type GuideWords } from '../GuideLayout';
import { GuideCta } from '../pieces/GuideCta';
import { GuideHeading } from '../pieces/GuideHeading';
import { GuideObject } from '../pieces/GuideObject';
import { GuidePage, type OpeningProps } from '../pieces/GuidePage';
import { GuidePicture } from '../pieces/GuidePicture';
import { GuideTexts } from '../pieces/GuideTexts';

/**
 * Object.entries gives pairs such as ['avatar1', avatar1] in the order written, so the name can
 * serve as a stable React key and the order decides who stands leftmost.
 */
const TOP_HOSTS = Object.entries({ avatar1, avatar2, avatar3 });

/**
 * A missing handler removes one button; the icon and text of that offer stay.
 */
export type ProHostActions = {
  onLearnMorePhotographer?(): void;
  onPromoteListing?(): void;
  onPremiumAddOns?(): void;
  onPartnerLocalBusiness?(): void;
  onGoToProTab?(): void;
  onVisitMarketingGuide?(): void;
};

export function ProHostPage({
  onLearnMorePhotographer,
  onPromoteListing,
  onPremiumAddOns,
  onPartnerLocalBusiness,
  onGoToProTab,
  onVisitMarketingGuide,
  reword = asWritten,
  ...page
}: GuidePageProps & GuideWords & ProHostActions) {
  // `as const` keeps the icon names as literals instead of widening them to string, and keeps each
  // row a tuple so that the handler stays apart from the texts. Only the last body goes through
  // `reword`. Titles serve as keys, so they must differ.
  const items = [
    ['camera', copy.proPhotoTitle, copy.proPhotoBody, copy.proPhotoCta, onLearnMorePhotographer],
    ['rocket-launch', copy.proPromoteTitle, copy.proPromoteBody, copy.proPromoteCta, onPromoteListing],
    ['gift', copy.proAddonsTitle, copy.proAddonsBody, copy.proAddonsCta, onPremiumAddOns],
    ['storefront', copy.proPartnerTitle, copy.proPartnerBody, copy.proPartnerCta, onPartnerLocalBusiness],
    ['lock-open', copy.proUnlockTitle, reword(copy.proUnlockBody), copy.proUnlockCta, onGoToProTab],
  ] as const;

  // `variant` stays inside `page`, because GuidePage needs it too. Only the mobile marketing title
  // is reworded; the other variants show theirs as written. Portraits after the first get the
  // negative margin, and as later siblings they are drawn over the one before.
  return (
    <GuidePage {...page} title={copy.proTitle} intro={copy.proSubtitle} Opening={Banner}>
      <View style={styles.items}>
        <GuideHeading>{copy.proSectionTitle}</GuideHeading>
        {items.map(([icon, title, body, cta, onPress]) => (
          <View key={title} style={styles.item}>
            <Disc side={48} style={styles.disc}>
              <Icon name={icon} width={24} color="text-accent" />
            </Disc>
            <View style={styles.texts}>
              <GuideTexts size="xs" title={title} body={body} />
              <GuideCta onPress={onPress}>{cta}</GuideCta>
            </View>
          </View>
        ))}
      </View>

      <View style={styles.marketing}>
        <GuideObject source={megaphone} size={120} />
        <View style={styles.centred}>
          <GuideHeading centred>
            {page.variant === 'mobile' ? reword(copy.proMarketingTitleMobile) : copy.proMarketingTitle}
          </GuideHeading>
          <Typography color="text-secondary" style={styles.centredText}>
            {copy.proMarketingBody}
          </Typography>
        </View>
        <View style={styles.hosts}>
          {TOP_HOSTS.map(([name, avatar], index) => (
            <GuidePicture
              key={name}
              source={avatar}
              ratio="square"
              style={[styles.host, index > 0 && styles.overlapping]}
            />
          ))}
        </View>
        <GuideCta centred onTint onPress={onVisitMarketingGuide}>
          {copy.proMarketingCta}
        </GuideCta>
      </View>
    </GuidePage>
  );
}

/**
 * Kept at module level so that its identity is the same on every render; a component created
 * inside ProHostPage would be remounted each time. The gradient runs from the top left corner to
 * the bottom right.
 */
const Banner = ({ title, intro }: OpeningProps) => (
  <LinearGradient
    colors={[colors['accent-600'], colors['accent-950']]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={styles.banner}
  >
    <Icon name="seal-check-filled" width={40} color="yellow-500" />
    <GuideHeading size="xl" color="white">
      {title}
    </GuideHeading>
    <Typography color="text-on-inverse-secondary">{intro}</Typography>
  </LinearGradient>
);

/**
 * The portraits are 48 wide and overlap by 12, so three take 48 + 36 + 36 = 120. Their border has
 * the same colour as the marketing panel and looks like a gap between them; change both colours
 * together. The banner's `overflow` clips the gradient to the rounded corners.
 */
const styles = StyleSheet.create({
  banner: { gap: 12, padding: presets[4], borderRadius: radius.xl, overflow: 'hidden' },
  items: { gap: presets[5] },
  item: { flexDirection: 'row', gap: presets[3] },
  disc: { backgroundColor: colors['accent-100'] },
  texts: { flex: 1, gap: 12 },
  marketing: {
    alignItems: 'center',
    gap: presets[3],
    padding: presets[4],
    borderRadius: radius.xl,
    backgroundColor: colors['accent-50'],
  },
  centred: { gap: presets[1] },
  centredText: { textAlign: 'center' },
  hosts: { flexDirection: 'row' },
  host: {
    width: 48,
    borderRadius: radius.full,
    borderWidth: 3,
    borderColor: colors['accent-50'],
  },
  overlapping: { marginLeft: -12 },
});
