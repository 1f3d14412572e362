/*
 * Draws the scrolling part of the offer sheet: a gradient with a fixed close button and, scrolling
 * beneath it, the card's picture, the title, an early bird box, the benefits and the option cards.
 * The selection belongs to the parent: selectedVersion comes in as a prop, picks the copy that
 * fills the texts, and a press on an option only calls onSelectVersion. Nothing changes on screen
 * until the parent passes the new version back.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import PassCard from '../assets/passes/summer-pass-card-hd.svg';
import { IconButton } from '../controls/IconButton';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import { presets } from '../presets';
import { evenLines } from '../text/evenLines';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { TYPE_SCALE } from '../tokens/typeScale';
import {
  type EarlyBirdSpecialCopy,
  getShownCopy,
  type SummerPassCopy,
  type SummerPassSelection,
  type SummerPassVersion,
} from './SummerPassCopy';

export type SummerPassContentProps = SummerPassSelection & {
  onSelectVersion: (version: SummerPassVersion) => void;
  /**
   * The close button is drawn even without this handler; a press then does nothing.
   */
  onClose?: () => void;
  /** The space above the card's picture; the close button moves with it. */
  paddingTopOverride?: number;
  /** The space under the card's picture. */
  imageMarginBottomOverride?: number;
  /** For a window that is too low for the card's picture: the title takes its place, beside the close button. */
  hidesImage?: boolean;
};

/**
 * Supplies the picture as a ready element, so the component below handles only its place and
 * whether it is shown.
 */
export function SummerPassContent(props: SummerPassContentProps) {
  return <SummerPassScrollContent {...props} illustration={<PassCard width={162} height={113} />} />;
}

/**
 * The two overrides are numbers that replace a default, not additions to it: 60 above the picture
 * and 28 below it when left out.
 */
function SummerPassScrollContent({
  illustration,
  passCopy,
  monthlyCopy,
  selectedVersion,
  onSelectVersion,
  onClose,
  paddingTopOverride: paddingTop = 60,
  imageMarginBottomOverride: marginBottom = 28,
  hidesImage = false,
}: SummerPassContentProps & { illustration: ReactNode }) {
  // Undefined when the selected version is not on offer; the gradient, the close button and the
  // picture are then still drawn, but no texts or options.
  const copy = getShownCopy({ selectedVersion, passCopy, monthlyCopy });

  // The close button sits 14 higher than the content's top edge but never nearer than 16 to the
  // top: a paddingTop of 60 puts it at 46, one of 20 at 16 rather than 6. It stands outside the
  // scroll view so that it stays put. The option cards need both copies, as a single version
  // leaves nothing to choose.
  return (
    <LinearGradient
      colors={[colors['pass-scroll-gradient-start'], colors['pass-scroll-gradient-end']]}
      locations={[0.2815, 0.8087]}
      style={styles.area}
    >
      <IconButton
        icon="x"
        variant="secondary"
        size="xs"
        iconColor="whiteAlpha-full"
        accessibilityLabel="Close"
        onPress={() => onClose?.()}
        style={[styles.close, { top: Math.max(paddingTop - 14, 16) }]}
      />
      <ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop }]}
      >
        {!hidesImage && (
          <View aria-hidden style={[styles.illustration, { marginBottom }]}>
            {illustration}
          </View>
        )}
        {copy && (
          <View style={styles.offer}>
            <Typography
              role="heading"
              variant="title"
              size="lg"
              weight="bold"
              color="text-on-inverse-primary"
              style={[styles.title, hidesImage && styles.titleBesideClose, evenLines]}
            >
              {copy.modalTitle}
            </Typography>
            {copy.earlyBirdSpecial && <EarlyBirdSpecial {...copy.earlyBirdSpecial} />}
            <SummerPassBenefits benefitsText={copy.benefitsText} perks={copy.perks} />
            {passCopy && monthlyCopy && (
              <View role="radiogroup" style={styles.options}>
                <SummerPassOption
                  copy={passCopy}
                  isSelected={selectedVersion === 'summer'}
                  onSelect={() => onSelectVersion('summer')}
                />
                <SummerPassOption
                  copy={monthlyCopy}
                  isSelected={selectedVersion === 'monthly'}
                  onSelect={() => onSelectVersion('monthly')}
                />
              </View>
            )}
          </View>
        )}
      </ScrollView>
    </LinearGradient>
  );
}

/**
 * Takes its number bare and adds the sign itself: percentOff 25 becomes "25% off". The emoji says
 * nothing that the texts don't, so screen readers skip it.
 */
function EarlyBirdSpecial({ title, percentOff, description }: EarlyBirdSpecialCopy) {
  return (
    <View style={styles.special}>
      <Typography aria-hidden color="yellow-500" variant="title" size="lg">
        🐣
      </Typography>
      <View style={styles.specialTexts}>
        <View style={styles.specialTitleRow}>
          <Typography weight="bold" color="text-on-inverse-primary" style={styles.specialTitle}>
            {title}
          </Typography>
          <View style={styles.percentOff}>
            <Typography size="xs" weight="extrabold" color="white">
              {`${percentOff}% off`}
            </Typography>
          </View>
        </View>
        <Typography size="sm" color="whiteAlpha-80">
          {description}
        </Typography>
      </View>
    </View>
  );
}

