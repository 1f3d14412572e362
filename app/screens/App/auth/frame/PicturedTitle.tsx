import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { StepTitle } from './StepTitle';

type Props = { picture: ComponentType<SvgProps>; children: string };

/** Title and picture stand side by side, so that the step's button stays above the keyboard. */
export function PicturedTitle({ picture: Picture, children }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.title}>
        <StepTitle>{children}</StepTitle>
      </View>
      <Picture aria-hidden width={108} height={72} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flex: 1, maxWidth: 180 },
});
