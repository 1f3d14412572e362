/*
 * Draws one way to reach support as a touchable row, and a placeholder of the same build for the
 * time before the options are known. Both take their layout from the same `styles`, so a change to
 * a row's padding, border or gap carries over to the placeholder and the two stay alike.
 */
import { colors, Icon, isIconName, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LoadingText, SkeletonLoader } from '@/components';
import type { ContactOption } from './contactOptions';

type Props = { option: ContactOption; onPress(): void };

export function ContactOptionRow({ option: { icon, title, subtitle }, onPress }: Props) {
  // An icon name that the icon set doesn't know falls back to `chat`, a missing subtitle takes no
  // line, and a null subtitle color becomes undefined, as if not given.
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Icon name={isIconName(icon) ? icon : 'chat'} width={32} height={32} color="blue" />
      <View style={styles.words}>
        <Text preset="headline" weight="semibold">
          {title.text}
        </Text>
        {subtitle && (
          <Text preset="subheadline-small" color={subtitle.color ?? undefined}>
            {subtitle.text}
          </Text>
        )}
      </View>
      <Icon name="caret-right" width={18} color="secondary" />
    </Touchable>
  );
}

/** Keeps a row's place until the server has named the ways. */
export const ContactOptionLoading = () => (
  <View aria-hidden style={styles.row}>
    <SkeletonLoader width={32} height={32} style={styles.icon} />
    <View style={styles.words}>
      <LoadingText loading loaderWidth={110} preset="headline" weight="semibold">
        …
      </LoadingText>
      <LoadingText loading loaderWidth={90} preset="subheadline-small">
        …
      </LoadingText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: presets[3],
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  icon: { borderRadius: radius.full },
  words: { flex: 1 },
});
