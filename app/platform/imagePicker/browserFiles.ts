/*
 * Turns files chosen in a browser into picker assets. A photo is decoded for its size, then either
 * redrawn as a JPEG or passed on with its own bytes, and in both cases ends as a data address. A
 * video is not copied: its asset points to an object URL, and only its metadata is read.
 */
import type { MediaDevice, MediaRequest, PickerAsset, Size } from './types';

const CROP_QUALITY = 0.92;

/** The chooser's filter is only a suggestion, so a file must prove to be what was asked for. */
export async function readChosenFile(file: File, request: MediaRequest): Promise<PickerAsset> {
  const { mediaTypes } = request;
  // When only videos were asked for, the file is tried as a video whatever its type. When both
  // were, the type decides, and a file without one is tried as a photo.
  const isVideo =
    mediaTypes.includes('videos') && (!mediaTypes.includes('images') || file.type.startsWith('video/'));
  return (isVideo ? readVideo(file) : readPhoto(file, request)).catch(() => {
    throw new Error(`"${file.name}" can't be opened as a ${isVideo ? 'video' : 'photo'}.`);
  });
}

/**
 * Nothing is decoded here, so the width and height of 0 mean "not known".
 */
export const readUnknownFile = async (file: File): Promise<PickerAsset> => ({
  path: await toDataAddress(file),
  width: 0,
  height: 0,
  mime: file.type || 'application/octet-stream',
  size: file.size,
});

export async function redrawPhoto(path: string, size: Size, quality: number) {
  return drawJpeg(await createImageBitmap(await fetchBlob(path)), size, quality);
}

/**
 * An `edit` that returns nothing makes the result empty too. The old width and height are kept, so
 * an edit must not change the picture's dimensions.
 */
export async function rewritePhoto(photo: PickerAsset, edit: Parameters<MediaDevice['rewrite']>[1]) {
  const content = edit(new Uint8Array(await (await fetchBlob(photo.path)).arrayBuffer()));
  return content && toAsset(new Blob([content], { type: photo.mime }), photo);
}

export async function readBase64(path: string) {
  const address = path.startsWith('data:') ? path : await toDataAddress(await fetchBlob(path));
  return address.slice(address.indexOf(',') + 1);
}

async function readPhoto(file: File, { cropping, multiple, aspect, quality }: MediaRequest) {
  const bitmap = await createImageBitmap(file);
  const whole = { width: bitmap.width, height: bitmap.height };

  // A browser has no crop editor: the middle of the photo is taken.
  if (cropping && aspect && !multiple) {
    // The smaller ratio keeps the crop inside the photo: 4000×3000 at 16:9 gives min(250, 333.3) =
    // 250, so 4000×2250.
    const scale = Math.min(whole.width / aspect.width, whole.height / aspect.height);
    const middle = { width: Math.round(aspect.width * scale), height: Math.round(aspect.height * scale) };
    return drawJpeg(bitmap, middle, Math.min(quality, CROP_QUALITY));
  }
  // At full quality the original bytes are kept, with their format and metadata.
  if (quality < 1) return drawJpeg(bitmap, whole, quality);

  bitmap.close();
  return toAsset(file, whole);
}

function readVideo(file: File) {
  const video = document.createElement('video');
  // On success this address must stay valid, because it becomes the asset's path; only a failure
  // releases it.
  const path = URL.createObjectURL(file);

  return new Promise<PickerAsset>((resolve, reject) => {
    video.onloadedmetadata = () =>
      resolve({
        path,
        width: video.videoWidth,
        height: video.videoHeight,
        mime: file.type || 'video/mp4',
        size: file.size,
        // A recording that was streamed to its file does not know its length.
        duration: Number.isFinite(video.duration) ? Math.round(video.duration * 1000) : undefined,
      });
    video.onerror = () => {
      URL.revokeObjectURL(path);
      reject(video.error);
    };
    video.preload = 'metadata';
    video.src = path;
  });
}

/** The bitmap covers `size`, centred, and is used up. */
async function drawJpeg(bitmap: ImageBitmap, size: Size, quality: number) {
  const canvas = new OffscreenCanvas(size.width, size.height);
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('This browser cannot resize photos.');

  // The larger ratio leaves no gap: 4000×3000 on a 3000×3000 canvas gives max(0.75, 1) = 1, and
  // 500 pixels fall off at either side.
  const scale = Math.max(size.width / bitmap.width, size.height / bitmap.height);
  const [width, height] = [bitmap.width * scale, bitmap.height * scale];
  // What is transparent would turn black.
  pen.fillStyle = 'white';
  pen.fillRect(0, 0, size.width, size.height);
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(bitmap, (size.width - width) / 2, (size.height - height) / 2, width, height);
  bitmap.close();

  return toAsset(await canvas.convertToBlob({ type: 'image/jpeg', quality }), size);
}

// A data address, since the app's images refuse a "blob:" one.
const toAsset = async (photo: Blob, { width, height }: Size): Promise<PickerAsset> => ({
  width,
  height,
  path: await toDataAddress(photo),
  mime: photo.type || 'image/jpeg',
  size: photo.size,
});

const fetchBlob = async (path: string) => (await fetch(path)).blob();

const toDataAddress = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
