/*
 * Ends a flow with a ringed check, a title that is also announced, and an optional text above one
 * button. It passes StepFrame no onBack or onNevermind, so neither control appears.
 */
import type { ButtonProps } from '@/components';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { useAnnouncement } from '@/components/useAnnouncement';
import { RingedCheck } from './RingedCheck';
import { StepFrame } from './StepFrame';

type Props = { title: string; text?: string; action: ButtonProps };

/** The last step: what has been done. */
export function DoneStep({ title, text, action }: Props) {
  useAnnouncement(title);

  return (
    <StepFrame isCentred action={action}>
      <StepNotice icon={<RingedCheck />} title={title}>
        {!!text && <NoticeText>{text}</NoticeText>}
      </StepNotice>
    </StepFrame>
  );
}
