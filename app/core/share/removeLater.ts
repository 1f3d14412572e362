import { files } from '@/platform/files';

/** The phone answers a share before the other app has read the file. */
const TIME_TO_READ = 5000;

const pending = new Map<string, ReturnType<typeof setTimeout>>();

/** For whoever writes a shared file again: the removal that was planned for the old one must not delete it. */
export function keepFile(path: string) {
  clearTimeout(pending.get(path));
  pending.delete(path);
}

/** Deletes a file that was shared, once the other app has had time to read it. */
export function removeLater(path: string) {
  keepFile(path);
  const timer = setTimeout(() => {
    pending.delete(path);
    files.remove(path).catch(() => {});
  }, TIME_TO_READ);
  pending.set(path, timer);
}
