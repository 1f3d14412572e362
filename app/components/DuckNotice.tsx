import type { ReactNode } from 'react';
import Duck from '@/assets/duck.svg';
import { NoticeFrame } from '@/components/NoticeFrame';
import { moderateScale } from '@/components/theme/scaling';

const DUCK_SIZE = moderateScale(112);

type Props = {
  title: string;
  message: string;
  /** A button that leads on, under the words. */
  children?: ReactNode;
};

/** A notice with our duck as its picture. */
export const DuckNotice = (props: Props) => (
  <NoticeFrame {...props} drawing={<Duck aria-hidden width={DUCK_SIZE} height={DUCK_SIZE} />} />
);
