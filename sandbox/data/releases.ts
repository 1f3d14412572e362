import { areaState } from './areaState';

export interface PublishedUpdate {
  label: string;
  description?: string;
  mandatory?: boolean;
  /** Its package arrives changed, so that it no longer matches its checksum. */
  damaged?: boolean;
}

interface Releases {
  minimumVersion: string;
  daysDelay: number;
  /** The over-the-air update on offer. */
  update?: PublishedUpdate;
}

export const releasesOf = areaState((): Releases => ({ minimumVersion: '2.120.0', daysDelay: 7 }));
