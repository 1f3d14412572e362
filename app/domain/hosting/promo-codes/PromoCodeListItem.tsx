/*
 * Draws one promo code as a row, either ruled off with a chevron or in a box. The caller's `style`
 * picks the look, while `selected` turns a box into a checkbox. The content is built once and then
 * wrapped in a plain or a touchable container, depending on whether there is a handler.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { PromoPill } from './PromoPill';
import type { ListingPromocode } from './promoCodeDocuments';
import {
  formattedPromoCodeDiscount,
  formattedPromoCodeExpirationDate,
  promoRedemptionProgress,
} from './promoCodeTexts';

/**
 * `DividerAndChevron` is 0 and so falsy: compare with `===` instead of testing for truth.
 */
export enum PromoCodeListingStyle {
  DividerAndChevron = 0,
  Boxed = 1,
}

type Props = {
  promo: ListingPromocode;
  /** The row stands among those that are no longer active. */
  isShowingExpired: boolean;
  onItemTapped?(promo: ListingPromocode): void;
  /** Given where a code is chosen from a list of boxes; the others lead on. */
  selected?: boolean;
  style: PromoCodeListingStyle;
};

export function PromoCodeListItem({ promo, isShowingExpired, onItemTapped, selected, style }: Props) {
  const isBoxed = style === PromoCodeListingStyle.Boxed;
  // `selected={false}` still makes a choice, shown as an unticked checkbox. Only leaving it out
  // makes a box an ordinary button.
  const isChoice = isBoxed && selected !== undefined;

  const content = (
    <>
      <View style={styles.words}>
        <View style={styles.title}>
          <Text
            preset={isShowingExpired ? 'subheadline' : 'headline'}
            weight={isShowingExpired ? 'medium' : 'bold'}
            color={isShowingExpired ? 'secondary' : 'primary'}
            style={styles.name}
          >
            {promo.name}
          </Text>
          {!isShowingExpired && <PromoPill text={formattedPromoCodeDiscount(promo.discountPercent)} />}
        </View>
        <Text preset="subheadline-small" color="secondary">
          {describeUse(promo)}
        </Text>
      </View>
      {!isBoxed && <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />}
    </>
  );
  // Later styles win, so `selected` has to come after `box` to replace its border and background
  // colours.
  const look = [styles.row, isBoxed ? styles.box : styles.ruled, isChoice && selected && styles.selected];

  // Without a handler the row must not be announced as something to press.
  if (!onItemTapped) return <View style={look}>{content}</View>;
  return (
    <Touchable
      role={isChoice ? 'checkbox' : 'button'}
      aria-checked={isChoice ? selected : undefined}
      onPress={() => onItemTapped(promo)}
      style={look}
    >
      {content}
    </Touchable>
  );
}

/**
 * An expired code carries its discount in this line: 20 percent with 3 of 50 used gives "20% off |
 * 3/50 redemptions | Expired …", and a running one "3/50 redemptions • Expires …". The choice
 * follows the code's own `isExpired`, not `isShowingExpired`.
 */
function describeUse(promo: ListingPromocode) {
  const progress = promoRedemptionProgress(promo.redemptionCount, promo.maxRedemptions);
  const date = formattedPromoCodeExpirationDate(promo.expirationDate);
  return promo.isExpired
    ? `${formattedPromoCodeDiscount(promo.discountPercent)} | ${progress} redemptions | Expired ${date}`
    : `${progress} redemptions • Expires ${date}`;
}

/**
 * `flexWrap` on the title lets the pill drop below a long name, and `flexShrink` lets that name
 * break over lines.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2], paddingVertical: presets[3] },
  words: { flex: 1, gap: presets[1] },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: presets[2] },
  name: { flexShrink: 1 },
  ruled: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
  box: {
    paddingHorizontal: presets[3],
    borderRadius: radius.lg,
    borderWidth: 1,
    borderColor: colors['border-primary'],
    backgroundColor: colors['background-elevated'],
  },
  selected: { borderColor: colors['border-inverse'], backgroundColor: colors['background-tertiary'] },
});
