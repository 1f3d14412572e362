/*
 * Offers the assistant's next proposal from a TypingBar, with a button that gives up its accent
 * colour while disabled: an undefined override leaves the icon's colour to the button itself.
 */
import { Button } from 'korvane';
import { TypingBar } from '@/components/frames/TypingBar';

type Props = { isRewriteDisabled: boolean; onRewrite(): void };

export const RewriteDoneRow = ({ isRewriteDisabled, onRewrite }: Props) => (
  <TypingBar>
    <Button
      size="sm"
      variant="secondary"
      buttonStyle="capsule"
      leftIcon="vexta-ai"
      iconColorOverride={isRewriteDisabled ? undefined : 'accent-500'}
      labelColor={isRewriteDisabled ? 'text-secondary' : undefined}
      disabled={isRewriteDisabled}
      onPress={onRewrite}
    >
      Rewrite
    </Button>
  </TypingBar>
);
