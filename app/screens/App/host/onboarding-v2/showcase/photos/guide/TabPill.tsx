/*
 * Draws one tab as a capsule button, filled when active and outlined otherwise, and tells screen
 * readers which tab is selected.
 */
import { Button, type IconName } from 'korvane';

type Props = { label: string; icon: IconName; active: boolean; onPress(): void };

export function TabPill({ label, icon, active, onPress }: Props) {
  // One colour for both the icon and the label, to match the filled or outlined background.
  const ink = active ? 'white' : 'blackAlpha-full';
  return (
    <Button
      size="sm"
      buttonStyle="capsule"
      accessibilityRole="tab"
      aria-selected={active}
      variant={active ? 'primary' : 'outline'}
      leftIcon={icon}
      iconColorOverride={ink}
      typographyProps={{ color: ink, numberOfLines: 1 }}
      onPress={onPress}
    >
      {label}
    </Button>
  );
}
