/*
 * Shows a full-screen introduction with two ways on: a button to the explore tab and an offer card
 * below. The outer component waits for its turn; the inner one marks the popup as seen on mounting
 * and then handles the leaving. Closing and leaving both run through one fade, after which the
 * parent hears either onClose or onLeave. The parent must keep the modal mounted until then, or
 * the fade is cut short.
 */
import { Button, colors, evenLines, presets, radius, Text, Touchable } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Gradient, LagunexSvg, ModalView, verticalSpacing } from '@/components';
import { useTurn } from '@/components/sheet/queue/useTurn';
import { PopupNames } from '@/core/popups/PopupNames';
import { useSeePopup } from '@/core/popups/useSeePopup';
import { WhatsNewCard, type WhatsNewContent } from '@/screens/App/today-tab/offers/WhatsNewCard';
import { useExplore } from '@/screens/App/today-tab/useExplore';

const TITLE = 'Introducing Nivlos';
/**
 * Used both as the modal's fade duration and as the delay before the parent is told, so the two
 * cannot drift apart.
 */
const FADE_MS = 220;
/**
 * A window 400 wide gives a card of 380. From about 505 on, MAX_WIDTH takes over: 600 would give
 * 570, but the card stays at 480.
 */
const WIDTH_SHARE = 0.95;
const MAX_WIDTH = 480;
/** In a lower window the emblem shrinks, to make room for the buttons. */
const LOW_WINDOW = 700;

const OFFER: WhatsNewContent = {
  action: 'get-nivlo',
  title: 'Pay less with an Nivlo pass!',
  description: 'Save on every nivlo booking and earn free credits when you book.',
  graphic: 'GetLagunexNivlo',
  backgroundColor: '#21037B',
  whiteText: true,
};

/**
 * The parent acts differently on the two: after onClose the next popup may follow, after onLeave
 * nothing more may come up over the tab that the guest has gone to.
 */
export type NivloModalProps = {
  onClose(): void;
  /** In place of `onClose`, when a button has led to another tab. */
  onLeave(): void;
};

/** Introduces the heated spaces of the cold season, over the whole screen. */
export function NivloModal(props: NivloModalProps) {
  // The guest may have moved on while this script was on its way.
  return useTurn(true, props.onClose) && <Introduction {...props} />;
}

/**
 * Kept apart from NivloModal so that its effect runs only once the turn has come. In one
 * component, the popup would be marked as seen even if it never showed.
 */
function Introduction({ onClose, onLeave }: NivloModalProps) {
  const explore = useExplore();
  const { width, height } = useWindowDimensions();
  // At a height of 667 the emblem is drawn 143 by 104 instead of 220 by 160. A height of exactly
  // 700 still counts as high enough.
  const emblemScale = height < LOW_WINDOW ? 0.65 : 1;
  const cardWidth = Math.min(width * WIDTH_SHARE, MAX_WIDTH);
  // Applied as padding inside the scrolled content, so that the scroll area itself still reaches
  // the screen's edges.
  const { top, bottom } = useSafeAreaInsets();
  const [isVisible, setIsVisible] = useState(true);
  const { setPopupValue, loading: isMarking } = useSeePopup();

  // If this fails, the introduction only comes once more.
  const markSeen = () => void setPopupValue(PopupNames.NIVLO).catch(() => {});
  // Marked as soon as it shows, whatever the guest then does.
  const markShown = useEffectEvent(markSeen);
  // The effect event lets this run once per mount and still use the current setPopupValue, without
  // listing it as a dependency.
  useEffect(() => markShown(), []);

  // Presses that come while the modal is already fading are dropped. Without that, a tap on the
  // close button followed by one on the offer would tell the parent both onClose and onLeave.
  function fadeOut(andThen: () => void) {
    if (!isVisible) return;
    setIsVisible(false);
    // Tried again on closing, as the connection may have come back.
    if (!isMarking) markSeen();
    // The parent's answer takes this component away, so it has to wait until the fade is through.
    setTimeout(andThen, FADE_MS);
  }

  // Navigates at once and does not wait for the fade, so the modal fades out while the explore tab
  // opens beneath it.
  function findNivlos() {
    fadeOut(onLeave);
    explore({ initialTab: 'nivlo', initialUseCase: 'all' });
  }

  return (
    <ModalView
      isVisible={isVisible}
      duration={FADE_MS}
      accessibilityLabel={TITLE}
      onRequestClose={() => fadeOut(onClose)}
    >
      <ScrollView
        // Takes the first focus, which a browser would otherwise draw around the close button.
        tabIndex={-1}
        style={styles.scroll}
        contentContainerStyle={[styles.column, { paddingTop: top, paddingBottom: bottom }]}
      >
        <View style={{ width: cardWidth }}>
          <Gradient angle={160} colors={GRADIENT} overrideStyle={styles.card}>
            <Touchable aria-label="Close" onPress={() => fadeOut(onClose)} style={styles.close}>
              <View style={styles.disc}>
                <LagunexSvg icon="Cross" width={14} height={14} color={colors.white} />
              </View>
            </Touchable>
            <LagunexSvg
              icon="NivloNew"
              width={220 * emblemScale}
              height={160 * emblemScale}
              style={styles.emblem}
            />
            <View style={styles.texts}>
              <Text role="heading" preset="title-3" weight="extrabold" color="white" style={styles.centred}>
                {TITLE}
              </Text>
              <Text preset="subheadline" color="white" style={[styles.centred, evenLines]}>
                Escape the cold and enjoy hot tubs, indoor pools, year round heated pools, saunas, caves and
                more with Nivlos on Lagunex.
              </Text>
            </View>
            <Image
              aria-hidden
              source={require('@/assets/home/nivlo-banner.webp')}
              resizeMode="cover"
              style={styles.banner}
            />
            <View style={styles.action}>
              <Button size="xl" buttonStyle="capsule" backgroundColor="blue" fullWidth onPress={findNivlos}>
                Find Nivlos near me
              </Button>
            </View>
          </Gradient>
          <View style={styles.offer}>
            <WhatsNewCard
              content={OFFER}
              cardWidth={cardWidth}
              hideClose
              reorder
              beforeAction={() => fadeOut(onLeave)}
            />
          </View>
        </View>
      </ScrollView>
    </ModalView>
  );
}

/**
 * May stand below the component, as it is read during rendering, when the module has long been
 * evaluated.
 */
const GRADIENT = ['#4F25CC', '#20027B'] as const;

/**
 * The card clips its children, which rounds the banner's corners too. At a ratio of 3, a card 380
 * wide gets a banner about 127 high. The column grows to the full height, so short content is
 * centred and longer content scrolls. The padding around the close button's disc enlarges what can
 * be pressed beyond the 36 that are drawn.
 */
const styles = StyleSheet.create({
  scroll: { outlineWidth: 0, outlineStyle: 'solid' },
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  card: { borderRadius: radius.lg, overflow: 'hidden' },
  close: {
    position: 'absolute',
    zIndex: 1,
    top: presets[1],
    right: presets[1],
    padding: presets[1],
    borderRadius: radius.full,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: radius.full,
    backgroundColor: colors['whiteAlpha-20'],
  },
  emblem: { alignSelf: 'center', marginTop: presets[4] },
  texts: { gap: presets[2], padding: presets[4] },
  centred: { textAlign: 'center' },
  banner: { width: '100%', height: 'auto', aspectRatio: 3 },
  // The card brings a margin of its own.
  offer: { marginTop: 20 - verticalSpacing.medium, marginBottom: -verticalSpacing.medium },
  action: { padding: presets[4] },
});
