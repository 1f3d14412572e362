/*
 * Shows the price of the guest's add-ons, or an alert with a retry when it could not be loaded. A
 * failure is checked first and hides the amount even while loading.
 */
import { presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LoadingText } from '@/components';
import { Localization } from '@/core/localization/Localization';
import type { GuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';

/**
 * A missing price difference is formatted as 0, with its cents written out.
 */
type Props = { price: GuestPriceDifference; countryCode?: string | null };

/** What the guest's changes cost. */
export const AddedPrice = ({ price, countryCode }: Props) =>
  price.hasFailed ? (
    <View role="alert" style={styles.column}>
      <Text preset="caption" color="red">
        We couldn't load the price.
      </Text>
      <Touchable onPress={price.retry} drawnHeight={22}>
        <Text preset="subheadline" weight="bold" color="blue">
          Try again
        </Text>
      </Touchable>
    </View>
  ) : (
    <View style={styles.column}>
      <Text preset="subheadline" weight="bold">
        Add-ons
      </Text>
      <LoadingText preset="headline" weight="bold" loading={price.loading} loaderWidth={72}>
        {Localization(countryCode).formatCurrency(price.difference ?? 0, { showZeroCents: true })}
      </LoadingText>
    </View>
  );

/**
 * Both branches share this column, so its width stays within the same bounds when an alert
 * replaces the price.
 */
const styles = StyleSheet.create({ column: { gap: presets[0], minWidth: 88, maxWidth: '45%' } });
