/*
 * Draws the card that offers one pass: hero, name, price, perks, and optionally a banner on the
 * top edge, a second one under the price and a button. The type picks copy, icon and colour from
 * passKinds, `launched` picks one of two looks, and the props then override single parts. The card
 * keeps no state of its own; a press on the button goes out through `onCta`, unless
 * `ctaButtonProps` brings its own `onPress`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '../controls/button/Button';
import { interpolate } from '../copy/interpolate';
import { findHoursTier } from '../copy/pool-passes/findHoursTier';
import { poolPassesSelection } from '../copy/pool-passes/poolPassesSelection';
import type { FontWeight } from '../fonts/faces';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { type ColorToken, colors } from '../tokens/colors';
import { resolveColor } from '../tokens/namedColors';
import { radius } from '../tokens/radius';
import { PassHero } from './PassHero';
import type { PassSelectionCardType } from './PassSelectionCardType';
import { LAUNCHED_OUTER_BG, PASS_KINDS } from './passKinds';

/**
 * Both the padding of the surface and the side distance of the top banner, so that the banner
 * keeps within the width of the content.
 */
const INSET = 20;
/**
 * Shared by the surface and the shade on it, whose outline would otherwise leave the card's
 * corners.
 */
const RADIUS = 30;

/**
 * `text`, `innerBannerText` and the button's colours are token names, passed on as such to the
 * components. `innerBannerFill` is looked up here, because it goes straight into a style.
 */
const LOOKS = {
  unlaunched: {
    text: 'text-primary',
    innerBannerText: 'text-secondary',
    innerBannerFill: colors['blackAlpha-8'],
    button: { variant: 'accent' },
  },
  launched: {
    text: 'text-on-inverse-primary',
    innerBannerText: 'accent-50',
    // 80 % of "whiteAlpha-20", on the fill alone: fading the whole pill would dim its text.
    innerBannerFill: colors['whiteAlpha-16'],
    button: {
      variant: 'ghost',
      backgroundColor: 'whiteAlpha-8',
      labelColor: 'text-on-inverse-primary',
      style: { marginTop: presets[2] },
    },
  },
} as const;

/** The kind's colour deepens towards the button. */
const SHADE = [`${colors['blackAlpha-full']}00`, colors['blackAlpha-30']] as const;

export type PassSelectionCardProps = {
  type: PassSelectionCardType;
  passName?: string | null;
  /** As it is shown: "$120/mo". */
  monthlyCost?: string | null;
  /** Hours per month, which the family kinds' inner banner puts into words. */
  passHours?: number | null;
  perks?: readonly string[] | null;
  isChecklist?: boolean;
  /** On sale: the card takes its kind's colour. */
  launched?: boolean;
  /**
   * Any string is accepted while editors still suggest the two known ones. Whatever is not
   * `shadow` gets the flat outline.
   */
  border?: 'shadow' | 'flat' | (string & {});
  rotateHero?: boolean;
  /** The banner stands 14 points above the card: a clipping parent must leave room for it. */
  showBanner?: boolean;
  /**
   * `null` counts as not given, here and for the inner banner, and leaves the kind's own copy in
   * place.
   */
  bannerCopyOverride?: string | null;
  bannerIcon?: IconName;
  bannerIconColor?: ColorToken;
  showInnerBanner?: boolean;
  innerBannerCopyOverride?: string | null;
  innerBannerIcon?: IconName;
  innerBannerIconColor?: ColorToken;
  /** Without it the card has no button. */
  onCta?: () => void;
  ctaCopy?: string;
  /** Laid over the button's defaults; a key given as `undefined` clears its default. */
  ctaButtonProps?: Partial<Omit<ButtonProps, 'children'>>;
};

