/*
 * Fits a setting's choice into the shared `ChoiceRow`, adding its icon, its mark and, where there
 * is a description, more padding and a line below. The mark is a radio for either `role`; only
 * what `ChoiceRow` is told differs.
 */
import { colors, presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { ChoiceRow } from '@/components/controls/ChoiceRow';
import { RadioController } from '@/components/controls/RadioController';
import { LagunexSvg } from '@/components/icon/LagunexSvg';

type Props = {
  role: 'radio' | 'checkbox';
  icon?: string | null;
  label: string;
  description?: string | null;
  isChosen: boolean;
  onPress(): void;
};

/** A choice as a line of a list. One that is explained is parted from the next. */
export const SettingChoiceRow = ({ icon, ...choice }: Props) => (
  <ChoiceRow
    {...choice}
    icon={!!icon && <LagunexSvg icon={icon} width={28} height={28} />}
    mark={<RadioController isSelected={choice.isChosen} />}
    style={!!choice.description && styles.explained}
  />
);

const styles = StyleSheet.create({
  explained: {
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
});
