import { LagunexSvg, type LagunexSvgProps } from '@/components';

/** The mark of Google Pay in a list of payment methods. */
export const GoogleIcon = (props: Omit<LagunexSvgProps, 'icon'>) => (
  <LagunexSvg icon="GooglePay" {...props} />
);
