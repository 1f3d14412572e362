/*
 * Shows the rules as checkboxes with a warning beneath, and enables the button once all of them
 * are ticked. The ticks live in this component and start empty on each mount, while accepting and
 * going back are left to the callbacks. Each rule's `flag` is also its key in the ticked state,
 * which ties the rows to the button.
 */
import { colors, presets, radius, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, CheckBoxView, horizontalSpacing, LagunexSvg, Loader, ScreenLayout } from '@/components';

/**
 * A further rule needs its flag in `NONE` and in the button's condition as well. Left out of the
 * condition, it could stay unticked while the button is enabled.
 */
const RULES = [
  {
    flag: 'polite',
    icon: 'ChatCourtesy',
    label: 'Be Respectful',
    text: 'Be courteous, communicate clearly, and ask any questions before booking.',
  },
  {
    flag: 'safe',
    icon: 'ChatPrivacy',
    label: 'Protect Your Privacy',
    text: 'Keep personal contact information within Lagunex until your reservation is confirmed.',
  },
  {
    flag: 'keep',
    icon: 'ChatPayment',
    label: 'Keep It on Lagunex',
    text: "For your safety and protection, always communicate and pay through Lagunex. This ensures secure payments, reservation support, and assistance if anything doesn't go as planned.",
  },
] as const;

const WARNING =
  'Violating any of these rules may result in account suspension and disqualify you from any lagunex protections.';

const NONE = { polite: false, safe: false, keep: false };

type Props = { isAccepting: boolean; onAccept(): void; onBack(): void };

/** To be agreed to before the first conversation. */
export function ChatRules({ isAccepting, onAccept, onBack }: Props) {
  // A tick can be taken back, which disables the button again: with `safe` unticked the condition
  // reads true && false && true.
  const [ticked, setTicked] = useState(NONE);

  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Welcome to Lagunex Chat"
      onLeftPress={onBack}
      addHorizontalSpacing
      footer={
        <Button
          preset="fullWidthPrimary"
          text="I understand"
          disabled={!(ticked.polite && ticked.safe && ticked.keep)}
          onPress={onAccept}
          style={styles.button}
        />
      }
    >
      <LagunexSvg icon="EmptyChat" style={styles.picture} />
      <View style={styles.rules}>
        {RULES.map(({ flag, icon, label, text }, index) => (
          <CheckBoxView
            key={flag}
            {...{ icon, label, text }}
            iconStyle={ICON}
            checked={ticked[flag]}
            onPress={() => setTicked({ ...ticked, [flag]: !ticked[flag] })}
            containerStyles={[styles.rule, index > 0 && styles.divided]}
          />
        ))}
      </View>
      <View style={styles.warning}>
        <LagunexSvg icon="Info" width={20} height={20} color={colors['text-warning']} />
        <Text preset="subheadline-small" style={styles.words}>
          {WARNING}
        </Text>
      </View>
      <Loader loading={isAccepting} transparent />
    </ScreenLayout>
  );
}

/**
 * Declared below the component that uses it, which works because it is read at render time, after
 * the module has run. The same holds for `styles`.
 */
const ICON = { width: 28, height: 28 };

/**
 * `divided` goes on the rows from the second one on, so lines appear between rules and not above
 * the first. `words` takes the width left beside the icon, so a long warning wraps.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  rules: { flexGrow: 1 },
  rule: { paddingHorizontal: 0, paddingVertical: presets[3] },
  divided: { borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
  warning: {
    flexDirection: 'row',
    gap: presets[2],
    marginVertical: presets[3],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['yellow-100'],
  },
  words: { flex: 1 },
  button: { marginHorizontal: horizontalSpacing.midLarge },
});
