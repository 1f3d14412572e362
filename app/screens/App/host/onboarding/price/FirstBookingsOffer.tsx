/*
 * Shows a card with a switch for a discount on a host's first bookings, and a few words on its
 * benefit where there is room. The parent owns the value: isOn comes in, and a flip of the switch
 * goes out through onChange.
 */
import { colors, presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { CustomToggle } from '@/components/controls/CustomToggle';
import { FooterCard } from '@/screens/App/host/onboarding/FooterCard';
import { useIsShortWindow } from '@/screens/App/host/onboarding/useIsShortWindow';

type Props = { isOn: boolean; onChange(isOn: boolean): void };

/**
 * Shown as text and also read out as the switch's label, so the two can't drift apart.
 */
const OFFER = 'Offer 20% off your first 3 bookings';

export function FirstBookingsOffer({ isOn, onChange }: Props) {
  // In a short window the explanation goes, while the offer and its switch stay.
  const isShort = useIsShortWindow();
  return (
    <FooterCard>
      <View style={styles.row}>
        <Typography weight="bold" style={styles.offer}>
          {OFFER}
        </Typography>
        <CustomToggle
          accessibilityLabel={OFFER}
          value={isOn}
          icon="Check"
          iconColor={colors.white}
          iconFillColor={colors['accent-500']}
          onValueUpdated={onChange}
        />
      </View>
      {!isShort && (
        <Typography size="sm" color="secondary">
          Get booked and earn great reviews early. Hosts who offer this discount earn 15% more in their first
          year.
        </Typography>
      )}
    </FooterCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  offer: { flex: 1 },
});