/**
 * The second code point, U+FE0F, selects the emoji form; without it some platforms draw a plain
 * text sign.
 */
const SUN = '\u2600\uFE0F';

/**
 * The heading is always drawn, the check lines only for the perks given; null and missing are
 * alike. A perk's text serves as its key and must be unique in the list.
 */
function SummerPassBenefits({ benefitsText, perks }: Pick<SummerPassCopy, 'benefitsText' | 'perks'>) {
  return (
    <View style={styles.benefits}>
      <View style={styles.benefit}>
        <Typography aria-hidden color="yellow-500" style={styles.sun}>
          {SUN}
        </Typography>
        <Typography weight="bold" color="text-on-inverse-primary" style={styles.benefitText}>
          {benefitsText}
        </Typography>
      </View>
      {perks?.map((perk) => (
        <View key={perk} style={styles.benefit}>
          <Icon name="check" width={18} color="whiteAlpha-full" style={styles.check} />
          <Typography weight="medium" color="text-on-inverse-primary" style={styles.benefitText}>
            {perk}
          </Typography>
        </View>
      ))}
    </View>
  );
}

type SummerPassOptionProps = { copy: SummerPassCopy; isSelected: boolean; onSelect: () => void };

/**
 * One card of the radio group. It keeps no state of its own: isSelected sets both the look and
 * what screen readers hear, so the two can't drift apart.
 */
function SummerPassOption({ copy, isSelected, onSelect }: SummerPassOptionProps) {
  // With price "$99" and discountedPrice "$74" the card shows $74 first and $99 struck through
  // after it; without a discount it shows the price alone. This doesn't depend on
  // discountedButtonCopy, so a card can show a discount that the footer's button leaves out. The
  // checks are for null or undefined, so an empty text counts as given.
  const { saleText, emoji, title, price, discountedPrice } = copy;

  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      pressedOpacity={0.8}
      onPress={() => onSelect()}
      style={[styles.option, isSelected && styles.selectedOption]}
    >
      {saleText != null && (
        <Typography size="xs" weight="bold" color="pass-sale-green" style={[styles.centred, styles.sale]}>
          {saleText}
        </Typography>
      )}
      <Typography aria-hidden color="yellow-500" variant="title" size="md">
        {emoji}
      </Typography>
      <Typography weight="bold" color="text-on-inverse-primary" style={styles.centred}>
        {title}
      </Typography>
      <View style={styles.prices}>
        <Typography weight="semibold" color="text-on-inverse-primary">
          {discountedPrice ?? price}
        </Typography>
        {discountedPrice != null && (
          <Typography size="sm" weight="semibold" color="text-on-inverse-secondary" style={styles.struck}>
            {price}
          </Typography>
        )}
      </View>
    </Touchable>
  );
}

/**
 * The close button precedes the scroll view in the tree and needs its zIndex to lie on top.
 * Without the picture the title moves up beside it; the padding is on both sides, so the title
 * stays centred as well as clear of the button. Both options have flex 1 and so share the row
 * equally. In the benefits, a check of 18 with margins of 3 fills the same 24 as the sun, which
 * keeps the texts in line.
 */
const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1 },
  // Opaque, as the words scroll away beneath it.
  close: { position: 'absolute', right: presets[3], zIndex: 1, backgroundColor: colors['background-accent'] },
  content: { paddingHorizontal: presets[4], paddingBottom: presets[4] },
  illustration: { alignSelf: 'center', pointerEvents: 'none' },
  offer: { gap: presets[3] },
  title: { textAlign: 'center' },
  titleBesideClose: { paddingHorizontal: presets[5] },
  options: { flexDirection: 'row', gap: 12, marginTop: presets[1] },
  special: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: presets[3],
    paddingVertical: 12,
    borderRadius: 16,
    backgroundColor: colors['whiteAlpha-12'],
  },
  specialTexts: { flex: 1, gap: 2 },
  specialTitleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: presets[2] },
  specialTitle: { flexShrink: 1 },
  percentOff: {
    paddingHorizontal: presets[2],
    paddingVertical: 2,
    borderRadius: radius.full,
    backgroundColor: colors['pass-early-bird-green'],
  },
  benefits: { gap: presets[2] },
  benefit: { flexDirection: 'row', gap: presets[2] },
  sun: { minWidth: 24, textAlign: 'center' },
  check: { margin: 3 },
  benefitText: { flex: 1 },
  option: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: presets[2],
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: colors['blackAlpha-4'],
    backgroundColor: colors['blackAlpha-16'],
  },
  selectedOption: { borderColor: colors['whiteAlpha-full'], backgroundColor: colors['whiteAlpha-16'] },
  centred: { textAlign: 'center' },
  sale: { minHeight: TYPE_SCALE.body.xs.lineHeight },
  prices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    columnGap: 6,
  },
  struck: { opacity: 0.75, textDecorationLine: 'line-through' },
});
