/*
 * Offers the printable sign with a picture, a price line and a download button. One busy flag from
 * `useSubmit` drives the whole button: while the save runs it is disabled, loses its icon and
 * changes its label. The result isn't handled here, because `savePaperSign` shows its own alerts.
 */
import { Button, presets, Typography, welcomeKit } from 'korvane';
import sign from 'korvane/assets/onboarding/welcome-kit-download.webp';
import { Image, StyleSheet, View } from 'react-native';
import { useSubmit } from '@/components/form/useSubmit';
import { moderateScale } from '@/components/theme/scaling';
import { savePaperSign } from './savePaperSign';

const { download } = welcomeKit;
/**
 * Used for both width and height, so the picture stays square on every scale.
 */
const SIZE = moderateScale(95);

export function DownloadSign() {
  const [save, isSaving] = useSubmit(savePaperSign);

  return (
    <View style={styles.section}>
      <View style={styles.offer}>
        <Image aria-hidden source={sign} style={styles.picture} />
        <View style={styles.words}>
          <Typography size="lg" weight="bold">
            {download.title}
          </Typography>
          <Typography color="text-secondary">{download.cost}</Typography>
        </View>
      </View>
      <Button
        fullWidth
        variant="secondary"
        buttonStyle="capsule"
        rightIcon={isSaving ? undefined : 'download'}
        disabled={isSaving}
        aria-busy={isSaving}
        onPress={save}
      >
        {isSaving ? 'Downloading…' : download.cta}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: presets[3] },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: SIZE, height: SIZE, borderRadius: moderateScale(12) },
  words: { flex: 1, gap: presets[1] },
});
