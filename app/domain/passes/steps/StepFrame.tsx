import { colors, presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps, horizontalSpacing } from '@/components';
import { FieldError } from '@/components/form/parts/FieldError';
import { BackControl } from './BackControl';

type Props = {
  onBack?(): void;
  isCentred?: boolean;
  /** Why the last press has not ended the pass. It may be about money, so it stays. */
  problem?: string;
  action: ButtonProps;
  otherAction?: ButtonProps;
  onNevermind?(): void;
  children: ReactNode;
};

/** A step in which a pass is ended: the way back, what there is to read, and what can be done. */
export const StepFrame = ({
  onBack,
  isCentred,
  problem,
  action,
  otherAction,
  onNevermind,
  children,
}: Props) => (
  <View style={[styles.step, !onBack && styles.roomAbove]}>
    {onBack && <BackControl onPress={onBack} disabled={action.loading} />}
    <View style={[styles.content, isCentred && styles.centred]}>{children}</View>
    <View style={styles.buttons}>
      {!!problem && <FieldError message={problem} weight="bold" style={styles.problem} />}
      <Button {...action} />
      {otherAction && <Button {...otherAction} />}
      {onNevermind && (
        <Button
          preset="fullWidthGhost"
          text="Nevermind"
          textStyle={styles.faint}
          disabled={action.loading}
          onPress={onNevermind}
        />
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  step: {
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[3],
    paddingBottom: presets[3],
  },
  roomAbove: { paddingTop: presets[4] },
  content: { gap: presets[3] },
  centred: { alignItems: 'center' },
  buttons: { gap: presets[2], marginTop: presets[2] },
  problem: { textAlign: 'center' },
  faint: { color: colors['text-tertiary'] },
});
