/*
 * Sets a heading over a paragraph in the secondary text colour; `size` reaches the heading alone,
 * so the body keeps Typography's default size whatever the caller picks.
 */
import { View } from 'react-native';
import { presets } from '../../presets';
import { evenLines } from '../../text/evenLines';
import { Typography } from '../../text/Typography';

type Props = { title: string; body: string; size?: 'xs' | 'sm' | 'base' };

export function GuideTexts({ title, body, size = 'sm' }: Props) {
  return (
    <View style={{ gap: presets[1] }}>
      <Typography role="heading" variant="title" size={size} textBreakStrategy="balanced" style={evenLines}>
        {title}
      </Typography>
      <Typography color="text-secondary">{body}</Typography>
    </View>
  );
}
