/*
 * Offers sending by text or by link, and leaves both to the caller. The heading tells which mode
 * was chosen, if any.
 */
import { View } from 'react-native';
import { IconRow } from '@/components/list/IconRow';
import { SheetStep } from '@/domain/favorites/sheets/SheetStep';
import { ShareMode } from './inviteSteps';

const TITLES = {
  [ShareMode.Collaborate]: 'Collaborate with friends',
  [ShareMode.View]: 'Share view only list',
};

/**
 * An absent shareMode means the choice was skipped. It is compared with undefined, because View is
 * 0 and a truthiness check would miss it.
 */
type Props = { shareMode?: ShareMode; onText(): void; onLink(): void };

/** How the link gets to the friends. */
export const SelectMethod = ({ shareMode, onText, onLink }: Props) => (
  <SheetStep title={shareMode === undefined ? 'Invite friends!' : TITLES[shareMode]} loading={false}>
    <View>
      <IconRow icon="Sms" title="Send a text" onPress={onText} />
      <IconRow icon="Link" title="Share invite link" ruled onPress={onLink} />
    </View>
  </SheetStep>
);
