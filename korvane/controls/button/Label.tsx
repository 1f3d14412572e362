import { memoDeep } from '../memoDeep';
import { Button, type ButtonProps } from './Button';

type LabelProps = Omit<ButtonProps, 'isLabel' | 'onPress'>;

function LabelView(props: LabelProps) {
  return <Button {...props} isLabel />;
}

/** A badge with the face of a button. */
export const Label = memoDeep(LabelView);
