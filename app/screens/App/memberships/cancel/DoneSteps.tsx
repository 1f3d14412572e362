/*
 * Draws the closing words after a pause or a cancellation. Paused and Success each choose a title,
 * and Done adds the tick and, while the end date still lies ahead, a line on how long the benefits
 * last.
 */
import { colors } from 'korvane';
import { LagunexSvg } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { readIso, type TimeText } from '@/components/utils/time/readTime';
import { formatDay } from '@/screens/App/memberships/manage/membershipState';

type Props = { endDate: TimeText };

/**
 * Done is a const defined further down. That works because it is looked up only when this is
 * rendered.
 */
export const Paused = (props: Props) => <Done {...props} title="You paused Lagunex Premium" />;

export const Success = ({ isNivlo, ...props }: Props & { isNivlo: boolean }) => (
  <Done {...props} title={`You canceled Lagunex ${isNivlo ? 'Nivlo' : 'Premium'}`} />
);

const Done = ({ title, endDate }: Props & { title: string }) => (
  <>
    <LagunexSvg icon="CheckOutlined" width={44} height={44} color={colors['accent-500']} />
    <CentredText role="heading" preset="headline">
      {title}
    </CentredText>
    {/* The benefits of a pause, or of an unpaid month, may be long gone. */}
    {readIso(endDate) > Date.now() && (
      <CentredText preset="caption" color="secondary">
        {`Your benefits will remain active until ${formatDay(endDate)}.`}
      </CentredText>
    )}
  </>
);
