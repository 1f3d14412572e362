/*
 * Shows the hours, the discount, the monthly price and the validity of a pass, and reports what
 * the host changes. It keeps no state: a control sends only its own term through `onChange`, and
 * the parent merges it and passes the new form and price back down. The price arrives as finished
 * text, so nothing is calculated here. The lines under the hours and the validity are chosen from
 * the current terms.
 */
import {
  colors,
  findHoursTier,
  NumberSelectorInput,
  PassDetailsSection,
  poolPassesDetails,
  presets,
  radius,
  Slider,
  Typography,
} from 'korvane';
import { StyleSheet, View } from 'react-native';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { writeDay } from '@/components/utils/time/writeTime';
import { ListingType, type ListingTypeName } from '@/core/enums/listing';
import { PassExpirationType } from '@/core/enums/passes';
import { FormQuestion } from './FormQuestion';
import type { EditableForm } from './normalizeFormFromPass';
import { PassOption } from './PassOption';

const copy = poolPassesDetails.passPricing;
/**
 * Limits of the hours in a month, which the number input is given as its range.
 */
const [FEWEST_HOURS, MOST_HOURS] = [4, 60];
/**
 * Both in percent. The most is a whole number of steps, 18 of 5, so a slider that counts from 0
 * can reach it exactly.
 */
const [MOST_OFF, DISCOUNT_STEP] = [90, 5];

/**
 * The options appear in this order.
 */
const VALIDITIES = [
  { type: PassExpirationType.END_OF_SEASON, label: copy.expirationType.endOfSeason },
  { type: PassExpirationType.INDEFINITELY, label: copy.expirationType.indefinitely },
];

type Props = {
  form: EditableForm;
  /** For a month, with its currency. */
  price: string;
  /**
   * Decides only the wording under the hours.
   */
  listingType: ListingTypeName;
  /**
   * The last day of the season, or null where the listing has none.
   */
  seasonEnd: string | null;
  onChange(changes: Partial<EditableForm>): void;
};

export function PassPricingSection({ form, price, listingType, seasonEnd, onChange }: Props) {
  const { discount, expirationType, hoursPerMonth } = form;
  // Explains the validity that is chosen now, so it changes as soon as the host picks the other
  // one. The last day of the season matters only to a pass that ends with it.
  const ending =
    expirationType === PassExpirationType.END_OF_SEASON
      ? describeSeasonEnd(seasonEnd)
      : copy.price.description;

  // The price is a polite live region: when the hours or the discount change it, a screen reader
  // reads out the new amount without cutting off what it is saying. The slider's value is
  // described with its percent sign for the same reason, as the bare number would not say what it
  // measures.
  return (
    <PassDetailsSection icon="price-tag" title={copy.title} variant="mobile">
      <View style={styles.section}>
        <View style={styles.hours}>
          <Typography weight="semibold">{copy.hoursPerMonth.title}</Typography>
          <NumberSelectorInput
            value={hoursPerMonth}
            min={FEWEST_HOURS}
            max={MOST_HOURS}
            accessibilityLabel="hours per month"
            onChange={(hours) => onChange({ hoursPerMonth: hours })}
          />
          <Typography size="sm" weight="medium" color="text-secondary" style={styles.centred}>
            {describeHours(hoursPerMonth, listingType)}
          </Typography>
        </View>

        <View>
          <View style={styles.line}>
            <Typography weight="semibold">{copy.discount.title}</Typography>
            <Typography weight="bold" color="text-accent">
              {discount}%
            </Typography>
          </View>
          <Slider
            value={discount}
            maximumValue={MOST_OFF}
            step={DISCOUNT_STEP}
            accessibilityLabel={copy.discount.title}
            describeValue={(percent) => `${percent}%`}
            onValueChange={(percent) => onChange({ discount: percent })}
          />
        </View>

        <View aria-live="polite" style={styles.price}>
          <Typography size="sm" weight="medium" color="text-secondary">
            {copy.price.mobileTitle}
          </Typography>
          <Typography variant="title" size="lg" weight="bold">
            {price}{' '}
            <Typography weight="medium" color="text-secondary">
              {copy.price.priceSuffix}
            </Typography>
          </Typography>
        </View>

        <View style={styles.validity}>
          <FormQuestion role="radiogroup" title={copy.expirationType.title}>
            {VALIDITIES.map(({ type, label }) => (
              <PassOption
                key={type}
                label={label}
                selected={type === expirationType}
                onPress={() => onChange({ expirationType: type })}
              />
            ))}
          </FormQuestion>
          <Typography size="sm" color="text-secondary">
            {ending}
          </Typography>
        </View>
      </View>
    </PassDetailsSection>
  );
}

/** A space that is open all year has no last day, and its passes can still end with the summer. */
const describeSeasonEnd = (lastDay: string | null) =>
  lastDay
    ? `${copy.expirationType.seasonEndsPrefix} ${writeDay(lastDay, 'July 4, 2024')}`
    : 'Renews every month until the summer ends';

/** What the hours of a month are good for. Only where guests come to swim, a swimmer stands before it. */
function describeHours(hoursPerMonth: number, listingType: ListingTypeName): string | undefined {
  // The hours may fall in no tier. The result is then undefined, and the line under the input
  // stays empty.
  const tier = findHoursTier(hoursPerMonth);
  // A pool takes the tier's description as it is written. For another type of space the sentence
  // is built from the tier's amount alone, with the word that suits the space.
  if (!tier || listingType === ListingType.pool) return tier?.description;
  return `Great for ${wordForSpace(tier.descriptionAmount, listingType)}`;
}

/**
 * The section spaces its questions widely, while `hours` and `validity` keep an explanation close
 * to the control it belongs to.
 */
const styles = StyleSheet.create({
  section: { gap: presets[4] },
  hours: { gap: presets[2] },
  centred: { textAlign: 'center' },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  price: {
    alignItems: 'center',
    gap: presets[1],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  validity: { gap: presets[2] },
});
