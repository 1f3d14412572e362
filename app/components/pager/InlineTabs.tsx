/*
 * Shows a row of text tabs with an underline that slides to the selected one. The owner holds
 * `selectedIndex`: a press is just reported through `onSelect`, and the underline moves when the
 * new index comes back as a prop. Each tab reports its measured width, from which `Underline`
 * derives where every label starts and how wide it is. A single animated position, counted in
 * tabs, then drives the underline's place, width and colour together.
 */
import { colors, Touchable, useReducedMotion } from 'korvane';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';

/**
 * Both the padding of a tab and the amount cut from its width for the underline; the two must
 * agree for the line to match the label.
 */
const INSET = horizontalSpacing.midLarge;
/**
 * Stands in for a tab's width until its layout is known.
 */
const UNMEASURED_WIDTH = 100;
const SLIDE_MS = 200;
const DRAWN_HEIGHT = 28;

/**
 * Colours given here go before those of the whole row. `id` is the React key and the key of the
 * measured width, so it must be unique.
 */
type InlineTab = { id: string | number; title: string; textColor?: string; tintColor?: string };

type InlineTabsProps<Tab extends InlineTab> = {
  items: readonly Tab[];
  selectedIndex?: number;
  textColor?: string;
  /** For the selected tab and its underline. */
  tintColor?: string;
  showBorder?: boolean;
  onSelect?(item: Tab, index: number): void;
};

export function InlineTabs<Tab extends InlineTab>({
  items,
  selectedIndex = 0,
  textColor = colors['text-secondary'],
  tintColor = colors['accent-500'],
  showBorder = true,
  onSelect,
}: InlineTabsProps<Tab>) {
  // Kept by id rather than by index, so a width stays with its tab when the order changes.
  const [widths, setWidths] = useState<Record<InlineTab['id'], number>>({});
  const [pressedIndex, setPressedIndex] = useState<number>();

  // Selected goes before pressed, and pressed before the resting colour: a finger on the selected
  // tab changes nothing.
  function inkOf(item: Tab, index: number) {
    if (index === selectedIndex) return item.tintColor ?? tintColor;
    return index === pressedIndex ? colors['neutralLight-500'] : (item.textColor ?? textColor);
  }

  return (
    <View style={styles.tabs}>
      <View role="tablist" style={[styles.row, showBorder && styles.border]}>
        {items.map((item, index) => (
          <Touchable
            key={item.id}
            role="tab"
            aria-selected={index === selectedIndex}
            pressedOpacity={1}
            drawnHeight={DRAWN_HEIGHT}
            style={styles.tab}
            onLayout={({ nativeEvent: { layout } }) => {
              // A width of 0 is ignored, so the last real one stays. The updater form keeps widths
              // that other tabs report before the next render.
              if (layout.width > 0) setWidths((known) => ({ ...known, [item.id]: layout.width }));
            }}
            onPressIn={() => setPressedIndex(index)}
            onPressOut={() => setPressedIndex(undefined)}
            onPress={() => index !== selectedIndex && onSelect?.(item, index)}
          >
            <Text preset="h5" color={inkOf(item, index)} text={item.title} />
          </Touchable>
        ))}
      </View>
      {items.length > 0 && (
        <Underline
          widths={items.map(({ id }) => widths[id] ?? UNMEASURED_WIDTH)}
          tints={items.map((item) => item.tintColor ?? tintColor)}
          index={selectedIndex}
        />
      )}
    </View>
  );
}

function Underline({ widths, tints, index }: { widths: number[]; tints: string[]; index: number }) {
  // Starts at the first tab, so a row that opens with index 2 selected slides there from 0.
  const [position] = useState(() => new Animated.Value(0));
  const duration = useReducedMotion() ? 0 : SLIDE_MS;

  useEffect(() => {
    // Width, left and background colour are beyond the native driver, so this runs in script.
    const slide = Animated.timing(position, {
      toValue: index,
      duration,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    slide.start();
    // The position stays where the slide was stopped, and the next one sets out from there.
    return () => slide.stop();
  }, [position, index, duration]);

  function follow<Value extends number | string>(values: Value[]) {
    // An interpolation needs two points.
    if (values.length === 1) return values[0];
    const inputRange = values.map((_, tab) => tab);
    return position.interpolate<Value>({
      inputRange,
      outputRange: values as number[] | string[],
      extrapolate: 'clamp',
    });
  }

  // Widths of 100, 80 and 100 put the left edges at 0, 100 and 180, each plus `INSET`. Halfway
  // from the second tab to the third, at position 1.5, the line starts at 140 plus `INSET` and is
  // 90 less two insets wide.
  const look = {
    width: follow(widths.map((width) => width - 2 * INSET)),
    left: follow(widths.map((_, tab) => widths.slice(0, tab).reduce((sum, width) => sum + width, INSET))),
    backgroundColor: follow(tints),
  };

  return <Animated.View testID="tab-underline" style={[styles.underline, look]} />;
}

/**
 * The underline's top margin of -1 draws it up over the row's border.
 */
const styles = StyleSheet.create({
  tabs: { marginTop: verticalSpacing.large },
  row: { flexDirection: 'row' },
  border: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
  tab: { paddingHorizontal: INSET, paddingTop: verticalSpacing.tiny, paddingBottom: verticalSpacing.small },
  underline: { height: 2, marginTop: -1, borderRadius: 1 },
});
