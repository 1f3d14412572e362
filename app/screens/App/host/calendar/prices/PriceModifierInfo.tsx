/*
 * Explains the modifier currently chosen in the calendar store and turns it into a PriceChange
 * when the host applies it. The sign of the modifier decides the text, the colours and the
 * button's label. Saving itself is left to the onSave callback, and `loading` comes back from
 * there.
 */
import { presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { useCalendarStore } from '@/screens/App/host/calendar/calendarStore';
import { isDiscount, modifierLook, toChoice } from './priceModifiers';

/**
 * The modifier is a signed percentage: -20 is a discount, 20 a surge, and 0 clears what was set.
 * The listing id travels along so that a late answer can be matched with the listing it was meant
 * for.
 */
export type PriceChange = { days: string[]; listingId: string; priceModifier: number };

type Props = {
  /** Replaces the standard text about discounts or surges. */
  details?: string;
  onSave(change: PriceChange): void;
  loading: boolean;
};

const ON_DISCOUNTS =
  'Setting a discount is a great way to boost your hierarchy in search! Hosts usually see a 40% increase in bookings with discounts.';
const ON_SURGES =
  'Price increases are good when demand is very high in your area, however boosting your rates will likely hurt your conversion.';

/** Explains the chosen discount or surge, with the button that applies it to the selected days. */
export function PriceModifierInfo({ details, onSave, loading }: Props) {
  // Rounded to a value the picker offers, so that the text and the saved price agree with the disc
  // in the middle. A stored 0 becomes -10, and -25 becomes -30, because the earlier of two equally
  // close choices wins.
  const priceModifier = useCalendarStore((calendar) => toChoice(calendar.priceModifier));
  const days = useCalendarStore(({ selectedDays }) => selectedDays);
  const listingId = useCalendarStore(({ listing }) => listing?.id);
  const { ink, surface } = modifierLook(priceModifier);

  // Without a listing the button is disabled, and the check in onPress also ensures that onSave
  // gets a real id. The days are passed as they are selected at the time of the press.
  return (
    <View style={styles.info}>
      <View style={[styles.box, { backgroundColor: surface }]}>
        <LagunexSvg icon="DiscountIcon" color={ink} width={28} height={28} />
        <Text preset="subheadline-small" style={styles.text}>
          {details ?? (isDiscount(priceModifier) ? ON_DISCOUNTS : ON_SURGES)}
        </Text>
      </View>
      <Button
        text={`Apply ${isDiscount(priceModifier) ? 'Discount' : 'Boost'}`}
        loading={loading}
        disabled={!listingId}
        onPress={() => listingId && onSave({ days, listingId, priceModifier })}
        style={{ backgroundColor: ink }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  info: { gap: presets[3] },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.md,
  },
  text: { flex: 1 },
});
