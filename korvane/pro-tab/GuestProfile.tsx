import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { presets } from '../presets';
import type { ImageInput } from '../styles/normalizeImageSource';
import { Typography } from '../text/Typography';
import { GuestPhoto } from './GuestPhoto';

type Props = { image?: ImageInput; name: string; children?: ReactNode };

/** Who a panel is about. What the guest says of themselves goes below the name. */
export const GuestProfile = ({ image, name, children }: Props) => (
  <View style={styles.profile}>
    <GuestPhoto image={image} size="md" />
    <Typography
      role="heading"
      variant="title"
      size="xl"
      weight="bold"
      letterSpacing={-0.2}
      style={styles.name}
    >
      {name}
    </Typography>
    {children}
  </View>
);

const styles = StyleSheet.create({
  profile: { alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingBottom: presets[4] },
  // In a browser, a long word would go on beyond the panel.
  name: { maxWidth: '100%', textAlign: 'center' },
});
