import { Button, type ButtonProps } from '@/components';

/** A step's one clear action. */
export function ContinueButton({ text = 'Continue', ...rest }: ButtonProps) {
  return <Button testID="continue" preset="fullWidthBlue" text={text} {...rest} />;
}
