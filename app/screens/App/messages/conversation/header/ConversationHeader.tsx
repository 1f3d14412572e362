/*
 * Shows the other person's photo and name between a back button and, where onDetailsPress is
 * given, a details button. The person comes in through props and may still be missing, in which
 * case the name is empty and the press area is disabled. The one piece of state says whether the
 * profile popup is open: pressing the person sets it, and the popup's own close callback clears
 * it.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, ProfileInformationPopup, UserAvatar } from '@/components';
import { goBackIfAble } from '@/components/frames/goBackIfAble';
import { HeaderButton } from '@/components/frames/HeaderButton';
import { NavGlyph } from '@/components/frames/header-scaffold/NavGlyph';
import type { ChatBooking } from '@/screens/App/messages/booking/getBookingForChat';
import { trackViewedProfile } from '@/screens/App/messages/conversation/trackViewedProfile';
import type { UserEntity } from '@/screens/App/messages/records/messageEntity';
import { withoutOverrides } from '@/screens/App/messages/records/withoutOverrides';
import { ConversationRightBarButton } from './ConversationRightBarButton';

type Props = {
  person?: UserEntity;
  isHost: boolean;
  booking?: ChatBooking;
  /** Absent where there is nobody to write with. */
  onDetailsPress?(): void;
};

/** With whom one writes. */
export function ConversationHeader({ person, isHost, booking, onDetailsPress }: Props) {
  // The popup is mounted while this is true and unmounted on close, so each opening starts with a
  // fresh one.
  const [isProfileOpen, setProfileOpen] = useState(false);
  // Dropping missing parts before the join avoids stray spaces: a first name "Ana" without a last
  // name gives "Ana", not "Ana ". With no person the result is '', and the label below falls back
  // to "View profile".
  const name = withoutOverrides([person?.firstName, person?.lastName].filter(Boolean).join(' '));

  return (
    <View style={styles.row}>
      <View style={styles.back}>
        <HeaderButton aria-label="Go back" onPress={goBackIfAble}>
          <NavGlyph name="left" />
        </HeaderButton>
      </View>
      <Touchable
        aria-label={name ? `View ${name}'s profile` : 'View profile'}
        disabled={!person?.id}
        pressedOpacity={0.6}
        onPress={() => setProfileOpen(true)}
        style={styles.person}
      >
        <UserAvatar size="sm" user={{ firstname: person?.firstName, img_url: person?.imageUrl }} />
        <Text role="heading" preset="headline" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </Touchable>
      {onDetailsPress && <ConversationRightBarButton onPress={onDetailsPress} />}
      {isProfileOpen && (
        <ProfileInformationPopup
          userId={person?.id}
          // A host's profile tells of the listing.
          listingId={isHost ? undefined : booking?.poolPrivate.id}
          onProfileLoaded={trackViewedProfile(isHost, booking)}
          close={() => setProfileOpen(false)}
        />
      )}
    </View>
  );
}

/**
 * The name may shrink, so a long one is cut to its single line and leaves room for the details
 * button.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    minHeight: 60,
    paddingHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors.white,
  },
  // Clips the reach of its button, but not its shadow.
  back: { overflow: 'hidden', padding: presets[2], marginLeft: -presets[2], marginRight: -presets[1] },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 44 },
  name: { flexShrink: 1 },
});
