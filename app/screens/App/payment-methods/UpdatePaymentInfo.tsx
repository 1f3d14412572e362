import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import {
  Button,
  Checkbox,
  DoubleTapGuard,
  ErrorComponent,
  horizontalSpacing,
  Loader,
  ScreenLayout,
} from '@/components';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { CardFace } from './CardFace';
import { useChangeCard } from './useChangeCard';

type Props = { card: CheckoutPaymentMethod; onDone(): void };

/** Where a saved card becomes the default one, or is deleted. */
export function UpdatePaymentInfo({ card, onDone }: Props) {
  const { width } = useWindowDimensions();
  const [errorMsg, setErrorMsg] = useState('');
  const [isDefault, setIsDefault] = useState(!!card.isDefault);
  const { makeDefault, remove, isRunning } = useChangeCard(card.id, { onDone, onFailure: setErrorMsg });

  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Edit payment method"
      addHorizontalSpacing
      keyboardAwareScrollViewProps={{ contentContainerStyle: styles.content }}
    >
      <Loader transparent loading={isRunning} />
      {!!errorMsg && (
        <ErrorComponent
          errorText={errorMsg}
          onClick={() => setErrorMsg('')}
          width={width - 2 * horizontalSpacing.midLarge}
          containerStyle={styles.error}
        />
      )}
      <CardFace card={card} />
      <Touchable
        role="checkbox"
        aria-checked={isDefault}
        onPress={() => setIsDefault(!isDefault)}
        style={styles.choice}
      >
        <Checkbox isSquare selected={isDefault} />
        <Text style={styles.words}>Set as default?</Text>
      </Touchable>
      <Button text="Save" disabled={isDefault === !!card.isDefault} onPress={makeDefault} />
      <DoubleTapGuard>
        <Button preset="fullWidthGhost" text="Delete" textStyle={styles.delete} onPress={remove} />
      </DoubleTapGuard>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[3] },
  error: { flexGrow: 0, marginVertical: 0, borderRadius: radius.sm },
  choice: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 48 },
  words: { flexShrink: 1 },
  delete: { color: colors['text-danger'] },
});
