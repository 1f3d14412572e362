import {
  Button,
  colors,
  Icon,
  IconButton,
  type IconName,
  presets,
  radius,
  Touchable,
  Typography,
} from 'korvane';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import SoccerBall from '@/assets/soccer-ball.svg';
import { Checkbox, CustomToast, moderateScale } from '@/components';
import { useIsLowWindow } from '@/components/theme/useIsLowWindow';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { useWorldCupAnswer } from './useWorldCupAnswer';

const CHECKLIST: readonly { id: string; icon: IconName; label: string }[] = [
  { id: 'outdoor-tv', icon: 'television-antenna', label: 'I have an outdoor TV or Projector' },
  { id: 'world-cup-games', icon: 'soccer-ball', label: 'I have access to World Cup games' },
  { id: 'watch-parties', icon: 'blue-tone/confetti', label: 'I can host watch parties in my backyard' },
];

const FAILURE = "We couldn't save your World Cup preference. Please try again.";

type Props = ReturnType<typeof useWorldCupAnswer> & { title: string; onClose(): void };

export function WorldCupChecklist({ title, ticked, flip, answer, isSaving, failure, onClose }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const isLow = useIsLowWindow();
  const ball = moderateScale(isLow ? 40 : 88);

  return (
    <View
      style={[
        styles.screen,
        { paddingTop: top + moderateScale(12), paddingBottom: bottom + moderateScale(16) },
      ]}
    >
      <IconButton
        icon="x"
        variant="tertiary"
        size="xs"
        accessibilityLabel="Close"
        shadow
        onPress={() => onClose()}
        style={styles.close}
      />
      <ScrollView
        bounces={false}
        style={styles.fill}
        contentContainerStyle={[styles.content, isLow && styles.low]}
      >
        <SoccerBall aria-hidden width={ball} height={ball} style={styles.centred} />
        <Typography role="heading" variant="title" size={isLow ? 'sm' : 'lg'} emphasized style={styles.words}>
          {title}
        </Typography>
        <View style={styles.list}>
          {CHECKLIST.map(({ id, icon, label }) => (
            <Touchable
              key={id}
              role="checkbox"
              aria-label={label}
              aria-checked={ticked.includes(id)}
              onPress={() => flip(id)}
              style={styles.row}
            >
              <View style={styles.tile}>
                <Icon name={icon} width={moderateScale(36)} color="blue" />
              </View>
              <Typography emphasized style={styles.fill}>
                {label}
              </Typography>
              <Checkbox isSquare selected={ticked.includes(id)} selectedColor={colors['accent-500']} />
            </Touchable>
          ))}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        {failure && (
          <Typography role="alert" size="sm" color="text-danger" style={styles.words}>
            {FAILURE}
          </Typography>
        )}
        <Button
          variant="primary"
          buttonStyle="capsule"
          size="lg"
          fullWidth
          backgroundColor={colors['accent-500']}
          labelColor="white"
          disabled={isSaving || ticked.length < CHECKLIST.length}
          onPress={() => answer(true)}
        >
          Confirm and add to category
        </Button>
        <Button variant="ghost" size="md" disabled={isSaving} onPress={() => answer(false)}>
          I can't accommodate
        </Button>
      </View>
      {failure && <FailureToast reason={failure.reason} />}
    </View>
  );
}

/** The app's own toasts lie below this window. */
function FailureToast({ reason }: { reason?: string }) {
  useEffect(() => showToast({ type: ToastTypes.API_ERROR, text1: FAILURE, text2: reason }), [reason]);
  return <CustomToast />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignSelf: 'stretch', backgroundColor: colors['background-primary'] },
  fill: { flex: 1 },
  close: { marginLeft: presets[3] },
  content: { gap: presets[4], paddingHorizontal: presets[4], paddingVertical: presets[3] },
  // All three are then in sight, above the button that waits for them.
  low: { gap: presets[3], paddingVertical: 0 },
  centred: { alignSelf: 'center' },
  words: { textAlign: 'center' },
  list: { gap: presets[3] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  tile: {
    width: moderateScale(60),
    height: moderateScale(60),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  footer: { gap: presets[2], paddingTop: presets[2], paddingHorizontal: presets[4] },
});
