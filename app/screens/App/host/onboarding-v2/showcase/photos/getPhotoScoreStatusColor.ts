/*
 * Turns the status of a photo score into the colour of its dot.
 */
import { colors } from 'korvane';
import { PhotoResponseStatus } from '@/core/enums/onboarding';
import type { PhotoScore } from '@/domain/listing-photos/usePhotoScores';

const AMBER = '#FF980E';

export function getPhotoScoreStatusColor(score: Pick<PhotoScore, 'scoreStatus'> | undefined) {
  if (score?.scoreStatus === PhotoResponseStatus.NEEDS_IMPROVEMENT) return AMBER;
  // No score, or a status not tested for here, also ends up with the success colour.
  return colors[score?.scoreStatus === PhotoResponseStatus.BAD ? 'text-danger' : 'background-success'];
}
