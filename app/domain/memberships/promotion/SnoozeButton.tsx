/*
 * Draws a round close control that snoozes a card through the shared sheets store. It tells its
 * parent nothing, so whoever lists the cards has to read the store to hide one.
 */
import { addDays } from 'date-fns/addDays';
import { colors, MIN_TARGET, presets, radius, shadows, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { sheetsStore } from '@/core/stores/sheetsStore';

const SNOOZE_DAYS = 7;

/** Lies in a card's top-right corner, and snoozes the card under `name`. */
export function SnoozeButton({ name, title }: { name: string; title: string }) {
  // The date is taken at the press, so a press on 3 June gives an expiry on 10 June.
  const snooze = () =>
    sheetsStore
      .getState()
      .pushFirstTimeSheetTimer({ name, expiresOn: addDays(new Date(), SNOOZE_DAYS) }, true);

  return (
    <Touchable aria-label={`Close ${title}`} onPress={snooze} style={styles.target}>
      <View style={styles.circle}>
        <LagunexSvg icon="Cross" width={10} height={10} color={colors['text-primary']} />
      </View>
    </Touchable>
  );
}

/**
 * The pressable square is `MIN_TARGET` wide, while the circle centred in it is only 10 + 2 * 5 =
 * 20 across.
 */
const styles = StyleSheet.create({
  target: {
    position: 'absolute',
    top: -presets[1],
    right: -presets[1],
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: {
    padding: 5,
    borderRadius: radius.full,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
});
