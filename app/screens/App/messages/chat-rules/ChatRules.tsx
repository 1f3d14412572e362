import { colors, presets, radius, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackArrow, CheckBoxView, Fonts, ImageButton, LagunexSvg, Loader, ScreenLayout } from '@/components';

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
  const [ticked, setTicked] = useState(NONE);

  return (
    <ScreenLayout hideHeader>
      <View style={styles.top}>
        <BackArrow icon="ArrowLeftBlack" onClick={onBack} />
        <Text role="heading" preset="title-2" style={styles.title}>
          Welcome to Lagunex Chat
        </Text>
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
      <ImageButton
        disabled={!(ticked.polite && ticked.safe && ticked.keep)}
        onClick={onAccept}
        fontFamily={Fonts.Proxima_Bold}
        letterSpacing={0}
        customStyles={styles.button}
      >
        I understand
      </ImageButton>
      <Loader loading={isAccepting} transparent />
    </ScreenLayout>
  );
}

const ICON = { width: 28, height: 28 };

const styles = StyleSheet.create({
  top: { flexGrow: 1 },
  title: { paddingHorizontal: presets[3], paddingTop: presets[2], paddingBottom: presets[3] },
  rule: { marginHorizontal: presets[3], paddingHorizontal: 0, paddingVertical: presets[3] },
  divided: { borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
  warning: {
    flexDirection: 'row',
    gap: presets[2],
    marginHorizontal: presets[3],
    marginTop: presets[3],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['yellow-100'],
  },
  words: { flex: 1 },
  button: { minHeight: 52, margin: presets[3], marginBottom: 0, borderRadius: radius.full },
});
