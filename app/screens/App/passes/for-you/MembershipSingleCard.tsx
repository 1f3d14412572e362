/*
 * Draws one pass as a card of three stacked parts, all fed by the same `item`: the listing with an
 * optional menu button, the price with the pass's ending, and the next step. Nothing is fetched or
 * kept in state here. The last part holds the one real decision: it leads either to the listing's
 * screen or to the repair sheets, which open through a ref. The cancel flow sets `isFromCancel`
 * and so gets the card without that part.
 */
import { colors, MIN_TARGET, presets, radius, shadows, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, LagunexSvg, moderateScale, type SheetHandle, useAppNavigation } from '@/components';
import { membershipStatusMap } from '@/domain/passes/guest-pass/membershipStatusMap';
import { PassHours } from '@/domain/passes/guest-pass/PassHours';
import { PassListing } from '@/domain/passes/guest-pass/PassListing';
import { getPassEnding } from '@/domain/passes/guest-pass/passEnding';
import { isUsable } from '@/domain/passes/guest-pass/passStates';
import type { GuestPass } from '@/domain/passes/passFragments';
import { formatPassAmount } from '@/domain/passes/prices/passFigures';
import { RepairButton } from '@/screens/App/passes/held-pass/RepairButton';
import { RepairSheets } from '@/screens/App/passes/held-pass/RepairSheets';

type Props = {
  /**
   * The outer width. The card's padding lies inside it, so callers take off no more than their own
   * margins.
   */
  width: number;
  item: GuestPass;
  /** Without it, there are no three dots. */
  onMorePress?(): void;
  /** Shows the pass, and offers nothing to press. */
  isFromCancel?: boolean;
};

/** A pass, how it stands, and the next thing to do with it: to book, or to mend what is wrong. */
export const MembershipSingleCard = ({ width, item, onMorePress, isFromCancel = false }: Props) => (
  <View style={[styles.card, { width }]}>
    <Listing width={width} item={item} onMorePress={onMorePress} />
    <Terms item={item} />
    {!isFromCancel && <Action item={item} />}
  </View>
);

/**
 * The picture gives way before the words do: it gets what is left after `WORDS_WIDTH`, up to
 * `PICTURE_WIDTH`. On a card 260 wide that is at most 88. The three dots lie over the listing
 * instead of beside it, so `besideMore` is passed when they are shown, to keep text from running
 * beneath them.
 */
function Listing({ width, item, onMorePress }: Pick<Props, 'width' | 'item' | 'onMorePress'>) {
  return (
    <View>
      <PassListing
        isShort
        guestPass={item}
        pictureWidth={Math.min(PICTURE_WIDTH, width - WORDS_WIDTH)}
        kindStyle={!!onMorePress && styles.besideMore}
      />
      {onMorePress && (
        <Touchable
          aria-label={`Manage your Pass for ${item.pass.listing?.title}`}
          onPress={onMorePress}
          style={styles.more}
        >
          <LagunexSvg icon="ThreeDots" width={DOTS} height={DOTS} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Price and ending share one row that may wrap. The bar sits 8 to the left of the ending, within
 * the column gap of 12. Once the ending wraps, that same offset puts the bar outside the row,
 * where `overflow: 'hidden'` cuts it off, so no wrapping has to be measured. `accessible` makes
 * the row one element for a screen reader.
 */
function Terms({ item }: Pick<Props, 'item'>) {
  const { verb, date } = getPassEnding(item);
  // Without a date the verb has to stand alone, or the card would read "undefined".
  const ending = date ? `${verb} ${date}` : verb;
  return (
    <View>
      <PassHours guestPass={item} />
      {/* The ending takes a line of its own where it doesn't fit. The bar before it is then out of sight. */}
      <View accessible style={styles.terms}>
        <Text preset="subheadline" color="secondary">
          {`${formatPassAmount(item, item.price)}/mo`}
        </Text>
        <View style={styles.ending}>
          <Text preset="subheadline" color="secondary" style={styles.bar}>
            |
          </Text>
          <Text preset="subheadline" color="secondary">
            {ending}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * Offers one or two buttons. A pass with the action 'book' that is still sold gets one, to the
 * listing. One that is no longer sold gets "See options", after "Book now" if its hours are still
 * usable; both open the same listing. Whatever remains gets the repair button, which turns
 * secondary when "Book now" stands before it.
 */
function Action({ item }: Pick<Props, 'item'>) {
  const navigation = useAppNavigation();
  // Joins the repair button to the sheets, which are siblings below. Until a sheet has attached
  // itself, pressing does nothing.
  const repairSheet = useRef<SheetHandle>(null);
  const { state, renewAvailable, pass } = item;
  // A state without an entry in the map leaves `action` undefined, and so falls through to the
  // repair button unless the pass is discontinued.
  const { action, actionCta } = membershipStatusMap[state] ?? {};
  // Compared with `false` on purpose: a missing or null `renewAvailable` doesn't count as
  // discontinued.
  const isDiscontinued = renewAvailable === false;
  const isForBooking = action === 'book' && !isDiscontinued;
  // Whoever cancelled, or holds what is no longer sold, has paid for these hours.
  const hasHoursToo = !isForBooking && isUsable(item);

  // The route gets the listing's id as a string.
  const openListing = () =>
    navigation.navigate('PoolDetailsLong', { poolId: String(pass.listingId), isSearched: false });

  return (
    <View style={styles.actions}>
      {isDiscontinued && (
        <Text preset="caption" color="secondary">
          This Pass is no longer available, for other options check the listing avaiable Passes.
        </Text>
      )}
      <View style={styles.buttons}>
        {hasHoursToo && (
          <Button preset="fullWidthBlue" text="Book now" onPress={openListing} style={styles.button} />
        )}
        {isDiscontinued || action === 'book' ? (
          <Button
            preset={hasHoursToo ? 'fullWidthInverse' : 'fullWidthBlue'}
            text={isDiscontinued ? 'See options' : actionCta}
            onPress={openListing}
            style={styles.button}
          />
        ) : (
          <RepairButton
            guestPass={item}
            isSecondary={hasHoursToo}
            onRepair={() => repairSheet.current?.present()}
            style={styles.button}
          />
        )}
      </View>
      <RepairSheets sheetRef={repairSheet} guestPass={item} />
    </View>
  );
}

const PICTURE_WIDTH = moderateScale(100);
/** With all that stands around them: on a small phone, the longest badge needs as much. */
const WORDS_WIDTH = 172;
/**
 * The size of the drawing. The area that takes the press is `MIN_TARGET` wide and high.
 */
const DOTS = 24;

/**
 * The negative offsets of `more` undo the card's padding, which puts the press area in the card's
 * corner. `besideMore` therefore reserves `MIN_TARGET` less that padding; change one and the other
 * must follow. The buttons grow to share a row, and wrap when they don't fit side by side.
 */
const styles = StyleSheet.create({
  card: {
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  besideMore: { paddingRight: MIN_TARGET - presets[3] },
  more: {
    position: 'absolute',
    top: -presets[3],
    right: -presets[3],
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  terms: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, overflow: 'hidden' },
  ending: { flexShrink: 1 },
  bar: { position: 'absolute', left: -8 },
  // At the foot of a card that is as tall as its neighbour.
  actions: { gap: presets[2], marginTop: 'auto' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2] },
  button: { width: 'auto', flexGrow: 1, paddingHorizontal: presets[2] },
});
