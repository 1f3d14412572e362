import { presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, type ButtonProps } from '@/components/button/Button';
import { Screen } from '@/components/frames/legacy/Screen';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { LagunexSvg, type LagunexSvgProps } from '@/components/icon/LagunexSvg';
import { horizontalSpacing } from '@/components/theme/spacing';

type Props = {
  /** In the header. */
  title: string;
  picture: LagunexSvgProps['icon'];
  question: string;
  text: string;
  action: Pick<ButtonProps, 'preset'> & { text: string; onPress(): void };
  onNevermind(): void;
  /** The sheets that follow. */
  children: ReactNode;
};

const SMALL_PICTURE = { width: 132, height: 108 };

/** Asks a host once more before their listing leaves the search. */
export function AreYouSure({ title, picture, question, text, action, onNevermind, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const isLow = useWindowDimensions().height < 640;

  return (
    <View style={styles.screen}>
      <Screen
        preset="fixed"
        fullWidth
        headerText={title}
        // By default through the root, which would leave the whole stack of settings.
        headerLeftPress={onNevermind}
        statusBar="dark-content"
      >
        <ScrollBody bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
          {/* Smaller where it would push the words under the buttons. */}
          <LagunexSvg icon={picture} {...(isLow && SMALL_PICTURE)} />
          <Text role="heading" preset="title-2" weight="bold" style={styles.centred}>
            {question}
          </Text>
          <Text preset="subheadline" weight="light" color="gray-blue" style={styles.centred}>
            {text}
          </Text>
        </ScrollBody>
        <View style={[styles.buttons, { paddingBottom: bottom + presets[4] }]}>
          <Button preset="fullWidthPrimary" {...action} />
          <Button preset="linkInline2" text="Nevermind" style={styles.wayOut} onPress={onNevermind} />
        </View>
      </Screen>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[3],
    paddingVertical: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  centred: { textAlign: 'center' },
  buttons: { gap: presets[3], paddingTop: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  wayOut: { alignSelf: 'center' },
});
