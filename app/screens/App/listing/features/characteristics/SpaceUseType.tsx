import { Characteristic } from './Characteristic';

type Props = {
  spaceUseType?: string | null;
  /** How a space says that it is both indoors and outdoors. */
  mixedWording?: string;
};

export function SpaceUseType({ spaceUseType, mixedWording = 'Mixed' }: Props) {
  if (!spaceUseType) return null;
  return <Characteristic icon={spaceUseType} text={spaceUseType.replace('Mixed', mixedWording)} />;
}
