/*
 * Shows an error message and hands it to the announcement hook; it has the alert role only while
 * there is a message.
 */
import { Text, type TextProps } from 'korvane';
import { useAnnouncement } from '@/components/useAnnouncement';

type Props = Pick<TextProps, 'id' | 'weight' | 'style'> & { message?: string };

export function FieldError({ message, ...rest }: Props) {
  useAnnouncement(message);

  return (
    <Text role={message ? 'alert' : undefined} preset="subheadline" color="red" {...rest}>
      {message}
    </Text>
  );
}
