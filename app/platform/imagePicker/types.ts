export type Size = { width: number; height: number };

export type PickerOptions = {
  /** Photos by default. */
  mediaType?: 'photo' | 'video' | 'any';
  /** A crop step follows the choice of a single photo. */
  cropping?: boolean;
  /** Together with `height`: the aspect of the crop, and the box that a larger photo is scaled down to cover. */
  width?: number;
  height?: number;
  /** From 0 to 1, the default. */
  compressImageQuality?: number;
  includeBase64?: boolean;
  /** On by default. */
  resizeToFit?: boolean;
  /** Whose pick it is: Android may end the app behind the camera, and `takeInterrupted` asks for it by this. */
  keptFor?: string;
};

export type LibraryOptions = PickerOptions & {
  multiple?: boolean;
  /** 0, the default, sets no limit. */
  maxFiles?: number;
};

export type PickerAsset = Size & {
  /** A local address, which an image view can draw and `fetch` can read. */
  path: string;
  /** Only among several: this one can't be opened, and must not be sent. */
  isUnreadable?: boolean;
  /** Base64 text, with `includeBase64`. */
  data?: string;
  mime: string;
  /** In bytes. */
  size: number;
  /** Of a video, in milliseconds. */
  duration?: number;
};

export type ResizeOptions = {
  box: Size;
  /** "cover" leaves one side over the box unless the aspects match. */
  mode: 'cover' | 'contain';
  /** From 0 to 100. */
  quality: number;
  includeBase64?: boolean;
};

export type PickerErrorCode = 'E_PICKER_CANCELLED' | 'E_NO_CAMERA_PERMISSION';

/**
 * Photos come without the notes in them, such as where they were taken, and on a phone videos too. A photo of another
 * kind than JPEG and PNG comes as JPEG. A cancel and a refused permission reject like any failure, but with a `code`.
 */
export type ImagePicker = {
  openPicker(options: LibraryOptions & { multiple: true }): Promise<PickerAsset[]>;
  openPicker(options?: LibraryOptions & { multiple?: false }): Promise<PickerAsset>;
  openCamera(options?: PickerOptions): Promise<PickerAsset>;
  /** What was picked while Android ended the app, if it was `keptFor` this. It is given once. */
  takeInterrupted(keptFor: string): Promise<PickerAsset[]>;
  /** A new JPEG without the photo's metadata, never larger than the photo. */
  resizeImage(photo: PickerAsset, options: ResizeOptions): Promise<PickerAsset>;
  readBase64(path: string): Promise<string>;
};

export type MediaRequest = {
  source: 'library' | 'camera';
  mediaTypes: ('images' | 'videos')[];
  cropping: boolean;
  aspect?: Size;
  quality: number;
  multiple: boolean;
  maxFiles: number;
};

/** What the picker's rules need of a phone or a browser. */
export type MediaDevice = Pick<ImagePicker, 'readBase64'> & {
  requestCameraPermission(): Promise<boolean>;
  /** Empty when the person chose nothing. */
  choose(request: MediaRequest): Promise<PickerAsset[]>;
  takeInterrupted(): Promise<PickerAsset[]>;
  /** Puts what `edit` makes of a picked photo's file in its place. Undefined where `edit` gives nothing. */
  rewrite(
    photo: PickerAsset,
    edit: (file: Uint8Array) => Uint8Array<ArrayBuffer> | undefined,
  ): Promise<PickerAsset | undefined>;
  /** `quality` runs from 0 to 1. Without a size, the photo keeps its own. */
  writeJpeg(photo: PickerAsset, quality: number, size?: Size): Promise<PickerAsset>;
};
