/*
 * Wraps the shared Button in the guide's look and decides whether it appears at all, so pages can
 * pass optional handlers straight through.
 */
import { StyleSheet } from 'react-native';
import { Button } from '../../controls/button/Button';

type Props = { children: string; centred?: boolean; onTint?: boolean; onPress?(): void };

/** A quiet button that leads out of the guide. Without `onPress` there is none. */
export function GuideCta({ children, centred, onTint, onPress }: Props) {
  if (!onPress) return null;
  // The arrow function calls the handler without arguments, so no press event reaches it.
  return (
    <Button
      size="sm"
      variant="secondary"
      buttonStyle="capsule"
      backgroundColor={onTint ? 'background-elevated' : 'accent-100'}
      labelColor="text-accent"
      onPress={() => onPress()}
      style={[styles.pill, centred && styles.centred]}
    >
      {children}
    </Button>
  );
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', paddingHorizontal: 16 },
  centred: { alignSelf: 'center' },
});
