import { Button, type ButtonProps } from '@/components/button/Button';
import { LinedFooter } from '@/components/frames/LinedFooter';

/** The one way on, at the foot of a screen of the set-up. */
export const PassSetupFooterButton = (props: ButtonProps) => (
  <LinedFooter>
    <Button preset="fullWidthPrimary" text="Next" {...props} />
  </LinedFooter>
);
