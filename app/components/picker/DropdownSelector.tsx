/*
 * Shows the label of the selected entry in a field, and presents a `Selector` sheet when pressed.
 * The same `data` and `selected` feed both, so field and wheel agree, and a new choice shows only
 * once the owner passes its index back.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { moderateScale } from '@/components/theme/scaling';
import { Selector, type SelectorProps } from './Selector';

/**
 * What the owner may set on the `Selector` is listed here by name; its ref and `selected` are
 * filled in below.
 */
type DropdownSelectorProps<Value> = Pick<SelectorProps<Value>, 'data' | 'onSelect' | 'accessibilityLabel'> & {
  /** An index of `data`. */
  selected?: number;
};

/** A field that shows the selected entry, and opens a wheel of them all. */
export function DropdownSelector<Value>({ selected = 0, ...selector }: DropdownSelectorProps<Value>) {
  // The sheet opens by a call on this handle and not by a prop, so `Selector` has to stay mounted
  // while closed.
  const sheet = useRef<SheetHandle>(null);
  // Left out, `selected` is 0 and the first entry is shown. An index outside `data` gives
  // 'Select', as does an empty list, which also disables the field.
  const label = selector.data[selected]?.label ?? 'Select';

  return (
    <>
      <Touchable
        aria-label={selector.accessibilityLabel ? `${selector.accessibilityLabel}, ${label}` : label}
        aria-haspopup="dialog"
        disabled={selector.data.length === 0}
        onPress={() => sheet.current?.present()}
        style={styles.field}
      >
        <Text preset="body" weight="light" style={styles.label}>
          {label}
        </Text>
        <StrokeGlyphIcon name="chevron-down" size={moderateScale(18)} color={colors['text-secondary']} />
      </Touchable>
      <Selector {...selector} forwardRef={sheet} selected={selected} />
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: presets[2],
    minHeight: presets[6],
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderWidth: 1,
    borderColor: colors['border-primary'],
    borderRadius: moderateScale(8),
    backgroundColor: colors['gray-2'],
  },
  label: { flexShrink: 1 },
});
