/** Rejects unless the bytes at this address have the given SHA-256 (lower-case hexadecimal). */
export async function downloadVerified(
  address: string,
  sha256: string,
  onProgress: (receivedBytes: number) => void,
) {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`The update's download failed with status ${response.status}`);
  const bytes = await response.arrayBuffer();
  onProgress(bytes.byteLength);

  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', bytes));
  const actual = Array.from(digest, (byte) => byte.toString(16).padStart(2, '0')).join('');
  if (actual !== sha256) throw new Error('The update does not match its checksum');
}
