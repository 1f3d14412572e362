/*
 * Turns a list and the guest's role in it into a title, an optional subtitle, one button and
 * either a picture or the friends' bubble. Role and friends are worked out first, and the layout
 * then follows from those flags. The card holds no state and acts only through onPress, so the
 * parent decides where each button leads. A missing list means it is still loading.
 */
import { evenLines, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, InviteesBubble, LoadingText } from '@/components';
import { InvitePicture } from './InvitePicture';
import type { SharedList } from './SharedList';
import { WhitePill } from './WhitePill';

type Props = {
  favoriteList?: SharedList;
  isCollaborator?: boolean;
  /** Left out while the list loads. */
  onPress?(): void;
};

/** Says who shares the list, and leads on. */
export function InviteCard({ favoriteList, isCollaborator, onPress }: Props) {
  const loading = !favoriteList;
  const isOwner = !!favoriteList?.is_owner;
  // Members are the owner and those who may add. A viewer gets neither picture nor bubble, even if
  // the list has friends.
  const isMember = isOwner || !!isCollaborator;
  const hasFriends = (favoriteList?.collaborators.length ?? 0) > 0;
  const { title, subtitle } = getCardTexts(favoriteList, isCollaborator);
  // Picture and bubble exclude each other: the first needs a list without friends, the second at
  // least one. A list that is still loading counts as having none.
  const hasPicture = isMember && !hasFriends;
  // Shared by the three buttons, of which at most one shows: the owner's, the collaborator's or
  // the viewer's.
  const button = { disabled: loading || !onPress, onPress };

  return (
    <View style={[styles.card, !hasPicture && styles.withoutPicture]}>
      <View style={[styles.column, hasPicture && styles.besidePicture]}>
        <View style={styles.heading}>
          <View style={styles.title}>
            <LoadingText
              loading={loading}
              loaderWidth={loading ? 200 : undefined}
              preset="headline"
              weight="extrabold"
              color="white"
              style={evenLines}
            >
              {title}
            </LoadingText>
          </View>
          {hasFriends && isMember && <InviteesBubble invitees={favoriteList?.collaborators} />}
        </View>
        {!!subtitle && (
          <View style={styles.subtitle}>
            <LoadingText preset="subheadline" color="white">
              {subtitle}
            </LoadingText>
          </View>
        )}
        {isOwner && (
          <WhitePill {...button}>{hasFriends ? 'Invite and manage friends' : 'Invite my friends'}</WhitePill>
        )}
        {!isOwner && isCollaborator && <WhitePill {...button}>Find more spaces</WhitePill>}
      </View>
      {!loading && !isMember && <WhitePill {...button}>Share link</WhitePill>}
      {hasPicture && <InvitePicture />}
    </View>
  );
}

/**
 * Each title may hold {name} once, as replace with a string pattern changes the first match only.
 */
const ADDING = {
  title: "You're contributing to {name}'s list",
  subtitle: 'Browse what’s already been added to the list or explore places to add to the list',
};

type Texts = { title: string; subtitle?: string };

/** What the invitation card says to the owner, to a friend who may add, and to anybody else. */
function getCardTexts(list: SharedList | undefined, isCollaborator?: boolean): Texts {
  // Ownership is checked before isCollaborator, so an owner's title is there even while that flag
  // is undefined.
  if (list?.is_owner) {
    return list.collaborators.length > 0
      ? { title: "You're sharing this list with friends!" }
      : { title: 'Invite friends to add to the list!' };
  }
  // An undefined isCollaborator means the role is not known yet, which differs from false: the
  // title stays empty rather than calling a contributor a viewer.
  if (!list || isCollaborator === undefined) return { title: '' };
  const { title, subtitle }: Texts = isCollaborator ? ADDING : { title: "You're viewing {name}'s list" };
  // A function, because a name may hold a "$&".
  return { title: title.replace('{name}', () => list.owner_name), subtitle };
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  // The picture is tall enough to keep the words off the waves.
  withoutPicture: { paddingVertical: presets[2] },
  column: { flex: 1, gap: presets[3] },
  // The picture gives way to the button.
  besidePicture: { minWidth: 160 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  title: { flex: 1 },
  subtitle: { maxWidth: '88%' },
});
