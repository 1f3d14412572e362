/*
 * Draws the Pro tab's frame with placeholders: the title row, the listing, the section switch and,
 * below the header, ProTabContentSkeleton. A caller that already knows the listing passes real
 * actions and a selector in header, which take the place of the reserved room and of the
 * placeholder photo with its two lines. Sharing proTabHeaderStyles ties its layout to that of
 * ProTabHeader.
 */
import { presets, proTabHeader, radius } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader } from '@/components';
import { HostTitleRow } from '@/domain/hosting/header/HostTitleRow';
import { useActionsRoom } from '@/domain/hosting/my-listings/useActionsRoom';
import { ProTabContentSkeleton } from './ProTabContentSkeleton';
import { proTabHeaderStyles } from './ProTabHeader';

type Props = {
  /** Absent before it is known which listing the tab is about. */
  header?: { actions: ReactNode; listingSelector: ReactNode };
};

/** The title, the listing, the switch between the sections, and the one on show. */
export function ProTabSkeleton({ header }: Props) {
  // Called even when header is given and the result goes unused, since hooks must run on every
  // render.
  const actionsRoom = useActionsRoom();
  return (
    <>
      <View style={proTabHeaderStyles.header}>
        <HostTitleRow title={proTabHeader.header.title} actions={header ? header.actions : actionsRoom} />
        {header ? (
          header.listingSelector
        ) : (
          <View style={styles.listing}>
            <SkeletonLoader width={36} height={36} style={styles.photo} />
            <View style={styles.texts}>
              {block(160, 16)}
              {block(60, 12)}
            </View>
          </View>
        )}
        <SkeletonLoader width="100%" height={48} style={[proTabHeaderStyles.sections, styles.sections]} />
      </View>
      <ProTabContentSkeleton />
    </>
  );
}

/**
 * Only the width goes through moderateScale; block(160, 16) stays 16 high whatever the screen.
 */
const block = (width: number, height: number) => (
  <SkeletonLoader width={moderateScale(width)} height={height} style={styles.block} />
);

const styles = StyleSheet.create({
  listing: { flexDirection: 'row', alignItems: 'center', gap: presets[2], height: 50, paddingLeft: 5 },
  photo: { borderRadius: radius.md },
  texts: { gap: presets[1] },
  block: { borderRadius: 4 },
  sections: { borderRadius: radius.full },
});
