/*
 * Draws one choice in a set of booking options, with its price and length. A touch target fills
 * the whole card and lies beneath the content. The content lets presses fall through to it by its
 * pointerEvents, except where the subtitle has a control of its own. Selection is the parent's to
 * keep: the card reports a press and shows what isSelected says.
 */
import { colors, presets, radius, shadows, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingText } from '@/components';
import { TIC_OPTIONS } from '@/core/constants';
import { haptics } from '@/platform/haptics';

type Props = {
  title: string;
  /** Under the title. It may take presses of its own. */
  subtitle?: ReactNode;
  /** As text. Absent when the price did not load. */
  price?: string;
  /**
   * While true, a price that is already there is left out of the spoken label.
   */
  isLoading: boolean;
  hours: number;
  isSelected: boolean;
  onSelect(): void;
  /**
   * Shown below the title and price. The style around it takes no presses, so a control in here
   * could not be used.
   */
  children?: ReactNode;
};

/** One way to book, with what it costs. */
export function BookingOptionCard(props: Props) {
  const { title, subtitle, price, isLoading, hours, isSelected, onSelect, children } = props;
  // 1 gives "for 1 hour" and 3 gives "for 3 hours".
  const length = `for ${pluralize('hour', hours, true)}`;

  // The target comes first so that the content is painted over it. "$000" stands in for the amount
  // while it loads; with no price and no loading, the amount and the length both disappear.
  return (
    <View style={[styles.card, isSelected && styles.selected]}>
      {/* Under the content and not around it, so that a link in there stays a control of its own. */}
      <Touchable
        role="radio"
        aria-checked={isSelected}
        aria-label={price && !isLoading ? `${title}, ${price} ${length}` : title}
        onPress={() => {
          haptics.trigger('impactLight', TIC_OPTIONS);
          onSelect();
        }}
        style={styles.target}
      />
      <View style={styles.top}>
        <View style={[styles.radio, isSelected && styles.radioSelected]}>
          {isSelected && <View style={styles.dot} />}
        </View>
        <View style={styles.words}>
          <View style={styles.untouched}>
            <Text preset="headline" weight="bold">
              {title}
            </Text>
          </View>
          {subtitle}
        </View>
        {(isLoading || !!price) && (
          <View style={styles.price}>
            <View style={styles.amount}>
              <LoadingText preset="title-3" weight="extrabold" loading={isLoading}>
                {price || '$000'}
              </LoadingText>
            </View>
            <Text preset="caption" color="secondary">
              {length}
            </Text>
          </View>
        )}
      </View>
      {children && <View style={styles.body}>{children}</View>}
    </View>
  );
}

/**
 * Half of this is the corner radius, 11, which makes the ring a circle.
 */
const RADIO = 22;
/**
 * Takes the part and everything in it out of touch handling. The containers around the subtitle
 * use box-none instead, which gives up only their own presses and leaves those of their children.
 */
const untouched = { pointerEvents: 'none' } as const;

const styles = StyleSheet.create({
  card: {
    gap: presets[3],
    padding: presets[3],
    borderWidth: 1.5,
    borderColor: colors['border-secondary'],
    borderRadius: radius.lg,
    backgroundColor: colors.white,
  },
  selected: {
    borderColor: colors['border-accent'],
    backgroundColor: colors['card-alternate-selected-background'],
    boxShadow: shadows.card,
  },
  target: { ...StyleSheet.absoluteFill, borderRadius: radius.lg },
  top: { flexDirection: 'row', gap: presets[2], pointerEvents: 'box-none' },
  radio: {
    ...untouched,
    width: RADIO,
    height: RADIO,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colors['control-off'],
    borderRadius: RADIO / 2,
    backgroundColor: colors.white,
  },
  radioSelected: { borderColor: colors['border-accent'] },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors['background-accent'] },
  words: { flex: 1, pointerEvents: 'box-none' },
  untouched,
  // Level with the title, which is set smaller.
  price: { ...untouched, alignItems: 'flex-end', marginTop: -3 },
  amount: { flexDirection: 'row' },
  body: { ...untouched, gap: presets[3] },
});
