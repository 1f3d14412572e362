import { type IconName, LagunexSvg } from '@/components';

export function PaymentMark({ icon, color }: { icon: IconName; color?: string }) {
  return <LagunexSvg icon={icon} width={27} height={18} color={color} />;
}
