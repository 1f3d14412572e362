import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { colors, presets, Text } from 'korvane';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Button, ScreenLayout, type ScreenScrollHandle, type SheetHandle, TextArea } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import type { PromoCodesRoutes } from '@/screens/App/host/promo-codes/PromoCodesRoutes';
import { FeaturedPromoSuccessSheet } from './FeaturedPromoSuccessSheet';
import { StepHeading } from './StepHeading';
import { useFeaturePromoCode } from './useFeaturePromoCode';

type Props = NativeStackScreenProps<PromoCodesRoutes, 'FeaturedPromoCodeMessage'>;

const LENGTH = { least: 10, most: 100 };
/** By then, the keyboard is on its way. */
const SCROLL_DELAY_MS = 100;
const QUESTION = 'Add a short message that will appear to guests on your listing';

function describeLength(length: number) {
  if (length === 0) return '';
  const missing = LENGTH.least - length;
  return missing > 0 ? `At least ${missing} more characters required.` : `${length}/${LENGTH.most}`;
}

export function FeaturedPromoCodeMessageScreen({ route }: Props) {
  const { listingId, promo, isNewPromo = false } = route.params;
  const [text, setText] = useState('');
  const message = text.trim();
  const scroll = useRef<ScreenScrollHandle>(null);
  const sheet = useRef<SheetHandle>(null);
  const { feature, isRunning, isSkipping } = useFeaturePromoCode({
    promo,
    listingId,
    isNewPromo,
    onFeatured: () => sheet.current?.present(),
  });

  function send(words?: string) {
    Keyboard.dismiss();
    feature(words);
  }

  return (
    <ScreenLayout
      addHorizontalSpacing
      scrollViewRef={scroll}
      footer={
        <LinedFooter>
          <Button
            preset="fullWidthPrimary"
            text="Done"
            disabled={message.length < LENGTH.least || isRunning}
            loading={isRunning && !isSkipping}
            onPress={() => send(message)}
          />
          <Button
            preset="fullWidthGhost"
            text="Skip"
            disabled={isRunning}
            loading={isRunning && isSkipping}
            textStyle={styles.skip}
            onPress={() => send()}
          />
        </LinedFooter>
      }
    >
      <StepHeading step={2} title={QUESTION} />
      <TextArea
        label={QUESTION}
        hideLabel
        placeholder="We just renovated our pool! Book now and get 30% off"
        maxLength={LENGTH.most}
        value={text}
        onChangeText={setText}
        onFocus={() => setTimeout(() => scroll.current?.scrollToEnd(), SCROLL_DELAY_MS)}
        inputStyle={styles.input}
      />
      <Text aria-live="polite" preset="subheadline-small" color="secondary" style={styles.counter}>
        {describeLength(message.length)}
      </Text>
      <FeaturedPromoSuccessSheet forwardRef={sheet} listingId={listingId} promo={promo} />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  input: { height: 96 },
  counter: { paddingTop: presets[2] },
  skip: { color: colors['text-secondary'] },
});
