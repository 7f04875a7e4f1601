/** A copy id, or a placeholder that was not filled in, where a traveller should read a text. */
export const RAW_TEXT = /\b[A-Z]{2,}[A-Z0-9]*(?:_[A-Z0-9]+)+(?:_plural)?\b|\{\{\w+\}\}/;
