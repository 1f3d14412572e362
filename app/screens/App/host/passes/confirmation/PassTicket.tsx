/*
 * Draws a card in the shape of a ticket: the listing's cover with the pass state over it, the pass
 * name beside its icon, a dashed tear line, and the monthly price. Everything comes from the pass
 * and type handed in; it keeps no state and handles no presses. Parts with nothing to show, such
 * as the cover, icon, listing title or full price, are left out, and the rest is drawn without
 * them.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { LagunexSvg, ResponsiveImage } from '@/components';
import { hostPassName } from '@/domain/passes/host/hostPassName';
import type { TypedPassType } from '@/domain/passes/host/passesDefaults';
import { passTypeConfig } from '@/domain/passes/kinds/passTypeConfig';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { formatPassMoney } from '@/domain/passes/prices/passFigures';
import { PassStatePill } from '@/screens/App/host/passes/overview/PassStatePill';

type Props = { passType: TypedPassType; pass: HostPassV2 };

/** What is being sold, as a ticket to the host's own space. */
export function PassTicket({ passType, pass }: Props) {
  // The listing itself may be missing, hence the optional reads below; without a cover the picture
  // area still stands, as a plain block of colour under the state pill.
  const { listing, price, fullPrice, state } = pass;
  // A type without an entry in the config yields no icon, and the name then takes the whole row.
  const icon = passTypeConfig[passType]?.icon;

  return (
    <View style={styles.ticket}>
      <View style={styles.picture}>
        {!!listing?.coverImageUrl && (
          <ResponsiveImage source={listing.coverImageUrl} containerStyle={StyleSheet.absoluteFill} />
        )}
        <PassStatePill state={state} />
      </View>
      <View style={styles.name}>
        {icon && <LagunexSvg icon={icon} width={ICON} height={ICON} />}
        <View style={styles.words}>
          <Text role="heading" preset="title-3" weight="extrabold">
            {hostPassName(passType, pass)}
          </Text>
          {!!listing?.title && (
            <Text preset="subheadline" color="secondary" numberOfLines={1}>
              {listing.title}
            </Text>
          )}
        </View>
      </View>
      <View aria-hidden style={styles.tear}>
        <View style={[styles.notch, styles.left]} />
        <Svg width="100%" height={2}>
          <Line
            x1={NOTCH}
            x2="100%"
            y1={1}
            y2={1}
            stroke={colors.white}
            strokeWidth={2}
            strokeDasharray="6 6"
          />
        </Svg>
        <View style={[styles.notch, styles.right]} />
      </View>
      <View style={styles.price}>
        <Text preset="title-2" weight="extrabold" color="text-accent">
          {formatPassMoney(price)}
          <Text weight="semibold" color="text-accent">
            {' '}
            a month
          </Text>
        </Text>
        {!!fullPrice && (
          <Text preset="caption" color="secondary">
            Guests pay {formatPassMoney(fullPrice)}, with the service fee
          </Text>
        )}
      </View>
    </View>
  );
}

const ICON = 44;
/**
 * Sizes the notches, the tear row and the start of the dashes together. Each notch hangs half
 * outside the ticket, so 10 of its 20 points show, and the line begins at 20, which leaves a gap
 * of 10 after the left one. It must stay above the styles, which read it as soon as the module
 * loads.
 */
const NOTCH = 20;

/**
 * The ticket's hidden overflow cuts the round notches into half circles, and their white only
 * reads as a bite out of the ticket on a white screen.
 */
const styles = StyleSheet.create({
  ticket: { borderRadius: radius.xl, overflow: 'hidden', backgroundColor: colors['accent-100'] },
  picture: { height: 148, padding: presets[3], backgroundColor: colors['accent-200'] },
  name: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingHorizontal: presets[3],
    paddingTop: presets[3],
  },
  words: { flex: 1 },
  tear: { justifyContent: 'center', height: NOTCH, marginVertical: presets[1] },
  notch: {
    position: 'absolute',
    zIndex: 1,
    width: NOTCH,
    height: NOTCH,
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
  left: { left: -NOTCH / 2 },
  right: { right: -NOTCH / 2 },
  price: { paddingHorizontal: presets[3], paddingBottom: presets[3] },
});
