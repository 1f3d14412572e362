/*
 * Sets two buttons at opposite ends of a row, one to leave and one to go on, the latter disabled
 * until `canGoOn` is true. It keeps no state, so the caller decides when a choice is enough and
 * what each press does.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { horizontalSpacing } from '@/components/theme/spacing';

type Props = { canGoOn: boolean; onNext(): void; onNevermind(): void };

/** Under the reasons of a full-screen step. */
export const ReasonFooter = ({ canGoOn, onNext, onNevermind }: Props) => (
  <View style={styles.footer}>
    <Button preset="linkInline2" text="Nevermind" onPress={onNevermind} />
    <Button preset="halfWidthPrimary" text="Next" disabled={!canGoOn} onPress={onNext} />
  </View>
);

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
});
