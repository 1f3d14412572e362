import { Button, type ButtonProps } from 'korvane';

/** Ends a `SettingSheet`. */
export const SettingSheetButton = (props: ButtonProps) => (
  <Button variant="primary" buttonStyle="capsule" size="lg" fullWidth {...props} />
);
