/*
 * Hands a listing, its position and a badge name on to `StaticListViewCard`, and renders again
 * only when one of them changes.
 */
import { memo } from 'react';
import { StaticListViewCard, type StaticListViewCardProps } from './StaticListViewCard';

type Props = Pick<StaticListViewCardProps, 'listing' | 'position' | 'badgeName'>;

/** A row of the results. */
export const ListViewCard = memo(function ListViewCard({ listing, position, badgeName }: Props) {
  return <StaticListViewCard listing={listing} position={position} badgeName={badgeName} />;
});
