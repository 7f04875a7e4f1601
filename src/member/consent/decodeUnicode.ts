/** The text of a push message, which arrives with escapes in place of accents and emoji. */
export function decodeUnicode(text?: string | null): string {
  const short = (text ?? '').replace(/\\u([\da-fA-F]{4})/g, (_, hex) =>
    String.fromCharCode(Number.parseInt(hex, 16)),
  );
  try {
    return short.replace(/\\U([\da-fA-F]{8})/g, (_, hex) => String.fromCodePoint(Number.parseInt(hex, 16)));
  } catch {
    return short;
  }
}
