/*
 * Writes a small title line, "Manage availability" unless another is given, above the day as a
 * large heading.
 */
import { Text } from 'korvane';
import { writeTranslatedDay } from '@/components/utils/time/writeTime';

type Props = { title?: string; day?: string };

export const SingleDateHeader = ({ title = 'Manage availability', day }: Props) => (
  <>
    <Text preset="subheadline" color="white">
      {title}
    </Text>
    <Text role="heading" preset="title-2" color="white">
      {writeTranslatedDay(day, 'Thu, July 4')}
    </Text>
  </>
);
