/** The checksum of the ZIP format. */
function crc32(bytes: Uint8Array): number {
  let sum = ~0;
  for (const byte of bytes) {
    sum ^= byte;
    for (let bit = 0; bit < 8; bit++) sum = (sum >>> 1) ^ (sum & 1 ? 0xedb88320 : 0);
  }
  return ~sum >>> 0;
}

/**
 * Low byte first, as ZIP wants it: `short(0x21)` is 33, 0. The value must stay below 65536, as the
 * second number has to fit a byte.
 */
const short = (value: number): number[] => [value & 0xff, value >>> 8];
const long = (value: number): number[] => [...short(value & 0xffff), ...short(value >>> 16)];

/** A wallet's pass file: an archive that holds `pass.json`. It bears no signature, so a real wallet refuses it. */
export function passFile(pass: object): Response {
  const [name = [], content = []] = ['pass.json', JSON.stringify({ formatVersion: 1, ...pass })].map(
    (text) => [...new TextEncoder().encode(text)],
  );
  const [version, firstOf1980] = [short(10), short(0x21)];
  // The length stands twice because the content is stored uncompressed, so its packed and original
  // sizes are equal.
  const sizes = [crc32(Uint8Array.from(content)), content.length, content.length].flatMap(long);
  const entry = [...version, ...long(0), ...short(0), ...firstOf1980, ...sizes, ...long(name.length)];
  const file = [...long(0x04034b50), ...entry, ...name, ...content];
  const index = [...long(0x02014b50), ...version, ...entry, ...Array(14).fill(0), ...name];
  // `0x10001` packs two 16-bit ones: the entries on this disk and in all. The index starts right
  // after the file part, so its offset is `file.length`.
  const end = [0x06054b50, 0, 0x10001, index.length, file.length].flatMap(long);
  return new Response(Uint8Array.from([...file, ...index, ...end, ...short(0)]), {
    headers: { 'Content-Type': 'application/vnd.apple.pkpass' },
  });
}
