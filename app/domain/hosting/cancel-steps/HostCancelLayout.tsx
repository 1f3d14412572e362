import { useNavigation } from '@react-navigation/native';
import { colors, MIN_TARGET, presets, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { horizontalSpacing, LagunexSvg } from '@/components';
import { HeaderDisc } from '@/components/frames/HeaderDisc';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { CentredText } from '@/components/text/CentredText';
import { HostCancelFooter, type HostCancelFooterProps } from './HostCancelFooter';

type Props = {
  title: string;
  graphic?: ReactNode;
  content?: ReactNode;
  footerProps: HostCancelFooterProps;
  leftButtonType: 'close' | 'left';
  /** Without it, the button goes back a step. */
  onLeftPress?: () => void;
  /** The step is on its way to the server, and can't be changed or left. */
  isSending?: boolean;
  /** Style of the heading. */
  overrideStyle?: StyleProp<ViewStyle>;
};

/** One step of declining or cancelling as a host. The sheet around it makes room for the keyboard. */
export function HostCancelLayout(props: Props) {
  const { title, graphic, content, footerProps, leftButtonType, onLeftPress, isSending, overrideStyle } =
    props;
  const navigation = useNavigation();
  const { width, fontScale } = useWindowDimensions();
  // On a narrow screen, the line breaks that titles come with would leave ragged lines.
  const isNarrow = width < ROOM_FOR_LINES * fontScale;

  return (
    <View style={[styles.step, isSending && styles.held]}>
      <Touchable
        aria-label={leftButtonType === 'close' ? 'Close' : 'Back'}
        onPress={onLeftPress ?? navigation.goBack}
        style={styles.left}
      >
        <HeaderDisc size={DISC}>
          <LagunexSvg
            icon={leftButtonType === 'close' ? 'Close' : 'Back'}
            width={GLYPH}
            height={GLYPH}
            color={colors['text-primary']}
          />
        </HeaderDisc>
      </Touchable>
      <ScrollBody
        showsVerticalScrollIndicator={false}
        style={styles.step}
        contentContainerStyle={styles.body}
      >
        <View style={[styles.heading, overrideStyle]}>
          {graphic}
          <CentredText role="heading" preset="title-3" weight="bold" style={overrideStyle && styles.title}>
            {isNarrow ? title.replaceAll('\n', ' ') : title}
          </CentredText>
        </View>
        {content}
      </ScrollBody>
      <HostCancelFooter {...footerProps} primaryActionBusy={isSending} />
    </View>
  );
}

const ROOM_FOR_LINES = 340;
const DISC = 30;
const GLYPH = 15;

const styles = StyleSheet.create({
  step: { flex: 1 },
  held: { pointerEvents: 'none' },
  left: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MIN_TARGET,
    height: MIN_TARGET,
    marginTop: presets[2],
    marginLeft: horizontalSpacing.midLarge - (MIN_TARGET - DISC) / 2,
  },
  body: {
    gap: presets[4],
    paddingTop: presets[2],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  heading: { alignItems: 'center', gap: presets[3] },
  title: { textAlign: 'left' },
});
