import PassCard from '../assets/passes/summer-pass-card-hd.svg';
import { type SummerPassContentProps, SummerPassScrollContent } from './SummerPassScrollContent';

export function SummerPassContent(props: SummerPassContentProps) {
  return <SummerPassScrollContent {...props} illustration={<PassCard width={162} height={113} />} />;
}
