/*
 * Draws a person's avatar at 90 by 90, even while nobody is known.
 */
import { UserAvatar } from '@/components';
import type { OtherParticipant } from './ReportRoutes';

const SIZE = 90;

export const PersonPicture = ({ person }: { person?: OtherParticipant }) => (
  <UserAvatar user={{ id: person?.id, img_url: person?.imageUrl }} style={{ width: SIZE, height: SIZE }} />
);
