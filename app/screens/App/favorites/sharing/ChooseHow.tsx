/*
 * Offers one row for each share mode and hands the pressed row's mode to onChoose. It keeps no
 * state, so the caller decides which step follows.
 */
import { View } from 'react-native';
import { IconRow } from '@/components/list/IconRow';
import { SheetStep } from '@/domain/favorites/sheets/SheetStep';
import { ShareMode } from './inviteSteps';

/**
 * The order here is the order on screen, and the row at index 0 alone goes without ruled.
 */
const MODES = [
  {
    mode: ShareMode.Collaborate,
    icon: 'Collaborate',
    title: 'Collaborate',
    description: 'Invite others to add to this list',
  },
  {
    mode: ShareMode.View,
    icon: 'ViewOnly',
    title: 'View only',
    description: 'Allow others to see your list',
  },
] as const;

/** Whether friends may add to the list, or only look at it. */
export const ChooseHow = ({ onChoose }: { onChoose(mode: ShareMode): void }) => (
  <SheetStep title="How do you want to share" loading={false}>
    <View>
      {MODES.map(({ mode, ...row }, index) => (
        <IconRow key={mode} {...row} ruled={index > 0} onPress={() => onChoose(mode)} />
      ))}
    </View>
  </SheetStep>
);
