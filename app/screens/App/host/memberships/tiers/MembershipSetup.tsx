/*
 * Draws one membership tier as a row to tick, with its monthly price, a pill for the discount and
 * two sheets. One sheet picks the discount, the other explains the price; each is opened through a
 * ref held by the row. Nothing chosen is stored here: ticks and percentages go to the caller's
 * callbacks and return as props. Row and explanation both take their amounts from calculateTotals
 * with the same info and discount, so they agree.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Button,
  Checkbox,
  horizontalSpacing,
  type IconName,
  LagunexSvg,
  PickerSheet,
  type SheetHandle,
  SkeletonLoader,
} from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingTypeName } from '@/core/enums/listing';
import { Localization } from '@/core/localization/Localization';
import type { BundleHours } from '@/domain/passes/host/hourBundles';
import { calculateTotals } from '@/domain/passes/upsell/calculateTotals';
import { DISCOUNT_CHOICES, nameTier } from './tierDiscounts';
import type { TierPreview } from './useTierPreviews';

/**
 * While info is undefined, the row shows a skeleton in place of the price and has no help button,
 * but the tier can still be ticked and its discount changed. onSelect passes the hours along,
 * whereas onChange gives just the percentage, so the caller has to bind the tier itself.
 */
type Props = {
  hours: BundleHours;
  discountPercent: number;
  isSelected: boolean;
  info: TierPreview | undefined;
  listingType: ListingTypeName;
  countryCode?: string;
  onSelect(hours: BundleHours): void;
  onChange(percent: number): void;
};

/** A tier that the host can tick, with its price and the discount that makes it. */
export function MembershipSetup({
  hours,
  discountPercent,
  isSelected,
  info,
  listingType,
  countryCode,
  onSelect,
  onChange,
}: Props) {
  // Every row has its own pair of refs, so a press opens the sheet of that tier and not of its
  // neighbour.
  const picker = useRef<SheetHandle>(null);
  const explanation = useRef<SheetHandle>(null);
  // The third argument puts the number in front, so 8 gives "8 hours". The labels for screen
  // readers are built from this name as well, which is why the visible copy of it is hidden from
  // them.
  const name = pluralize('hour', hours, true);
  // The choices are strings, hence the conversion before comparing. A discount of 20 is found at
  // index 1. One that isn't among the choices, such as 25, gives -1, which is passed to the picker
  // as undefined so that no choice is marked. On the way back, parseInt drops the percent sign:
  // "30%" becomes 30.
  const chosen = DISCOUNT_CHOICES.findIndex((choice) => Number(choice) === discountPercent);

  // The touchable that fills the row has to come first. Siblings drawn later lie on top, so if it
  // came last it would cover the help button and the discount pill and take their presses.
  return (
    <View style={[styles.row, isSelected && styles.selected]}>
      {/* Beneath the rest, which lets a press through except on its buttons. */}
      <Touchable
        role="checkbox"
        aria-label={name}
        aria-checked={isSelected}
        onPress={() => onSelect(hours)}
        style={styles.press}
      />
      <View style={styles.mark}>
        <Checkbox isSquare selected={isSelected} selectedColor={colors['accent-500']} />
      </View>
      <View style={styles.words}>
        <View aria-hidden style={styles.mark}>
          <Text preset="headline">{name}</Text>
        </View>
        <View style={styles.price}>
          {info ? (
            <>
              <View style={styles.mark}>
                <Text preset="subheadline-small" color="secondary">
                  {`${Localization(countryCode).formatCurrency(calculateTotals(info, discountPercent).total)}/month`}
                </Text>
              </View>
              <Touchable
                aria-label={`How the price of ${name} is worked out`}
                drawnHeight={ICON}
                onPress={() => explanation.current?.present()}
                style={styles.help}
              >
                <LagunexSvg icon="HelpCenter" width={ICON} height={ICON} color={colors['accent-500']} />
              </Touchable>
            </>
          ) : (
            <SkeletonLoader width={96} height={14} style={styles.skeleton} />
          )}
        </View>
      </View>
      <Touchable
        aria-label={`${discountPercent}% off ${name}. Change`}
        drawnHeight={PILL}
        onPress={() => picker.current?.present()}
        style={styles.discount}
      >
        <Text preset="subheadline" weight="bold">{`${discountPercent}% off`}</Text>
        <LagunexSvg icon="ChevronDown" width={14} height={14} color={colors['text-primary']} />
      </Touchable>
      <PickerSheet
        forwardRef={picker}
        accessibilityLabel={`Discount for ${name}`}
        data={DISCOUNT_CHOICES.map((percent) => `${percent}%`)}
        selectedIndex={chosen < 0 ? undefined : chosen}
        selectedCallback={(percent) => onChange(Number.parseInt(percent, 10))}
      />
      <MembershipDiscountInfoSheet
        sheetRef={explanation}
        hours={hours}
        discount={discountPercent}
        info={info}
        listingType={listingType}
        countryCode={countryCode}
      />
    </View>
  );
}

/**
 * Both the size of the help icon and the height that its touchable is told it is drawn at. The two
 * must stay equal.
 */
const ICON = 20;
/**
 * Must be declared above the styles, which read it as soon as the module loads. Half of it is the
 * corner radius, which gives the pill round ends at its minimum height.
 */
