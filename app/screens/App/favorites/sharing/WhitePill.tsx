/*
 * Draws a white capsule button. The props are spread last, so the caller's win over the defaults,
 * and the pill keeps to its content's width.
 */
import { Button } from 'korvane';
import { StyleSheet } from 'react-native';

type Props = { children: string; disabled?: boolean; testID?: string; onPress?(): void };

/** The button on a blue band. */
export const WhitePill = (props: Props) => (
  <Button
    buttonStyle="capsule"
    backgroundColor="white"
    typographyProps={{ weight: 'bold', color: 'text-accent', fontSize: 15 }}
    style={styles.pill}
    {...props}
  />
);

const styles = StyleSheet.create({ pill: { alignSelf: 'flex-start', maxWidth: '100%' } });
