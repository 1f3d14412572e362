/*
 * Shows a panel for choosing a party, with a counter row for adults, children, infants and pets
 * above a search button. It keeps no counts itself. A table ties each row to the prop that holds
 * its count and to the prop that makes its handlers. Rendering asks that factory for the handlers
 * of one less and one more, a press runs one of them, and the row changes when the owner passes
 * new counts.
 */
import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import type { PressFactory } from '@/components/controls/PressFactory';
import { Text } from '@/components/text/Text';
import { moderateScale } from '@/components/theme/scaling';
import { verticalSpacing } from '@/components/theme/spacing';
import { ChooserPanel } from './ChooserPanel';

/**
 * The order here is the order on screen. The count and press fields hold prop names, and "as
 * const" keeps them as literals, so that party[count] is typed as a number and party[press] as a
 * factory.
 */
const KINDS = [
  { kind: 'Adults', text: 'Adults (13+)', floor: 1, count: 'adults', press: 'adultsPress' },
  { kind: 'Children', text: 'Children (2-12)', floor: 0, count: 'childrenCount', press: 'childrenPress' },
  { kind: 'Infants', text: 'Infants (< 2)', floor: 0, count: 'infants', press: 'infantsPress' },
  { kind: 'Pets', text: 'Pets', floor: 0, count: 'pets', press: 'petsPress' },
] as const;

export type SearchChooseGuestsProps = {
  showGuests: boolean;
  /** As one step of several, the title asks a question. */
  inWhenFlow?: boolean;
  adults: number;
  /**
   * The plain name children would be React's own prop for nested elements.
   */
  childrenCount: number;
  infants: number;
  pets: number;
  /** These four are also offered counts below the floor (no adults, −1 pets), and have to refuse them. */
  adultsPress: PressFactory<number>;
  childrenPress: PressFactory<number>;
  infantsPress: PressFactory<number>;
  petsPress: PressFactory<number>;
  chooseGuestsButton(): void;
  closeIconButton(): void;
};

/**
 * The props not named here gather in party, where the rows look them up by name. With adults at 2,
 * the first row gets adultsPress(1) for its minus and adultsPress(3) for its plus, and 2 <= 1
 * leaves the minus in full colour. The factories run during rendering, so they may build a handler
 * but must not change a count themselves.
 */
export function SearchChooseGuests({
  showGuests,
  inWhenFlow = false,
  chooseGuestsButton,
  closeIconButton,
  ...party
}: SearchChooseGuestsProps) {
  // The factories are asked at every drawing; the compiler would keep their first handlers.
  'use no memo';

  // Returns before the rows are built, so a hidden panel asks no factory for a handler.
  if (!showGuests) return null;

  return (
    <ChooserPanel title={inWhenFlow ? "Who's coming?" : 'Add guests'} onClose={closeIconButton}>
      {KINDS.map(({ kind, text, floor, count, press }) => (
        <GuestCounter
          key={kind}
          kind={kind}
          text={text}
          count={party[count]}
          isAtFloor={party[count] <= floor}
          onDecrease={party[press](party[count] - 1)}
          onIncrease={party[press](party[count] + 1)}
        />
      ))}
      <Button preset="fullWidthPrimary" text="Search" onPress={chooseGuestsButton} style={styles.search} />
    </ChooserPanel>
  );
}

type GuestCounterProps = {
  /** Names the two buttons. */
  kind: string;
  text: string;
  count: number;
  /** Only pales the minus button: whether a count is too low is the owner's to decide. */
  isAtFloor: boolean;
  onDecrease(): void;
  onIncrease(): void;
};

/**
 * The visible caption and the spoken name differ: text is "Children (2-12)" where kind gives
 * "Decrease Children".
 */
function GuestCounter({ kind, text, count, isAtFloor, onDecrease, onIncrease }: GuestCounterProps) {
  return (
    <View style={styles.row}>
      <Text preset="h4" weight="regular" text={text} style={styles.text} />
      <Button
        preset={isAtFloor ? 'inverseFab' : 'skyFab'}
        text="—"
        textStyle={[styles.sign, styles.dash]}
        accessibilityLabel={`Decrease ${kind}`}
        onPress={onDecrease}
      />
      <Text preset="p" weight="bold" text={String(count)} aria-live="polite" style={styles.count} />
      <Button
        preset="skyFab"
        text="+"
        textStyle={styles.sign}
        accessibilityLabel={`Increase ${kind}`}
        onPress={onIncrease}
      />
    </View>
  );
}

/**
 * The dash is drawn at half its width, which brings it close to the plus.
 */
const styles = StyleSheet.create({
  search: { marginTop: verticalSpacing.huge },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: verticalSpacing.medium,
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  text: { flex: 1 },
  sign: { fontSize: 26, lineHeight: 30 },
  dash: { transform: [{ scaleX: 0.5 }] },
  count: { width: moderateScale(35), textAlign: 'center' },
});
