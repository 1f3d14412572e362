import { type IconName, LagunexSvg } from '@/components';
import { useMissingCards } from '@/domain/payments/cards/useMissingCards';

/** The card that pays for a membership. Its sheet draws it only once it opens, and so asks for no card before. */
export function PaymentMark({ icon, color }: { icon: IconName; color?: string }) {
  useMissingCards();
  return <LagunexSvg icon={icon} width={27} height={18} color={color} />;
}
