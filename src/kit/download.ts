import { cutText } from './text.ts';

/** How long a handed-out file stays available; slow browsers start the download late. */
const RELEASE_AFTER_MS = 10_000;

const LONGEST_FILE_NAME = 60;

/** Offers data as a download under a file name; false when the platform refuses. */
export function downloadBlob(data: Blob, fileName: string): boolean {
  try {
    const address = URL.createObjectURL(data);
    const link = document.createElement('a');
    link.href = address;
    link.download = fileName;
    link.hidden = true;
    document.body.append(link);
    link.click();
    link.remove();
    setTimeout(() => URL.revokeObjectURL(address), RELEASE_AFTER_MS);
    return true;
  } catch {
    return false;
  }
}

/** A file name any system accepts: forbidden characters become "_", and a long end is cut off. */
export const safeFileName = (name: string): string =>
  cutText((name.trim() || 'program').replace(/[\\/:*?"<>|]+/g, '_'), LONGEST_FILE_NAME);
