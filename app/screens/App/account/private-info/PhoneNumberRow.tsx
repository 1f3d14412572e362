/*
 * Shows the signed-in user's phone number, or an invitation to add one, and leaves what a press
 * does to the parent. It reads the number from the user store, so it redraws when that changes.
 */
import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';
import { useUserStore } from '@/core/stores/userStore';
import { formatPhone } from '@/domain/account/formatPhone';

export function PhoneNumberRow({ onPress }: { onPress(): void }) {
  const number = useUserStore((state) => state.user?.mobile_number);
  const countryCode = useUserStore((state) => state.user?.country_phone_code);
  // Falls back to the raw number where formatting yields nothing.
  const text = number ? formatPhone(number, countryCode, true) || number : 'Add your number';

  return (
    <Touchable
      aria-label={number ? `Change phone number ${text}` : text}
      onPress={onPress}
      style={styles.row}
    >
      <Text color={number ? 'primary' : 'secondary'} style={styles.number}>
        {text}
      </Text>
      <Text color="blue" weight="bold">
        {number ? 'Change' : 'Add'}
      </Text>
      <LagunexSvg icon="ChevronRight" color={colors['accent-500']} />
    </Touchable>
  );
}

/**
 * The negative margin offsets part of the minimum touch height, so the section around the row
 * grows less.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1],
    minHeight: MIN_TARGET,
    marginVertical: -presets[2],
  },
  number: { flex: 1 },
});
