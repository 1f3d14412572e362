import { StyleSheet } from 'react-native';
import { Typography } from '../text/Typography';

type Props = { subtitle: string; bookingsText?: string; centred?: boolean };

export function ShareTexts({ subtitle, bookingsText, centred }: Props) {
  return [subtitle, bookingsText].map(
    (text, index) =>
      !!text && (
        <Typography
          // biome-ignore lint/suspicious/noArrayIndexKey: each has its place.
          key={index}
          size="sm"
          emphasized="semi"
          color="text-secondary"
          letterSpacing={0.07}
          style={centred && styles.centred}
        >
          {text}
        </Typography>
      ),
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
