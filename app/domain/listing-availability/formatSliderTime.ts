import { convertDecimalToTime } from '@/components/utils/time/clockTimes';

/** 13.5 is "1:30 PM". */
export const formatSliderTime = (hour: number) => convertDecimalToTime(hour);
