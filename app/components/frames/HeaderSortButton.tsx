import { Icon, MIN_TARGET, radius, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { HeaderDisc } from './HeaderDisc';

const DISC = 36;

type Props = { 'aria-label': string; onPress(): void };

/** At the right end of a header, the counterpart of its way back. */
export function HeaderSortButton(props: Props) {
  return (
    <Touchable {...props} style={styles.target}>
      <HeaderDisc size={DISC}>
        <Icon name="arrows-down-up" width={20} color="text-primary" />
      </HeaderDisc>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  target: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    // The disc, not its target, ends at the screen's margin.
    marginRight: (DISC - MIN_TARGET) / 2,
    borderRadius: radius.full,
  },
});
