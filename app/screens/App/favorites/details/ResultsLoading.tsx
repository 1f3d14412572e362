/*
 * Holds the place of a list's results with an invite card, a line for the count and two listing
 * cards. The invite is the real component, given whatever is already known of the list.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadingText, verticalSpacing } from '@/components';
import { ListViewCardLoading } from '@/domain/results/card/ListViewCardLoading';
import { InviteBand } from '@/screens/App/favorites/sharing/InviteBand';
import { InviteCard } from '@/screens/App/favorites/sharing/InviteCard';
import type { SharedList } from '@/screens/App/favorites/sharing/SharedList';

/**
 * Both are absent when nothing is known of the list yet. The details screen also uses this with
 * the loaded list, while its results are renewed.
 */
type Props = { list?: SharedList; isCollaborator?: boolean };

/** What the sheet of a list shows until its listings are there. */
export const ResultsLoading = ({ list, isCollaborator }: Props) => (
  <>
    <View style={styles.band}>
      <InviteBand>
        <InviteCard favoriteList={list} isCollaborator={isCollaborator} />
      </InviteBand>
    </View>
    <View style={styles.count}>
      <LoadingText loading loaderWidth={70} preset="subheadline" weight="semibold">
        {'\u00A0'}
      </LoadingText>
    </View>
    <ListViewCardLoading />
    <ListViewCardLoading />
  </>
);

const styles = StyleSheet.create({
  band: { marginBottom: presets[2] },
  count: { marginVertical: verticalSpacing.small, paddingHorizontal: horizontalSpacing.midLarge },
});
