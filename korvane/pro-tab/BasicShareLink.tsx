/*
 * Lays out a link for sharing: an optional title, a pill that copies the link, and below it the
 * other ways to share. Copying is left to `onCopy`, and the share items bring their own props. The
 * item area is limited to a computed width, so that wrapping yields rows of similar length.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import type { ShareLinkLayoutProps } from './ShareLinkLayoutProps';
import { ShareLinkShareItem, useShareItemWidth } from './ShareLinkShareItem';
import { ShareTexts } from './ShareTexts';

const GAP = presets[2];
/**
 * The screen margins assumed on both sides, 32 points in all; a parent with other margins makes
 * the count of fitting items inexact.
 */
const MARGINS = 2 * presets[3];

/** The width for rows of even length: six items stand three and three, not five and one. */
function useEvenRows(count: number) {
  // The last item of a row has no gap after it, so one GAP is added before dividing and taken off
  // at the end. With items 72 wide and a screen of 440, (440 - 32 + 8) / 80 lets five fit; six
  // items then need two rows of three, 3 * 80 - 8 = 232 wide. The lower limits of 1 keep both
  // divisions valid on a tiny screen and for an empty list.
  const { width } = useWindowDimensions();
  const step = useShareItemWidth() + GAP;
  const fitting = Math.max(1, Math.floor((width - MARGINS + GAP) / step));
  const rows = Math.max(1, Math.ceil(count / fitting));
  return Math.ceil(count / rows) * step - GAP;
}

export function BasicShareLink({
  title,
  url,
  onCopy,
  subtitle,
  bookingsText,
  shareItems,
  style,
}: ShareLinkLayoutProps) {
  const maxWidth = useEvenRows(shareItems.length);

  // The label speaks the whole address, which the single line may cut short. An empty subtitle
  // gets the default text as well. Item titles are keys and must differ.
  return (
    <View style={[styles.block, style]}>
      {!!title && (
        <Typography
          role="heading"
          variant="title"
          size="sm"
          weight="bold"
          letterSpacing={-0.2}
          style={styles.centred}
        >
          {title}
        </Typography>
      )}
      <Touchable
        aria-label={`Copy link: ${url}`}
        pressedOpacity={0.9}
        onPress={() => onCopy()}
        style={styles.link}
      >
        <Icon name="duckie" width={20} color="text-accent" style={styles.fixed} />
        <Typography emphasized="semi" numberOfLines={1} style={styles.url}>
          {url}
        </Typography>
        <Icon name="copy" width={20} color="text-primary" style={styles.fixed} />
      </Touchable>
      <View style={styles.share}>
        <ShareTexts
          centred
          subtitle={subtitle || 'More ways to share your link'}
          bookingsText={bookingsText}
        />
        <View style={[styles.items, { maxWidth }]}>
          {shareItems.map((item) => (
            <ShareLinkShareItem key={item.title} {...item} />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The gap of `items` has to stay the GAP that `useEvenRows` counts with, or the rows would break
 * elsewhere.
 */
const styles = StyleSheet.create({
  block: { width: '100%', gap: presets[4] },
  centred: { textAlign: 'center' },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    minHeight: 52,
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderColor: colors['border-accent'],
    borderRadius: 30,
    backgroundColor: colors['accent-50'],
  },
  url: { flex: 1 },
  fixed: { flexShrink: 0 },
  share: { gap: 12 },
  items: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    gap: GAP,
  },
});
