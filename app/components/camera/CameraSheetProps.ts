import type { RefObject } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import type { Size } from '@/platform/imagePicker/types';
import type { PickedPhoto } from './handleImage';
import type { PickedVideo } from './handleVideo';
import type { MediaFormat } from './mediaFormat';

export type CameraSheetProps = {
  /** The owner opens the sheet through it. The sheet closes itself after a pick. */
  forwardRef: RefObject<SheetHandle | null>;
  isModal?: boolean;
  /** "base64" by default. */
  format?: MediaFormat;
  /** Called once for each photo. */
  photoCallback?(...photo: PickedPhoto): void;
  cropping?: boolean;
  /** Whose photos they are, for an owner who asks `imagePicker.takeInterrupted` for them. */
  keptFor?: string;
  /** Larger photos are scaled down to cover it. Also the aspect of the crop. */
  limitSize?: Partial<Size>;
  /** The gallery offers several photos; of videos always one. */
  allowMultiple?: boolean;
  maxImageCount?: number;
  isVideoUploader?: boolean;
  videoCallback?(...video: PickedVideo): void;
};
