/*
 * Makes one section row pressable: `onPress` and `testID` go to the touchable, everything else to
 * the content drawn inside it.
 */
import { Touchable } from 'korvane';
import { SectionButtonData, type SectionButtonDataProps } from './SectionButtonData';
import type { SectionRow } from './SectionRow';

export function RowButton({ onPress, testID, ...content }: SectionRow & SectionButtonDataProps) {
  return (
    <Touchable testID={testID} pressedOpacity={0.6} onPress={onPress}>
      <SectionButtonData {...content} />
    </Touchable>
  );
}
