const MOST_ARGUMENTS = 4096; // that the phones' JavaScript engine passes to a function quickly

/**
 * UTF-8 bytes as text. The phones' engine has no decoder, and the one that Expo brings looks at each
 * byte. Text in plain ASCII, as the saved state is, takes less than half the time here.
 */
export function decodeText(bytes: Uint8Array): string {
  if (!isAscii(bytes)) return new TextDecoder().decode(bytes);
  const pieces: string[] = [];
  for (let start = 0; start < bytes.length; start += MOST_ARGUMENTS) {
    const codes = bytes.subarray(start, start + MOST_ARGUMENTS) as unknown as number[];
    // Spread out they would be copied one by one first.
    pieces.push(String.fromCharCode.apply(null, codes));
  }
  return pieces.join('');
}

/** Looks at four bytes at once: beyond ASCII the highest bit of one is set. */
function isAscii(bytes: Uint8Array): boolean {
  if (bytes.byteOffset % 4 !== 0) return false;
  const fours = new Uint32Array(bytes.buffer, bytes.byteOffset, Math.floor(bytes.length / 4));
  let bits = 0;
  for (let i = 0; i < fours.length; i++) bits |= fours[i]!;
  for (let i = fours.length * 4; i < bytes.length; i++) bits |= bytes[i]!;
  return (bits & 0x80808080) === 0;
}
