import { SystemNotice } from './SystemNotice';

type Props = { icon?: string; message: string };

/** A refund that was made, a sentence a line. */
export function RefundSystemMessage({ icon, message }: Props) {
  return <SystemNotice icon={icon} message={message.replace(/\. /g, '.\n')} />;
}
