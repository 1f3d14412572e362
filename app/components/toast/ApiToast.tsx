import WarningCircle from '@phosphor-icons/core/assets/bold/warning-circle-bold.svg';
import CheckCircle from '@phosphor-icons/core/assets/fill/check-circle-fill.svg';
import { colors, Text } from 'korvane';
import { StyleSheet } from 'react-native';
import type { ToastConfigParams } from 'react-native-toast-message';
import { ToastCard } from './ToastCard';

type Props = ToastConfigParams<unknown>;

export const ApiError = (props: Props) => <ApiToast {...props} fill={colors.red} Glyph={WarningCircle} />;

export const ApiSuccess = (props: Props) => <ApiToast {...props} fill={colors.green} Glyph={CheckCircle} />;

function ApiToast({ text1, isVisible, fill, Glyph }: Props & { fill: string; Glyph: typeof CheckCircle }) {
  return (
    <ToastCard message={text1} isVisible={isVisible} style={{ backgroundColor: fill }}>
      <Glyph aria-hidden width={24} height={24} color={colors.white} />
      <Text weight="semibold" color="white" style={styles.text}>
        {text1}
      </Text>
    </ToastCard>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
});