const PILL = 40;

/**
 * Carries the listing type and the country code besides the price, because the wording on swims
 * depends on the one and the currency format on the other.
 */
type MembershipDiscountInfoSheetProps = {
  sheetRef: RefObject<SheetHandle | null>;
  hours: BundleHours;
  discount: number;
  info: TierPreview | undefined;
  listingType: ListingTypeName;
  countryCode?: string;
};

/** How the price of a tier comes about. */
function MembershipDiscountInfoSheet({
  sheetRef,
  hours,
  discount,
  info,
  listingType,
  countryCode,
}: MembershipDiscountInfoSheetProps) {
  // Keeps the button at the end of the sheet clear of the system's area at the bottom of the
  // screen.
  const { bottom } = useSafeAreaInsets();
  // Called even while info is undefined, since only the content below is held back until then. For
  // 50 an hour, 12 hours and 30% off, the calculation reads as 600 before the discount and 420
  // after it.
  const { total, totalHours } = calculateTotals(info, discount);
  // The same country code as in the row, so that the price looks alike in both places.
  const { formatCurrency } = Localization(countryCode);
  const rate = formatCurrency(total);
  const name = nameTier(hours);
  // The texts double as React keys and so have to differ from each other; two of the lines share
  // an icon. Only the one on the length of a swim is adapted to the type of listing.
  const lines: [icon: IconName, text: string][] = [
    ['ClockOutlined', VISITS[hours]],
    ['DollarOutlined', `Your monthly rate: ${rate}/mo*`],
    ['ClockOutlined', wordForSpace('Avg swim length: 2 hours', listingType)],
  ];

  // The sheet itself is always rendered, and just its content waits for info. That way the ref is
  // attached before the help button appears.
  return (
    <CustomSheet sheetRef={sheetRef} backdropPressBehavior="close" accessibilityLabel={name}>
      {info && (
        <View style={[styles.body, { paddingBottom: bottom + presets[3] }]}>
          <LagunexSvg icon="PassesColored" width={50} height={44} />
          <Text role="heading" preset="title-3" weight="extrabold">
            {name}
          </Text>
          <View style={styles.lines}>
            {lines.map(([icon, text]) => (
              <View key={text} style={styles.line}>
                <LagunexSvg icon={icon} color={colors['text-primary']} />
                <Text style={styles.text}>{text}</Text>
              </View>
            ))}
          </View>
          <View style={styles.box}>
            <Text preset="subheadline" color="secondary">
              *This example is based off of your price for 10 guests. Guests can purchase Passes for lower
              number of guests and the Pass price would reflect that based on your listing's prices.
            </Text>
            <Text weight="bold">Calculation</Text>
            <Text preset="subheadline">
              {`Standard price (${formatCurrency(info.hourlyPrice)}/hr x ${hours} hours) = ${formatCurrency(totalHours)}`}
            </Text>
            <Text preset="subheadline">
              {`Member price (${formatCurrency(totalHours)}/mo - ${discount}% off) = `}
              <Text preset="subheadline" weight="bold" color="blue">{`${rate}/mo`}</Text>
            </Text>
          </View>
          <Button preset="fullWidthBlue" text="Sounds good" onPress={() => sheetRef.current?.dismiss()} />
        </View>
      )}
    </CustomSheet>
  );
}

/**
 * These fit the two hours per swim that the sheet names: 8 hours make 4 visits a month, about one
 * a week, 12 make 6, and 16 make 8, about two a week. Change them together with that length.
 */
const VISITS: Record<BundleHours, string> = {
  8: 'Avg weekly visit',
  12: 'Avg 1-2 weekly visits',
  16: 'Avg 2 weekly visit',
};

/**
 * The pointerEvents settings make the whole row pressable. With 'none', the checkbox, name and
 * price let a press fall through to the touchable beneath. With 'box-none', the containers do the
 * same but leave their own buttons working, so the help button needs 'box-none' on both words and
 * price. A container left at the default would swallow presses and leave dead spots in the row.
 * The minimum height of the price line keeps the row from jumping when the lower skeleton gives
 * way to the price.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    // In large type, the discount takes a line of its own.
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    columnGap: presets[2],
    rowGap: presets[1],
    minHeight: 84,
    padding: 12,
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors['border-primary'],
    backgroundColor: colors.white,
    pointerEvents: 'box-none',
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['accent-50'] },
  press: { ...StyleSheet.absoluteFill, borderRadius: radius.lg },
  mark: { pointerEvents: 'none' },
  words: { flexGrow: 1, gap: 2, pointerEvents: 'box-none' },
  price: { flexDirection: 'row', alignItems: 'center', minHeight: 24, pointerEvents: 'box-none' },
  help: { paddingLeft: presets[1] },
  skeleton: { borderRadius: radius.sm, pointerEvents: 'none' },
  discount: {
    marginLeft: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1],
    minHeight: PILL,
    paddingHorizontal: presets[2],
    borderWidth: 1,
    borderRadius: PILL / 2,
    borderColor: colors['border-primary'],
    backgroundColor: colors.white,
  },
  body: { gap: presets[3], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  lines: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  box: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
});