export function PassSelectionCard({
  type,
  passName,
  monthlyCost,
  passHours,
  perks,
  isChecklist = false,
  launched,
  border = 'shadow',
  rotateHero,
  showBanner,
  bannerCopyOverride,
  bannerIcon,
  bannerIconColor,
  showInnerBanner,
  innerBannerCopyOverride,
  innerBannerIcon,
  innerBannerIconColor,
  onCta,
  ctaCopy,
  ctaButtonProps,
}: PassSelectionCardProps) {
  // `copyKey` selects the copy of both banners, and `icon` serves each of them until a prop
  // replaces it.
  const { copyKey, icon } = PASS_KINDS[type];
  const look = launched ? LOOKS.launched : LOOKS.unlaunched;
  // The table mixes token names with a plain hex colour for the VIP kinds, hence `resolveColor`
  // instead of a lookup in `colors`. The top banner uses the result even when the card is not
  // launched.
  const kindColor = resolveColor(colors, LAUNCHED_OUTER_BG[type]);
  const surface = { backgroundColor: launched ? kindColor : colors['background-elevated'] };
  const swimsPerWeekObject = findHoursTier(passHours);
  // Hours without a tier, or a tier without a description, still need a value for the placeholder.
  // With 10 hours the family copy reads "Perfect for a swim every week".
  const hangsDescriptionAmount = swimsPerWeekObject?.descriptionAmount ?? '';

  // The top banner is a sibling of the surface, not a child, since the surface clips its overflow
  // and would cut off the part that stands above the edge. The shade comes first inside the
  // surface so that hero, texts and button are painted over it. Among the button's props the later
  // spread wins: look over basics, `ctaButtonProps` over both. That merge is shallow, so a `style`
  // given there replaces the launched look's top margin as a whole.
  return (
    <View style={styles.card}>
      {showBanner === true && (
        <View style={styles.topBanner}>
          <PassBanner
            icon={bannerIcon ?? icon}
            iconColor={bannerIconColor}
            color="text-on-inverse-primary"
            fill={kindColor}
            weight="medium"
          >
            {bannerCopyOverride ?? poolPassesSelection.bannerCopy[copyKey]}
          </PassBanner>
        </View>
      )}

      <View style={[styles.surface, surface, border === 'shadow' ? styles.raised : styles.flat]}>
        {launched && <LinearGradient colors={SHADE} style={styles.shade} />}
        <View style={styles.offer}>
          <PassHero type={type} launched={launched} rotated={rotateHero} />
          <View style={styles.titles}>
            <Typography variant="title" size="md" weight="bold" color={look.text} style={styles.centred}>
              {passName}
            </Typography>
            <Typography variant="title" size="sm" weight="semibold" color={look.text} style={styles.centred}>
              {monthlyCost}
            </Typography>
            {showInnerBanner === true && (
              <PassBanner
                icon={innerBannerIcon ?? icon}
                iconColor={innerBannerIconColor}
                color={look.innerBannerText}
                fill={look.innerBannerFill}
                weight="semibold"
              >
                {innerBannerCopyOverride ??
                  interpolate(poolPassesSelection.innerBannerCopy[copyKey], { hangsDescriptionAmount })}
              </PassBanner>
            )}
          </View>
          {!!perks?.length && <PassPerks perks={perks} isChecklist={isChecklist} color={look.text} />}
        </View>

        {onCta && (
          <Button
            size="xl"
            buttonStyle="capsule"
            fullWidth
            onPress={() => onCta()}
            {...look.button}
            {...ctaButtonProps}
          >
            {ctaCopy}
          </Button>
        )}
      </View>
    </View>
  );
}

/**
 * `fill` is a finished colour, whereas `color` and `iconColor` are token names; without
 * `iconColor` the icon follows the text.
 */
type PassBannerProps = {
  icon: IconName;
  iconColor?: ColorToken;
  color: ColorToken;
  fill: string;
  weight: FontWeight;
  children: string;
};

function PassBanner({ icon, iconColor, color, fill, weight, children }: PassBannerProps) {
  return (
    <View style={[styles.pill, { backgroundColor: fill }]}>
      <Icon name={icon} width={16} color={iconColor ?? color} />
      <Typography size="sm" weight={weight} color={color} style={styles.pillText}>
        {children}
      </Typography>
    </View>
  );
}

type PassPerksProps = { perks: readonly string[]; isChecklist: boolean; color: ColorToken };

/**
 * Perks are keyed by their text, so a list must not hold the same one twice. The card leaves this
 * out for a missing or empty list, which also saves the gap above it.
 */
function PassPerks({ perks, isChecklist, color }: PassPerksProps) {
  return (
    <View role="list" style={styles.perks}>
      {perks.map((perk) => (
        <View key={perk} role="listitem" style={styles.perk}>
          {isChecklist && <Icon name="check-thin" width={20} color={color} style={styles.check} />}
          <Typography weight="medium" color={color} style={[styles.perkText, !isChecklist && styles.centred]}>
            {perk}
          </Typography>
        </View>
      ))}
    </View>
  );
}

/**
 * `flexGrow` runs from card to surface to offer; if one link were missing, a card stretched by its
 * row would no longer push its button to the bottom. The top banner is positioned absolutely and
 * adds no height, and it lets touches through to what lies beneath.
 */
const styles = StyleSheet.create({
  card: { width: '100%', flexGrow: 1 },
  topBanner: { position: 'absolute', top: -14, left: INSET, right: INSET, zIndex: 1, pointerEvents: 'none' },
  surface: { flexGrow: 1, gap: presets[4], padding: INSET, borderRadius: RADIUS, overflow: 'hidden' },
  raised: { boxShadow: `0 8px 16px ${colors['blackAlpha-10']}` },
  shade: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderColor: colors['whiteAlpha-12'],
    borderRadius: RADIUS,
    pointerEvents: 'none',
  },
  flat: { borderWidth: 1, borderColor: colors['border-primary'] },
  // Takes the spare height, so that the buttons of a row of cards line up.
  offer: { flexGrow: 1, gap: presets[4] },
  titles: { gap: presets[2] },
  centred: { textAlign: 'center' },
  pill: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: presets[1],
    borderRadius: radius.lg,
  },
  pillText: { flexShrink: 1, textAlign: 'center' },
  perks: { gap: presets[2] },
  perk: { flexDirection: 'row', gap: presets[2] },
  // Level with the first line of a perk that wraps.
  check: { marginTop: 2 },
  perkText: { flex: 1 },
});
