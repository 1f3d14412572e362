import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { RadioMark } from '@/components/controls/RadioMark';
import { StepFrame } from '@/screens/App/passes/held-pass/StepFrame';
import { CANCELATION_REASONS, type CancelationReason } from './cancelationReasons';

type Props = {
  reason?: CancelationReason;
  onChoose(reason?: CancelationReason): void;
  onBack(): void;
  onNext(): void;
  onNevermind(): void;
};

const TITLE = 'What’s your reason for canceling?';

export const ReasonStep = ({ reason, onChoose, onBack, onNext, onNevermind }: Props) => (
  <StepFrame
    onBack={onBack}
    action={{ preset: 'fullWidthBlack', text: 'Next', disabled: !reason, onPress: onNext }}
    onNevermind={onNevermind}
  >
    <Text role="heading" preset="title-3" weight="bold">
      {TITLE}
    </Text>
    <View role="radiogroup" aria-label={TITLE}>
      {CANCELATION_REASONS.map((each) => {
        const isChosen = each === reason;
        return (
          <Touchable
            key={each}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(isChosen ? undefined : each)}
            style={styles.row}
          >
            <Text color="secondary" style={styles.words}>
              {each}
            </Text>
            <RadioMark selected={isChosen} />
          </Touchable>
        );
      })}
    </View>
  </StepFrame>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: MIN_TARGET + presets[2],
    paddingVertical: presets[2],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  words: { flex: 1 },
});
