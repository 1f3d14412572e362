/*
 * Draws a tip card: a picture on top, then a lightbulb with its label, the heading and body, and
 * last whatever children the caller adds. The children go below the texts and not into the
 * picture, so nothing is laid over it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../icons/Icon';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { GuidePicture } from './GuidePicture';
import { GuideTexts } from './GuideTexts';

type Props = {
  label: string;
  title: string;
  body: string;
  picture: number;
  pictureRatio?: 'wide' | 'scene';
  children?: ReactNode;
};

export function GuideTip({ label, title, body, picture, pictureRatio = 'wide', children }: Props) {
  return (
    <View style={styles.card}>
      <GuidePicture source={picture} ratio={pictureRatio} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.label}>
          <Icon name="lightbulb" width={16} color="text-warning" />
          <Typography size="sm" weight="bold" color="text-warning">
            {label}
          </Typography>
        </View>
        <GuideTexts title={title} body={body} />
        {children}
      </View>
    </View>
  );
}

/**
 * `card` clips its content to its own rounded corners, so `picture` takes back the radius that
 * GuidePicture sets. That works because GuidePicture applies the caller's style last.
 */
const styles = StyleSheet.create({
  card: { borderRadius: radius.xl, overflow: 'hidden', backgroundColor: colors['yellow-100'] },
  picture: { borderRadius: 0 },
  texts: { gap: 12, padding: presets[4] },
  label: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
});
