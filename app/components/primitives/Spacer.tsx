import { View } from 'react-native';

/** In points, where korvane's `Spacer` counts steps. Given both, only `width` counts. */
type SpacerProps = { width?: number; height?: number };

export function Spacer({ width, height }: SpacerProps) {
  if (width) return <View style={{ width, flexShrink: 0 }} />;
  if (height) return <View style={{ height, flexShrink: 0 }} />;
  return <View />;
}
