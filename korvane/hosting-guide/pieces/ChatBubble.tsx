/*
 * Draws one chat message as a floating bubble, placed absolutely near the bottom of its parent.
 * The sender alone decides the side, the colours and which lower corner is tightened.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { shadows } from '../../tokens/shadows';
import { overlaidType } from './GuidePicture';

/**
 * The two senders are also keys of the styles below, so a new one needs a style of the same name.
 */
type Props = { from: 'guest' | 'host'; children: string };

/** A message over a picture: a guest's on the left, the host's own on the right. */
export function ChatBubble({ from, children }: Props) {
  return (
    <View style={[styles.bubble, styles[from]]}>
      <Typography
        {...overlaidType}
        size="sm"
        weight="semibold"
        color={from === 'host' ? 'text-on-accent' : 'text-primary'}
      >
        {children}
      </Typography>
    </View>
  );
}

/**
 * Smaller than the bubble's other corners, on the side where the sender is, so that it reads as a
 * speech tail.
 */
const CORNER = 6;

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    bottom: 12,
    maxWidth: '92%',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: radius.lg,
    boxShadow: shadows.floating,
  },
  guest: { left: 12, borderBottomLeftRadius: CORNER, backgroundColor: colors['background-elevated'] },
  host: { right: 12, borderBottomRightRadius: CORNER, backgroundColor: colors['background-accent'] },
});
