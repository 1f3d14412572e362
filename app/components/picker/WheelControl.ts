import type { ViewProps } from 'react-native';

type WheelControl = {
  texts: readonly string[];
  row: number;
  moveTo(row: number): void;
  spinBy(rows: number): void;
};

/** What works a wheel besides a finger: props for the wheel, and for each of its rows. */
export type UseWheelInput = (control: WheelControl) => {
  wheelProps: ViewProps;
  getRowProps(row: number): ViewProps;
};
