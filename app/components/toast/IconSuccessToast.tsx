/*
 * Draws a message beside an icon of the caller's choice, with a small check badge on its corner
 * and a button to dismiss it. The words come from `props` and not from `text1`, and Escape does
 * the same as the button.
 */
import { colors, Icon, radius } from 'korvane';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Fonts } from '@/components/theme/Fonts';
import { moderateScale } from '@/components/theme/scaling';
import { ToastCard } from './ToastCard';
import type { ToastDrawingProps } from './ToastDrawingProps';

export function IconSuccessToast({ props = {}, isVisible, hide }: ToastDrawingProps<'iconSuccess'>) {
  // `message` is what makes a card: a prefix alone draws nothing. The two are joined as they are,
  // so the prefix brings its own space, as in 'Goal! ' + 'You are in.'
  const { message, boldPrefix = '', icon, showCheckBadge = true } = props;
  const { top } = useSafeAreaInsets();

  return (
    <ToastCard
      wide
      message={message && boldPrefix + message}
      isVisible={isVisible}
      onEscape={hide}
      style={[styles.card, { marginTop: top + moderateScale(8) }]}
    >
      <View aria-hidden style={styles.slot}>
        {icon}
        {showCheckBadge && (
          <View style={styles.badge}>
            <Icon name="check" width={10} height={10} color="white" />
          </View>
        )}
      </View>
      <Text style={styles.message}>
        {!!boldPrefix && <Text style={styles.prefix}>{boldPrefix}</Text>}
        {message}
      </Text>
      <Icon name="x" width={16} height={16} color="gray-blue" aria-label="Dismiss" onPress={() => hide()} />
    </ToastCard>
  );
}

/**
 * `as const` keeps 'center' a literal type, which the style sheet's types ask for.
 */
const centredSquare = (side: number) =>
  ({ width: side, height: side, alignItems: 'center', justifyContent: 'center' }) as const;

/**
 * The badge is taken out of the layout and hangs 2 points over the slot's lower right corner, so
 * the icon stays centred with or without it.
 */
const styles = StyleSheet.create({
  card: { borderRadius: moderateScale(16) },
  slot: centredSquare(moderateScale(40)),
  badge: {
    ...centredSquare(moderateScale(16)),
    position: 'absolute',
    right: -2,
    bottom: -2,
    borderRadius: radius.full,
    backgroundColor: colors['green-500'],
  },
  message: {
    flex: 1,
    color: colors['dark-gray'],
    fontFamily: Fonts.Proxima_Medium,
    fontSize: moderateScale(14),
    lineHeight: moderateScale(20),
  },
  prefix: { fontFamily: Fonts.Proxima_Bold },
});
