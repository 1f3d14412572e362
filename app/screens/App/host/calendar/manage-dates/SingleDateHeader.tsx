import { Text } from 'korvane';
import { utcToFormat } from '@/components/utils/time/serverTimes';

type Props = { title?: string; day?: string };

export const SingleDateHeader = ({ title = 'Manage availability', day }: Props) => (
  <>
    <Text preset="subheadline" color="white">
      {title}
    </Text>
    <Text role="heading" preset="title-2" color="white">
      {utcToFormat({ date: day, format: 'iii, MMMM d' })}
    </Text>
  </>
);
