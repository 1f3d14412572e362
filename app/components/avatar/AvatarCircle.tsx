import { Touchable } from 'korvane';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { toPossesive } from '@/components/utils/text/toPossesive';
import { AvatarMark } from './AvatarMark';
import { AvatarPhoto } from './AvatarPhoto';
import { avatarSizes } from './avatarSizes';
import type { UserAvatarProps } from './UserAvatarProps';

type Props = Omit<UserAvatarProps, 'onProfileLoaded'> & { onPress?(): void };

/** The avatar without its popup, which draws one itself. */
export function AvatarCircle({ size = 's', style, onPress, ...avatar }: Props) {
  const tableEdge = avatarSizes[size];
  const circle = StyleSheet.flatten<ViewStyle>([
    styles.circle,
    { width: tableEdge, height: tableEdge },
    style,
  ]);
  const edge = typeof circle.width === 'number' ? circle.width : tableEdge;

  const content = (
    <>
      <AvatarPhoto {...avatar} edge={edge} borderRadius={circle.borderRadius} />
      {!avatar.config?.showContacts && <AvatarMark {...avatar} edge={edge} />}
    </>
  );
  if (!onPress) return <View style={circle}>{content}</View>;

  const name = avatar.user?.firstname || avatar.user?.formatted_name;
  return (
    <Touchable
      aria-label={name ? `View ${toPossesive(name)} profile` : 'View profile'}
      drawnHeight={edge}
      onPress={onPress}
      style={circle}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: { borderRadius: 200, justifyContent: 'flex-end' },
});
