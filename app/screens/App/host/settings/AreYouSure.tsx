import { presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/button/Button';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { LagunexSvg, type LagunexSvgProps } from '@/components/icon/LagunexSvg';
import { horizontalSpacing } from '@/components/theme/spacing';

type Props = {
  title: string;
  picture: LagunexSvgProps['icon'];
  question: string;
  text: string;
  action: Pick<ButtonProps, 'preset'> & { text: string; onPress(): void };
  onNevermind(): void;
  /** The sheets that the action opens. */
  children: ReactNode;
};

const SMALL_PICTURE = { width: 132, height: 108 };

/** Asks the host for confirmation before their listing is paused or unlisted. */
export function AreYouSure({ title, picture, question, text, action, onNevermind, children }: Props) {
  const isLow = useWindowDimensions().height < 640;

  return (
    <View style={styles.screen}>
      <ScreenLayout
        title={title}
        // The default goes back through the root navigator, which would close the whole stack of settings.
        onLeftPress={onNevermind}
        ignorePaddingBottom
        footer={
          <View style={styles.buttons}>
            <Button preset="fullWidthPrimary" {...action} />
            <Button preset="linkInline2" text="Nevermind" style={styles.wayOut} onPress={onNevermind} />
          </View>
        }
      >
        <View style={styles.body}>
          {/* Smaller on a short screen, or it would push the text under the buttons. */}
          <LagunexSvg icon={picture} {...(isLow && SMALL_PICTURE)} />
          <Text role="heading" preset="title-2" weight="bold" style={styles.centred}>
            {question}
          </Text>
          <Text preset="subheadline" color="secondary" style={styles.centred}>
            {text}
          </Text>
        </View>
      </ScreenLayout>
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
