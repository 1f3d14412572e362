import { writeDay } from '@/components/utils/time/writeTime';

/** "Mar 9, 2025" */
export const formatDay = (date: Date) => writeDay(date, 'Jul 4, 2024');
