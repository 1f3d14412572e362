/*
 * Draws a card that invites the host to announce passes to fans: a picture beside two texts, with
 * a full-width button below. The variant picks the frame and text sizes from a table, and the
 * texts fall back to the shared copy one by one.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Illustration from '../assets/pool-passes/announce-to-fans.svg';
import { Button } from '../controls/button/Button';
import { poolPassesLive } from '../copy/pool-passes/poolPassesLive';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';

/**
 * `as const` keeps values such as 'sm' as literals, so they can be spread into `Typography`
 * without widening to plain strings.
 */
const VARIANTS = {
  desktop: {
    frame: { borderRadius: 32, padding: 24 },
    title: { variant: 'title', size: 'sm' },
    description: { size: 'base' },
  },
  mobile: {
    frame: { borderRadius: 20, padding: 18 },
    title: { variant: 'body', size: 'base', letterSpacing: -0.16 },
    description: { size: 'sm' },
  },
} as const;

type AnnounceToFansProps = {
  title?: string;
  description?: string;
  ctaCopy?: string;
  onCta?: () => void;
  variant?: keyof typeof VARIANTS;
};

/**
 * The defaults step in only for `undefined`; an empty string is kept and shows no text.
 */
export function AnnounceToFans({
  title = poolPassesLive.fans.title,
  description = poolPassesLive.fans.description,
  ctaCopy = poolPassesLive.fans.cta,
  onCta,
  variant = 'desktop',
}: AnnounceToFansProps) {
  const look = VARIANTS[variant];

  // Equal heights for the start and end make the gradient run straight from left to right. The
  // button's handler is wrapped so that `onCta` may be missing and gets no press event. The
  // picture is hidden from screen readers, which leaves them the texts and the button.
  return (
    <LinearGradient
      colors={[colors['accent-200'], colors['neutral-100']]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={[styles.card, look.frame]}
    >
      <View style={styles.row}>
        <View aria-hidden>
          <Illustration width={56} height={70} />
        </View>
        <View style={styles.texts}>
          <Typography weight="bold" {...look.title}>
            {title}
          </Typography>
          <Typography weight="medium" color="text-secondary" {...look.description}>
            {description}
          </Typography>
        </View>
      </View>
      <Button variant="primary" size="lg" buttonStyle="capsule" fullWidth onPress={() => onCta?.()}>
        {ctaCopy}
      </Button>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', gap: 26, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 26 },
  texts: { flex: 1, gap: presets[1] },
});
