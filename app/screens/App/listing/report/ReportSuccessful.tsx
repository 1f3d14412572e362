/*
 * Thanks the reporter as the last step; its button and the cross of the frame both close the sheet
 * around it.
 */
import { useBottomSheet } from '@gorhom/bottom-sheet';
import { Text } from 'korvane';
import { ReportStep } from './ReportStep';

export function ReportSuccessful() {
  const sheet = useBottomSheet();
  return (
    <ReportStep title="We got your report" action={{ children: 'Done', onPress: () => sheet.close() }}>
      <Text preset="subheadline">
        Thanks for taking the time to let us know what's going on. Our team is investigating.
      </Text>
    </ReportStep>
  );
}
