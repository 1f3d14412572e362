/*
 * Draws one step of rules: the rows above and a single box to tick below. The answer stays with
 * the caller, so a press only calls `toggle`, and the tick follows `isAgreed`.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { CheckInCheck } from './CheckInCheck';
import type { TextRow } from './ruleRows';
import { TextList } from './TextList';

type Props = { textList: readonly TextRow[]; text: string; isAgreed: boolean; toggle(): void };

/** Rules, and the box to tick below them. */
export const AgreementStep = ({ textList, text, isAgreed, toggle }: Props) => (
  <View style={styles.step}>
    <TextList textList={textList} />
    <CheckInCheck text={text} isSelected={isAgreed} onCheck={toggle} />
  </View>
);

const styles = StyleSheet.create({ step: { gap: presets[3] } });
