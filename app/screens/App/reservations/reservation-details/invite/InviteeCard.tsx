import { radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale, palette, ResponsiveImage } from '@/components';
import type { BookingInvite } from './BookingInvite';

const SIZE = 46;
const ICON_SIZE = moderateScale(20);

type Props = {
  invitee: BookingInvite;
  /** Draws no photo: the place is still to be filled. */
  isEmpty: boolean;
};

/** The picture of somebody who was invited to a booking. */
export function InviteeCard({ invitee, isEmpty }: Props) {
  const photo = invitee.attendee?.imgUrl;

  if (!photo) {
    return (
      <View style={[styles.circle, styles.standIn]}>
        <LagunexSvg icon="PassesOwnedPerson" width={ICON_SIZE} height={ICON_SIZE} color={palette.grayLight} />
      </View>
    );
  }
  if (isEmpty || !invitee.id) return null;
  return <ResponsiveImage source={photo} containerStyle={styles.circle} />;
}

const styles = StyleSheet.create({
  circle: { width: SIZE, height: SIZE, borderRadius: radius.full, overflow: 'hidden' },
  standIn: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.grayLightest },
});
