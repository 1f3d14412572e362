/*
 * Takes up blank space measured in spacing steps; a side left out uses step 0.
 */
import { View } from 'react-native';
import { presets, type SpacingStep } from '../presets';

type SpacerProps = { height?: SpacingStep; width?: SpacingStep };

export function Spacer({ height = 0, width = 0 }: SpacerProps) {
  return <View style={{ height: presets[height], width: presets[width] }} />;
}
