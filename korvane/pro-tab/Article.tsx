/*
 * Draws a row for an article: a square picture, name and description, and an arrow at the end. The
 * picture is hidden from screen readers, which leaves the texts to speak for the row.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { CoverImage } from '../layout/CoverImage';
import { presets } from '../presets';
import type { ImageInput } from '../styles/normalizeImageSource';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';

const LOOKS = {
  desktop: { side: 96, gap: 24, name: { weight: 'medium', letterSpacing: 0.08 } },
  mobile: { side: 80, gap: 20, name: { weight: 'bold', letterSpacing: 0.16 } },
} as const;

type ArticleProps = {
  imageSrc: ImageInput;
  name: string;
  description: string;
  variant?: keyof typeof LOOKS;
};

/** An article to read elsewhere. The press belongs to whatever is around the row. */
export function Article({ imageSrc, name, description, variant = 'desktop' }: ArticleProps) {
  // Whatever is not `desktop` gets the mobile look, so a value outside the type still finds an
  // entry instead of failing at `look.gap`. A variant left out has already become `desktop`.
  const look = LOOKS[variant === 'desktop' ? 'desktop' : 'mobile'];

  return (
    <View style={[styles.row, { gap: look.gap }]}>
      <View aria-hidden style={[styles.picture, { width: look.side, height: look.side }]}>
        <CoverImage image={imageSrc} />
      </View>
      <View style={styles.texts}>
        <Typography color="primary" {...look.name}>
          {name}
        </Typography>
        <Typography size="sm" weight="medium" color="secondary" letterSpacing={0.07}>
          {description}
        </Typography>
      </View>
      <Icon name="arrow-up-right" width={20} color="text-primary" />
    </View>
  );
}

/**
 * The texts take the width between picture and arrow and wrap there. The clipping rounds the
 * picture's corners, and the grey ground lies behind it.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  picture: { borderRadius: 10, backgroundColor: colors['neutralLight-300'], overflow: 'hidden' },
  texts: { flex: 1, gap: presets[1] },
});
