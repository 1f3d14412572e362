/*
 * Draws a subtitle and an optional bookings line as sibling texts in one shared look, leaving
 * their spacing and placing to the parent.
 */
import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '../text/Typography';

const LOOK: TypographyProps = {
  size: 'sm',
  emphasized: 'semi',
  color: 'text-secondary',
  letterSpacing: 0.07,
};

type Props = { subtitle: string; bookingsText?: string; centred?: boolean };

export function ShareTexts({ subtitle, bookingsText, centred }: Props) {
  const style = centred && styles.centred;

  // An empty bookingsText is dropped like a missing one, so it leaves no blank line.
  return (
    <>
      <Typography {...LOOK} style={style}>
        {subtitle}
      </Typography>
      {!!bookingsText && (
        <Typography {...LOOK} style={style}>
          {bookingsText}
        </Typography>
      )}
    </>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
