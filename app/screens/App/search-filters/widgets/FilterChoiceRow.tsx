/*
 * Fits a filter's choice to the shared `ChoiceRow`, giving it the icon and the radio mark as
 * elements.
 */
import { colors } from 'korvane';
import { ChoiceRow } from '@/components/controls/ChoiceRow';
import { RadioController } from '@/components/controls/RadioController';
import { ChoiceIcon } from '@/domain/search/widgets/ChoiceIcon';

type Props = {
  role: 'checkbox' | 'radio';
  label: string;
  description?: string | null;
  icon?: string | null;
  selected: boolean;
  onPress(): void;
};

/**
 * `selected` is taken out of the rest because the row calls it `isChosen`, and the mark needs it
 * too.
 */
export const FilterChoiceRow = ({ icon, selected, ...choice }: Props) => (
  <ChoiceRow
    {...choice}
    isChosen={selected}
    icon={<ChoiceIcon icon={icon} color={colors['blackAlpha-full']} />}
    mark={<RadioController isSelected={selected} size={24} selectedColor={colors['blackAlpha-full']} />}
  />
);
