import { colors } from 'korvane';
import { LagunexSvg, moderateScale } from '@/components';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { type CancelledBooking, describeCancelled } from './describeCancelled';

const ICON = moderateScale(44);

export function GuestCancelSuccess(booking: CancelledBooking) {
  const { outcome, hours } = describeCancelled(booking);
  return (
    <StepNotice
      icon={<LagunexSvg icon="CheckOutlined" width={ICON} height={ICON} color={colors.blue} />}
      title="Your booking has been canceled."
      titlePreset="title-4"
    >
      {!!outcome && <NoticeText>{outcome}</NoticeText>}
      {!!hours && <NoticeText>{hours}</NoticeText>}
    </StepNotice>
  );
}
