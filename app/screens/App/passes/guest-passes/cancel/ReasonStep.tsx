import { colors, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { RadioController } from '@/components/controls/RadioController';
import { ReasonRow } from '@/components/reasons/ReasonRow';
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
          <ReasonRow key={each} isChosen={isChosen} onPress={() => onChoose(isChosen ? undefined : each)}>
            <Text color="secondary" style={styles.words}>
              {each}
            </Text>
            <RadioController isSelected={isChosen} selectedColor={colors['background-btn-primary']} />
          </ReasonRow>
        );
      })}
    </View>
  </StepFrame>
);

const styles = StyleSheet.create({ words: { flex: 1 } });
