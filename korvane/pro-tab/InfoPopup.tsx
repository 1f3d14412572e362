/*
 * Draws a card with a picture or icon, a heading, a text and one button, in one of two looks. The
 * variant picks an entry of LOOKS, which supplies the colours, the padding and the icon used when
 * the caller gives none. The card holds no state: a press only goes out through onPress.
 */
import { Image } from 'expo-image';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '../controls/button/Button';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { presets } from '../presets';
import { type ImageInput, normalizeImageSource } from '../styles/normalizeImageSource';
import { evenLines } from '../text/evenLines';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';

const MEDIA = 56;

/**
 * Both looks need the same keys, since the body reads them without asking which look it has. The
 * const assertion keeps names such as 'primary' as literal types, so they can be checked against
 * the props they are passed to.
 */
const LOOKS = {
  mobile: {
    card: { backgroundColor: colors.white, paddingHorizontal: 24, paddingVertical: 28 },
    icon: 'vexta-ai',
    iconColor: 'blackAlpha-90',
    title: 'text-primary',
    content: 'secondary',
    button: 'primary',
    label: 'whiteAlpha-full',
  },
  web: {
    card: {
      backgroundColor: colors['background-accent'],
      paddingHorizontal: 55,
      paddingTop: 33,
      paddingBottom: 47,
    },
    icon: 'vexta-ai-plain',
    iconColor: 'white',
    title: 'accent-50',
    content: 'neutral-50',
    button: 'secondary',
    label: 'text-accent',
  },
} as const;

type InfoPopupProps = {
  title?: string;
  content?: string;
  buttonLabel?: string;
  /** Takes the icon's place. */
  image?: ImageInput;
  /** An empty one leaves its room out. */
  icon?: IconName | '';
  onPress?(): void;
  variant?: keyof typeof LOOKS;
  style?: StyleProp<ViewStyle>;
};

/** An announcement, made for a sheet or popup that its caller opens and closes. */
export const InfoPopup = memo(function InfoPopup({
  title = 'Welcome to your NEW dashboard!',
  content = 'We redesigned things to make it easier to navigate and added some awesome new features (automated messages anyone?). Enjoy!',
  buttonLabel = 'Great!',
  image,
  onPress,
  variant = 'mobile',
  icon,
  style,
}: InfoPopupProps) {
  // Anything but 'web', even a null that gets past the types, ends up as 'mobile', so look is
  // always defined.
  const look = LOOKS[variant === 'web' ? 'web' : 'mobile'];
  // With ?? an empty string survives and draws no icon, while undefined takes the look's own.
  // Using || would bring the icon back for ''.
  const shownIcon = icon ?? look.icon;

  // The caller's style comes last and so wins over the look, which wins over the shared card.
  return (
    <View style={[styles.card, look.card, style]}>
      {image ? (
        <Image
          accessible
          accessibilityRole="image"
          source={normalizeImageSource(image).source}
          contentFit="contain"
          style={styles.media}
        />
      ) : (
        !!shownIcon && <Icon name={shownIcon} width={MEDIA} color={look.iconColor} style={styles.media} />
      )}
      <Typography
        role="heading"
        variant="title"
        size="md"
        weight="extrabold"
        color={look.title}
        textBreakStrategy="balanced"
        style={styles.text}
      >
        {title}
      </Typography>
      <Typography
        size="sm"
        weight="regular"
        lineHeight={20}
        color={look.content}
        textBreakStrategy="balanced"
        style={[styles.text, styles.content]}
      >
        {content}
      </Typography>
      <Button
        size="md"
        buttonStyle="capsule"
        fullWidth
        variant={look.button}
        labelColor={look.label}
        onPress={() => onPress?.()}
        style={styles.button}
      >
        {buttonLabel}
      </Button>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { width: '100%', alignItems: 'center', gap: 12, borderRadius: radius.lg },
  media: { width: MEDIA, height: MEDIA, marginBottom: presets[1] },
  text: { ...evenLines, textAlign: 'center' },
  content: { marginTop: 2 },
  button: { marginTop: presets[2] },
});
