/*
 * Builds a self-contained page with one boarding pass on it and returns it as Base64. The fields
 * arrive ready to print, apart from the tier and carry-on copy ids, which are translated here.
 * Values enter the markup through the html tag, which escapes them; the finished fragments are
 * then joined as they are.
 */
import type { Copy } from '@/core/copy/translate';
import { translate } from '@/core/copy/translate';

/** What the shared picture of a pass shows. */
interface PassImageFields {
  bpBackground: string;
  /** The address of a picture, or empty. */
  bpBadget: string;
  bpDate: string;
  bpTime: string;
  bpOrigin: string;
  bpDestination: string;
  bpOriginName: string;
  bpDestinationName: string;
  bpFlightNumber: string;
  bpFullName: string;
  /**
   * Both flags can be true at once: the caller sets this one above 25 characters and the next
   * above 75.
   */
  bpFullNameLong: boolean;
  bpFullNameExtraLong: boolean;
  bpGate: string;
  bpZone: string;
  bpSeat: string;
  bpFareFamily: string;
  bpTier?: Copy;
  bpIsInfant: boolean;
  bpQR: string;
  bpPaidCarryOnVCopyId?: Copy;
  bpUnPaidCarryOnVDefined: boolean;
}

/**
 * Each sign becomes its numeric entity, so "<" turns into "&#60;". The quotes are included because
 * values also land inside attributes.
 */
const escaped = (text: string): string => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Names, places and colours come from servers: whatever is put into the page is escaped. */
const html = (parts: TemplateStringsArray, ...texts: string[]): string =>
  parts.reduce((page, part, index) => page + escaped(texts[index - 1] ?? '') + part);

const STYLE = `*{box-sizing:border-box;margin:0}html{font:2.7vw/1.3 -apple-system,Roboto,sans-serif;color:#020c41}
body{padding:1.5em}main{background:#fff;border-radius:1em;padding:1.5em}
p{display:flex;justify-content:space-between;gap:1em;margin-bottom:.5em}small{display:block;color:#5d6385}
b{font-size:1.7em}.route b{font-size:3.2em}.end{text-align:right}img{display:block;margin:.5em auto}`;

/**
 * btoa accepts only characters up to code 255, so the text is first turned into UTF-8 bytes with
 * one character for each. "é" becomes the two bytes 195 and 169; passed directly, a sign such as
 * "€" would make btoa throw.
 */
const toBase64 = (text: string): string =>
  btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(''));

/**
 * The result is markup already. Put it into the joined list, not into another html template, which
 * would escape its tags.
 */
const fact = (label: Copy, value: string): string =>
  html`<span><small>${translate(label)}</small><b>${value}</b></span>`;

/** The web page of which the native module makes the picture, in Base64. */
export function passPageOf(pass: PassImageFields): string {
  // The longest case is tested first: a name of 80 characters has both flags set and must get
  // .9em, not 1.2em.
  const nameSize = (pass.bpFullNameExtraLong && '.9em') || (pass.bpFullNameLong && '1.2em') || '1.7em';
  // Entries that do not apply are false, undefined or empty, and filter(Boolean) removes them
  // before the join, so no stray separators appear. The carry-on note needs both its flag and its
  // copy id.
  const notes = [
    pass.bpIsInfant && translate('CKI_BOARDINGPASS_INFANT'),
    pass.bpFareFamily,
    pass.bpTier && translate(pass.bpTier),
    pass.bpUnPaidCarryOnVDefined && pass.bpPaidCarryOnVCopyId && translate(pass.bpPaidCarryOnVCopyId),
  ];
  // The order of the fragments matters, since some tags open in one and close in a later one, such
  // as the paragraph around the four facts. The background is used only as "#" followed by word
  // characters, because escaping alone would not keep further style rules out of the attribute.
  return toBase64(
    [
      `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><style>${STYLE}</style>`,
      html`<body style="background:${/^#\w+$/.test(pass.bpBackground) ? pass.bpBackground : ''}"><main>`,
      html`<p><span>Zenqora · ${pass.bpFlightNumber}</span><span>${pass.bpDate}</span></p>`,
      html`<p class="route"><span><b>${pass.bpOrigin}</b><small>${pass.bpOriginName}</small></span>`,
      html`<span class="end"><b>${pass.bpDestination}</b><small>${pass.bpDestinationName}</small></span></p><p>`,
      fact('CKI_BOARDINGPASS_DEPARTS', pass.bpTime),
      fact('CKI_BOARDINGPASS_GATE', pass.bpGate),
      fact('CKI_BOARDINGPASS_GROUP', pass.bpZone),
      fact('CKI_BOARDINGPASS_SEAT', pass.bpSeat),
      '</p>',
      pass.bpBadget && html`<img style="height:1.5em" src="${pass.bpBadget}">`,
      html`<img style="width:17em" src="data:image/png;base64,${pass.bpQR}">`,
      html`<b style="font-size:${nameSize}">${pass.bpFullName}</b><small>${notes.filter(Boolean).join(' · ')}</small></main>`,
    ].join(''),
  );
}
