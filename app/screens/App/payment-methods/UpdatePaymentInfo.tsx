/*
 * Lets a guest make one saved card the default or delete it. The tick is a local draft that
 * reaches the server only through Save, while Delete acts directly; both go through useChangeCard,
 * which calls onDone on success and puts a message into errorMsg on failure. The card itself comes
 * in as a prop and is not reread here, so the screen counts on onDone to lead away once the change
 * is made.
 */
import { colors, LinearGradient, presets, radius, shadows, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  Button,
  Checkbox,
  DoubleTapGuard,
  ErrorComponent,
  horizontalSpacing,
  LagunexSvg,
  Loader,
  ScreenLayout,
} from '@/components';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { describeExpiry } from '@/domain/payments/cards/describeExpiry';
import { getCardLagunexIcon } from '@/domain/payments/getCardLagunexIcon';
import { useChangeCard } from './useChangeCard';

type Props = { card: CheckoutPaymentMethod; onDone(): void };

/** Where a saved card becomes the default one, or is deleted. */
export function UpdatePaymentInfo({ card, onDone }: Props) {
  // Needed because the error box takes a width in numbers: the window's width less the horizontal
  // spacing on both sides.
  const { width } = useWindowDimensions();
  // An empty string means that there is no error. The hook clears it through the same setter at
  // the start of each try, and a press on the error box clears it too.
  const [errorMsg, setErrorMsg] = useState('');
  // The flag may be missing on a card, and `!!` makes that false, so the comparison that enables
  // Save is between two booleans.
  const [isDefault, setIsDefault] = useState(!!card.isDefault);
  const { makeDefault, remove, isRunning } = useChangeCard(card.id, { onDone, onFailure: setErrorMsg });

  // Save stays disabled while the tick equals what the card came with. For a card that is not the
  // default that is false against false; ticking the box makes it true against false and enables
  // the button. Delete alone is wrapped in DoubleTapGuard, as it has no further question before
  // it.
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

/** A saved card as it lies in the wallet. */
function CardFace({ card }: { card: CheckoutPaymentMethod }) {
  // A card with last4 "4444" and brand "mastercard" reads "•••• 4444 (MASTERCARD)". The tests look
  // for that very text, so a change of wording here has to be made there as well.
  return (
    <LinearGradient
      colors={[colors['accent-500'], colors['accent-800'], colors['accent-950']]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.card}
    >
      <LagunexSvg icon={getCardLagunexIcon(card)} width={56} height={36} style={styles.brand} />
      <View>
        <Text weight="semibold" color="text-on-inverse-secondary">
          Card number
        </Text>
        <Text preset="title-4" color="white">
          {`•••• ${card.last4} (${card.brand?.toUpperCase()})`}
        </Text>
      </View>
      <Text preset="subheadline" color="text-on-inverse-secondary">
        {describeExpiry(card)}
      </Text>
    </LinearGradient>
  );
}

/**
 * `words` may shrink so that a long label wraps beside the checkbox instead of running out of the
 * row. The card fills the width up to 360 and is centred beyond that.
 */
const styles = StyleSheet.create({
  content: { gap: presets[3] },
  error: { flexGrow: 0, marginVertical: 0, borderRadius: radius.sm },
  choice: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 48 },
  words: { flexShrink: 1 },
  delete: { color: colors['text-danger'] },
  card: {
    // As high as a real card, or higher where the letters are large.
    minHeight: 200,
    width: '100%',
    maxWidth: 360,
    alignSelf: 'center',
    justifyContent: 'space-between',
    gap: presets[2],
    padding: presets[4],
    borderRadius: radius.lg,
    boxShadow: shadows.floating,
  },
  brand: { alignSelf: 'flex-end' },
});
