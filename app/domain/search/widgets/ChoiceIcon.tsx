import { LagunexSvg } from '@/components';
import { isValidIcon } from './isValidIcon';

type Props = {
  /** The server's key. */
  icon?: string | null;
  color?: string;
  size?: number;
};

/** Nothing where the app knows no such icon: the choice's label then stands alone. */
export const ChoiceIcon = ({ icon, color, size = 24 }: Props) =>
  isValidIcon(icon) && <LagunexSvg icon={icon} color={color} width={size} height={size} />;
