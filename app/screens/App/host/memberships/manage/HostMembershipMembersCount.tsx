/*
 * Draws a bordered row that opens the list of members for the given listing. The number beside the
 * label is the length of the list passed in. With an empty list the row reads just "Members", so
 * that it doesn't claim zero while the parent may still be loading them, and it can be pressed all
 * the same.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg, useAppNavigation } from '@/components';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';

type Props = { listingID: number; passholders: readonly PassHolder[] };

/** Leads to the people who hold one of the listing's bundles. */
export function HostMembershipMembersCount({ listingID, passholders }: Props) {
  const navigation = useAppNavigation();

  return (
    <Touchable onPress={() => navigation.navigate('MembershipMembers', { listingID })} style={styles.row}>
      <LagunexSvg icon="TabProfile" color={colors['text-primary']} />
      <Text weight="semibold" style={styles.text}>
        {passholders.length > 0 ? `Members (${passholders.length})` : 'Members'}
      </Text>
      <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors['border-primary'],
  },
  text: { flex: 1 },
});
