import { SystemNotice } from './SystemNotice';

type Props = { icon?: string; message: string };

// The name of a space stands in brackets, and may be "St. Clair Pool".
const SENTENCE_END = /\. (?!.*\))/g;

/** A refund that was made, a sentence a line. */
export function RefundSystemMessage({ icon, message }: Props) {
  return <SystemNotice icon={icon} message={message.replace(SENTENCE_END, '.\n')} />;
}
