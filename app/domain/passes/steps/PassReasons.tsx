/*
 * Lists reasons as radio rows under a title and keeps no choice itself: the parent passes the
 * chosen label in and gets each press back through onChoose. Labels serve as both key and
 * identity, so they must be unique within the list.
 */
import { colors, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { RadioController } from '@/components/controls/RadioController';
import { ReasonRow } from '@/components/reasons/ReasonRow';

type Props<Reason extends { label: string }> = {
  title: string;
  reasons: readonly Reason[];
  chosen?: string;
  /** Called without a reason where the chosen one was pressed again. */
  onChoose(reason?: Reason): void;
  /** Of the chosen one's mark. */
  markColor?: string;
};

/** Why a pass is to end. */
export const PassReasons = <Reason extends { label: string }>({
  title,
  reasons,
  chosen,
  onChoose,
  markColor = colors['background-btn-primary'],
}: Props<Reason>) => (
  <>
    <Text role="heading" preset="title-3" weight="bold">
      {title}
    </Text>
    <View role="radiogroup" aria-label={title}>
      {reasons.map((reason) => {
        // Without a chosen label no row matches, and the group starts with nothing selected.
        const isChosen = reason.label === chosen;
        return (
          <ReasonRow
            key={reason.label}
            isChosen={isChosen}
            onPress={() => onChoose(isChosen ? undefined : reason)}
          >
            <Text color="secondary" style={styles.words}>
              {reason.label}
            </Text>
            <RadioController isSelected={isChosen} selectedColor={markColor} />
          </ReasonRow>
        );
      })}
    </View>
  </>
);

/**
 * Gives the words the width that the radio mark leaves, so that long ones wrap instead of pushing
 * it out.
 */
const styles = StyleSheet.create({ words: { flex: 1 } });
