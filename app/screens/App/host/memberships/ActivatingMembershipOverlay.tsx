import { colors, presets } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { DotsLoader } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { useAnnouncement } from '@/components/useAnnouncement';
import { backButton } from '@/platform/backButton';

const holdBack = () => true;

/** Covers its screen while passes are being saved, and holds the back button. */
export function ActivatingMembershipOverlay({ customText = 'Activating your Passes' }) {
  useEffect(() => backButton.onPress(holdBack), []);
  useAnnouncement(customText);

  return (
    <View style={styles.cover}>
      <DotsLoader dotCount={3} />
      <CentredText role="status" preset="headline" weight="bold" color="blue">
        {customText}
      </CentredText>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[4],
    padding: presets[5],
    backgroundColor: colors['blue-50'],
  },
});
