import { StyleSheet, View } from 'react-native';
import cover from '../assets/hosting-guide/welcome-tip.jpg';
import { Button } from '../controls/button/Button';
import { hostingGuideIntro as copy } from '../copy/hosting-guide/hostingGuideIntro';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { GuideHeading } from './pieces/GuideHeading';
import { GuidePicture } from './pieces/GuidePicture';

type HostingGuideIntroProps = { onReadGuide(): void; onDoLater(): void };

export function HostingGuideIntro({ onReadGuide, onDoLater }: HostingGuideIntroProps) {
  return (
    <View style={styles.card}>
      <GuidePicture source={cover} ratio="wide" />
      <View style={styles.texts}>
        <GuideHeading centred>{copy.introTitle}</GuideHeading>
        <Typography color="text-secondary" style={styles.centred}>
          {copy.introBody}
        </Typography>
      </View>
      <View style={styles.buttons}>
        <Button size="xl" buttonStyle="capsule" fullWidth onPress={() => onReadGuide()}>
          {copy.introReadGuide}
        </Button>
        <Button size="md" variant="ghost" buttonStyle="capsule" fullWidth onPress={() => onDoLater()}>
          {copy.introDoLater}
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: presets[4], padding: presets[4] },
  texts: { gap: presets[2] },
  centred: { textAlign: 'center' },
  buttons: { gap: presets[1] },
});
