/*
 * Supplies the openers and sample contents that the sheet and picker demos share. WithSheet hands
 * its children a ref for sheets opened by a method call, whereas WithOverlay hands them a flag and
 * a close function for overlays controlled by props. The contents are built on Note, and those
 * that can end their sheet do so through the same ref that opened it.
 */
import { Button, colors, presets, Text } from 'korvane';
import { type ReactNode, type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

type Sheet = RefObject<SheetHandle | null>;

function Opener({ label, onPress }: { label: string; onPress(): void }) {
  return (
    <Button size="sm" variant="secondary" buttonStyle="capsule" onPress={onPress}>
      {label}
    </Button>
  );
}

/** Plays the screen that owns a sheet. */
export function WithSheet({ label, children }: { label: string; children(sheet: Sheet): ReactNode }) {
  // The ref is empty until the child attaches it to a sheet, and a press before that does nothing.
  // Children must therefore pass it on.
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Opener label={label} onPress={() => sheet.current?.present()} />
      {children(sheet)}
    </>
  );
}

type OverlayProps = { label: string; children(isVisible: boolean, close: () => void): ReactNode };

/**
 * The child is called while hidden too, with `isVisible` false, so an overlay can stay mounted and
 * animate its way out.
 */
export function WithOverlay({ label, children }: OverlayProps) {
  return (
    <WithValue initial={false}>
      {(isVisible, setVisible) => (
        <>
          <Opener label={label} onPress={() => setVisible(true)} />
          {children(isVisible, () => setVisible(false))}
        </>
      )}
    </WithValue>
  );
}

export function Note({ title, text, children }: { title: string; text: string; children?: ReactNode }) {
  return (
    <View style={styles.note}>
      <View style={styles.words}>
        <Text role="heading" preset="title-3" weight="bold">
          {title}
        </Text>
        <Text color="secondary">{text}</Text>
      </View>
      {children}
    </View>
  );
}

export function Answer({ label = 'Got it', onPress }: { label?: string; onPress(): void }) {
  return (
    <Button fullWidth size="lg" buttonStyle="capsule" onPress={onPress}>
      {label}
    </Button>
  );
}

/**
 * Must be given the ref of the sheet it lies in: with stacked sheets, another ref would close the
 * wrong one.
 */
export function CheckIn({ sheet }: { sheet: Sheet }) {
  return (
    <Note
      title="Checking in"
      text="Use the side gate on Alder Lane. Maya leaves fresh towels by the loungers."
    >
      <Answer onPress={() => sheet.current?.dismiss()} />
    </Note>
  );
}

/**
 * The days 1 to 30, long enough to make a sheet scroll.
 */
export const BOOKED_DAYS = Array.from({ length: 30 }, (_, index) => index + 1);

/**
 * The amount is 45 times 2 to 5 hours, depending on the day's remainder by 4. Day 1 gives 45 × 3 =
 * 135, day 3 gives 225 and day 4 drops to 90, after which the pattern repeats.
 */
export function Earning({ day }: { day: number }) {
  return (
    <View style={styles.earning}>
      <Text>June {day}</Text>
      <Text weight="bold">${45 * (2 + (day % 4))}</Text>
    </View>
  );
}

export function Earnings({ sheet }: { sheet: Sheet }) {
  return (
    <Note title="June earnings" text="Booked every single day.">
      <View>
        {BOOKED_DAYS.map((day) => (
          <Earning key={day} day={day} />
        ))}
      </View>
      <Answer onPress={() => sheet.current?.dismiss()} />
    </Note>
  );
}

const styles = StyleSheet.create({
  note: { gap: presets[3], padding: presets[3], paddingHorizontal: 20 },
  words: { gap: presets[1] },
  earning: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: presets[3],
    borderTopWidth: 1,
    borderColor: colors['border-tertiary'],
  },
});
