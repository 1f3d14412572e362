import { presets, radius, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button, ErrorComponent, horizontalSpacing, Loader } from '@/components';
import { PageTitle } from '@/components/text/PageTitle';
import type { PaymentSource } from '@/core/stores/userStore';
import { type CardEntry, EMPTY_CARD } from './CardEntry';
import { CardFields } from './CardFields';
import { useSaveCard } from './useSaveCard';
import type { CardFormOrigin } from './useTrackSavedCard';

export type AddPaymentMethodProps = CardFormOrigin & {
  /** Called with the card once it is saved. The form itself goes nowhere. */
  onAddedMethod(card: PaymentSource): void;
  /** The form stands in a bottom sheet. */
  dynamicSizing?: boolean;
  title?: string;
  subtitle?: string;
};

/** The room that "Save" takes under the fields, for the scroll view around the form to keep above the keyboard. */
export const SAVE_CLEARANCE = 100;

/** The form for a new card. What is typed lives and dies with it. */
export function AddPaymentMethod({
  onAddedMethod,
  dynamicSizing = false,
  title = 'Add a new card',
  subtitle,
  ...origin
}: AddPaymentMethodProps) {
  const { width } = useWindowDimensions();
  const [card, setCard] = useState(EMPTY_CARD);
  const [error, setError] = useState('');
  const [startSave, isSaving] = useSaveCard(card, { origin, onAddedMethod, onFailure: setError });
  const isComplete = Object.values(card).every((text) => text.trim());

  function save() {
    // The error of the last try says nothing about this one.
    setError('');
    startSave();
  }

  const change = (changes: Partial<CardEntry>) => setCard((current) => ({ ...current, ...changes }));

  return (
    <View style={styles.form}>
      <View>
        <PageTitle>{title}</PageTitle>
        {!!subtitle && (
          <Text preset="subheadline" color="secondary">
            {subtitle}
          </Text>
        )}
      </View>
      {!!error && (
        <ErrorComponent
          errorText={error}
          onClick={() => setError('')}
          width={width - 2 * MARGIN}
          containerStyle={styles.error}
        />
      )}
      <CardFields card={card} onChange={change} onSubmit={save} isBottomSheet={dynamicSizing} />
      <Button text="Save" disabled={!isComplete || isSaving} onPress={save} style={styles.save} />
      <Loader transparent loading={isSaving} />
    </View>
  );
}

const MARGIN = horizontalSpacing.midLarge;

const styles = StyleSheet.create({
  form: { gap: presets[3], paddingHorizontal: MARGIN, paddingBottom: presets[3] },
  error: { marginVertical: 0, borderRadius: radius.sm },
  save: { marginTop: presets[2] },
});
