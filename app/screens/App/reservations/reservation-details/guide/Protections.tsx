/*
 * Draws a list of protections, each a picture with a line of text. The guides for guests and for
 * hosts choose their own entries and share fromFraud.
 */
import { presets, Text } from 'korvane';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import PaymentPicture from './pictures/payment-protection.svg';
import PeoplePicture from './pictures/people-protection.svg';
import PropertyPicture from './pictures/property-protection.svg';

const PICTURE = 40;
/**
 * The keys are also the values that protects may take, so a new kind of protection starts with a
 * picture here.
 */
const PICTURES = { payment: PaymentPicture, people: PeoplePicture, property: PropertyPicture };

type Protection = { protects: keyof typeof PICTURES; text: string };

export const fromFraud: Protection = {
  protects: 'payment',
  text: 'Payment protection from fraud and scams',
};

/** What only a booking within the app comes with. */
export function Protections({ protections }: { protections: Protection[] }) {
  // The text serves as the key of its row, so no two entries in one list may read the same.
  return (
    <View style={styles.rows}>
      {protections.map(({ protects, text }) => {
        // JSX takes a lower-case name for a built-in element, so the picture needs a capitalised
        // one.
        const Picture: ComponentType<SvgProps> = PICTURES[protects];
        return (
          <View key={text} style={styles.row}>
            <Picture aria-hidden width={PICTURE} height={PICTURE} />
            <Text weight="semibold" color="text-accent" style={styles.text}>
              {text}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: presets[3], paddingTop: presets[2] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  text: { flex: 1 },
});
