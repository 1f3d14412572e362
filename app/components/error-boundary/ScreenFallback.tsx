import { colors } from 'korvane';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/components/button/Button';
import { DuckNotice } from '@/components/DuckNotice';
import { FloatingBackButton } from '@/components/frames/FloatingBackButton';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useAnnouncement } from '@/components/useAnnouncement';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';

const TITLE = 'Well, this is awkward';

type Props = {
  /** The screen's own. */
  params?: object;
  onRetry(): void;
};

/** Takes the place of a screen that has crashed. */
export function ScreenFallback({ params, onRetry }: Props) {
  useAnnouncement(TITLE);

  // The first screen can no longer lift the launch screen itself.
  useEffect(() => hideSplashAfterPaint(), []);

  // A link may have opened the same screen for something else.
  const crashedWith = useRef(params);
  const retry = useEffectEvent(onRetry);
  useEffect(() => {
    if (params !== crashedWith.current) retry();
  }, [params]);

  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <DuckNotice title={TITLE} message="Something went wrong on our end.">
        <Button text="Try again" onPress={onRetry} />
      </DuckNotice>
      <FloatingBackButton />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    paddingHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors['background-primary'],
  },
});
