/*
 * Turns one entry of the slide configuration into a page within Layout. Badge, title and subtitle
 * come first, followed by whichever of the optional blocks the entry has: step cards, icon
 * bullets, emoji bullets and a message box. The listing's type only affects wording and step
 * cards, not which blocks appear.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { CentredText } from '@/components/text/CentredText';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingTypeName } from '@/core/enums/listing';
import { HostMembershipMessageCard } from './HostMembershipMessageCard';
import { Layout } from './Layout';
import { MembershipBetaBadge } from './MembershipBetaBadge';
import {
  MEMBERSHIP_SCREEN_CONFIGURATOR,
  type MembershipScreen,
  type MembershipScreenType,
} from './membershipScreens';
import { StepCard } from './StepCard';

/**
 * `onClose` is passed straight on to the close button in Layout.
 */
type Props = { screenType: MembershipScreenType; listingType: ListingTypeName; onClose(): void };

/** One slide on passes. */
export function MembershipScreenConfig({ screenType, listingType, onClose }: Props) {
  // The annotation gives the entry the general slide type, so the optional blocks can be checked
  // in the same way for every `screenType`.
  const slide: MembershipScreen = MEMBERSHIP_SCREEN_CONFIGURATOR[screenType];

  // The blocks are checked for presence, not length, so an empty list would still draw an empty
  // row and take up a gap. Steps are keyed by their hours and bullets by their text, so these must
  // be unique within a slide or React mixes the rows up. The emoji is hidden from screen readers,
  // which get the text beside it. Only the descriptions of emoji bullets pass through wordForSpace
  // here, so other texts appear as configured.
  return (
    <Layout graphic={slide.layoutGraphic} onClose={onClose}>
      <View style={styles.words}>
        {slide.isBeta && <MembershipBetaBadge />}
        <CentredText role="heading" preset="title-2">
          {slide.title}
        </CentredText>
        <CentredText color="secondary">{slide.subtitle}</CentredText>
      </View>

      {slide.items && (
        <View style={styles.steps}>
          {slide.items.map((step) => (
            <StepCard key={step.itemConfig.hours} step={step} listingType={listingType} />
          ))}
        </View>
      )}

      {slide.bullets && (
        <View style={styles.bullets}>
          {slide.bullets.items.map(({ icon, text }) => (
            <View key={text} style={styles.bullet}>
              <View style={styles.icon}>
                <LagunexSvg icon={icon} width={20} height={20} color={colors['accent-500']} />
              </View>
              <Text weight="semibold" style={styles.text}>
                {text}
              </Text>
            </View>
          ))}
        </View>
      )}

      {slide.emojiBullets && (
        <View style={styles.bullets}>
          {slide.emojiBullets.map(({ emoji, text, description }) => (
            <View key={text} style={styles.bullet}>
              <View style={styles.text}>
                <Text weight="bold">{text}</Text>
                <Text preset="caption" color="secondary">
                  {wordForSpace(description, listingType)}
                </Text>
              </View>
              <Text aria-hidden preset="title-2">
                {emoji}
              </Text>
            </View>
          ))}
        </View>
      )}

      {slide.detailsBox && (
        <HostMembershipMessageCard title={slide.detailsBox.title} message={slide.detailsBox.description} />
      )}
    </Layout>
  );
}

/**
 * `icon` is a circle, as its radius of 16 is half its side of 32; the 20 wide icon leaves 6 on
 * each side. `text` takes the free width, which moves an emoji to the far end of its row. The
 * steps wrap onto further lines where the width runs out.
 */
const styles = StyleSheet.create({
  words: { alignItems: 'center', gap: presets[2] },
  steps: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[4], paddingLeft: presets[1] },
  bullets: { alignSelf: 'stretch', gap: presets[3] },
  bullet: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  icon: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors['accent-100'],
  },
  text: { flex: 1, gap: 2 },
});
