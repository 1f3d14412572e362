import { StyleSheet, View } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import type { ShareLinkProps } from './ShareLink';
import { ShareLinkShareItem } from './ShareLinkShareItem';
import { ShareTexts } from './ShareTexts';

type Props = Pick<ShareLinkProps, 'url' | 'onCopy' | 'shareItems' | 'subtitle' | 'bookingsText' | 'style'> & {
  title?: string;
};

export function BasicShareLink({ title, url, onCopy, subtitle, bookingsText, shareItems, style }: Props) {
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
        <View style={styles.items}>
          {shareItems.map((item) => (
            <ShareLinkShareItem key={item.title} {...item} />
          ))}
        </View>
      </View>
    </View>
  );
}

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
  items: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: presets[2] },
});
