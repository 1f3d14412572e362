/*
 * Presents the starter kit: a small collage, its title and cost, a list of contents that folds
 * out, and a button that opens the shop page in the app's web view. The words come from
 * welcomeKit.order, and the fold is the component's own state, so it is closed again whenever the
 * component is mounted anew.
 */
import { Button, colors, Icon, type IconName, presets, Touchable, Typography, welcomeKit } from 'korvane';
import bottomLeft from 'korvane/assets/onboarding/order-bottom-left.webp';
import bottomRight from 'korvane/assets/onboarding/order-bottom-right.webp';
import topLeft from 'korvane/assets/onboarding/order-top-left.webp';
import topRight from 'korvane/assets/onboarding/order-top-right.webp';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';
import { config } from '@/core/config';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';

const { order } = welcomeKit;
/**
 * The slash is added here, so SHOP_URL should come without one at its end.
 */
const KIT_URL = `${config.SHOP_URL}/products/lagunex-pool-starter-pack-1`;

/**
 * The icon doubles as the React key, so no two items may share one. At half the width each, the
 * five items fill two rows and start a third.
 */
const ITEMS: { icon: IconName; name: string }[] = [
  { icon: 'flamingo', name: order.items.poolBall },
  { icon: 'fence-sign', name: order.items.fenceSign },
  { icon: 'lawn-sign', name: order.items.lawnSign },
  { icon: 'sticker', name: order.items.stickers },
  { icon: 'pdf', name: order.items.paperSigns },
];

export function OrderKit() {
  const { navigate } = useAppNavigation();
  // Drives the caret, the list and aria-expanded together, so a screen reader hears the same state
  // that is drawn.
  const [isOpen, setIsOpen] = useState(false);

  return (
    <View style={styles.section}>
      <View style={styles.offer}>
        <WelcomeKitImageGrid />
        <View style={styles.words}>
          <Typography size="lg" weight="bold">
            {order.title}
          </Typography>
          <Typography color="text-secondary">{order.cost}</Typography>
          <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.link}>
            <Typography size="sm" weight="semibold" color="text-accent">
              {order.seeWhatsIncluded}
            </Typography>
            <Icon name={isOpen ? 'caret-up' : 'caret-down'} width={16} color="text-accent" />
          </Touchable>
        </View>
      </View>
      {isOpen && (
        <View style={styles.items}>
          {ITEMS.map(({ icon, name }) => (
            <View key={icon} style={styles.item}>
              <Icon name={icon} width={20} color={colors['text-secondary']} />
              <Typography size="sm" style={styles.itemName}>
                {name}
              </Typography>
            </View>
          ))}
        </View>
      )}
      <Button
        fullWidth
        variant="secondary"
        buttonStyle="capsule"
        rightIcon="arrow-up-right"
        onPress={() => navigate('WebViewComponent', { url: KIT_URL })}
      >
        {order.cta}
      </Button>
    </View>
  );
}

/**
 * Object.entries keeps this order, and two pictures fit in a row, so the first two form the top
 * row and the last two the bottom one. The names serve just as keys; moving an entry moves its
 * picture.
 */
const PICTURES = { topLeft, topRight, bottomLeft, bottomRight };
const SIZE = moderateScale(95);

const WelcomeKitImageGrid = () => (
  <View aria-hidden style={styles.box}>
    {Object.entries(PICTURES).map(([place, picture]) => (
      <Image key={place} source={picture} style={styles.picture} />
    ))}
  </View>
);

/**
 * The pictures' 48% leaves the gaps: in a box of 95, before scaling, two take 45.6 each and
 * space-between puts the remaining 3.8 between them, in both directions. Above 50% they would no
 * longer fit side by side.
 */
const styles = StyleSheet.create({
  section: { gap: presets[3] },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, minHeight: 44 },
  items: { flexDirection: 'row', flexWrap: 'wrap', rowGap: presets[2] },
  item: { flexDirection: 'row', alignItems: 'center', gap: presets[2], width: '50%' },
  itemName: { flex: 1 },
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignContent: 'space-between',
    width: SIZE,
    height: SIZE,
    borderRadius: moderateScale(12),
    backgroundColor: colors['neutral-100'],
  },
  picture: { width: '48%', height: '48%', borderRadius: 6, resizeMode: 'cover' },
});
