import type { StyleProp, ViewStyle } from 'react-native';

/** What the cards of the filters share. The grid around a card owns the selection. */
export type FilterCardProps = {
  label: string;
  selected: boolean;
  onChange(selected: boolean): void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
