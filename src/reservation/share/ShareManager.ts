import type { View } from 'react-native';
import { webPage } from '@/core/config/webPages';
import { translate } from '@/core/copy/translate';
import { toQuery } from '@/core/requests/http';
import { upperFirst } from '@/core/text/text';
import { isIOS } from '@/platform/device';
import { sharePass } from '@/platform/passShare';
import { openShareSheet } from '@/platform/share';
import type { LegUIModel } from '../model/LegUIModel';

export type SharedSegment = ReturnType<LegUIModel['getResumeSegments']>[number] & {
  isCancelled?: boolean;
  /** The traveller will not be on it, so nobody is to wait for it. */
  isOff?: boolean;
};

interface SharedTrip {
  /** Cities. */
  origen: string;
  destination: string;
  pnr: string;
  /** All travellers. */
  name: string;
  segments: SharedSegment[];
}

function timesOf(segment: SharedSegment): string[] {
  const { arrivalAirport: arrive, departureAirport: depart } = segment;
  if (segment.isCancelled) return [translate('CKI_SHARE_EXPERIENCE_CANCELED', { arrive, depart })];
  if (segment.isOff) return [translate('CKI_SHARE_EXPERIENCE_NOT_TAKEN', { arrive, depart })];
  const isOvernight = segment.arrivalDate !== segment.departureDate;
  const arrives = translate('CKI_SHARE_EXPERIENCE_ARRIVES', { arrive, hour: segment.arrivalTime });
  return [
    translate('CKI_SHARE_EXPERIENCE_DEPARTS', { depart, hour: segment.departureTime }),
    isOvernight ? `${arrives} (${segment.arrivalDate})` : arrives,
    translate('CKI_SHARE_EXPERIENCE_TIME', { traveltime: segment.flightDuration }),
  ];
}

function linesOf(segment: SharedSegment, index: number, all: SharedSegment[]): string[] {
  const { layoverDuration } = segment;
  const layover = layoverDuration
    ? [translate('CKI_SHARE_EXPERIENCE_DURATION', { layoverduration: layoverDuration }), '']
    : [];
  const isLast = index === all.length - 1;
  return [
    translate('CKI_SHARE_EXPERIENCE_TOTAL_FLIGHTS', {
      date: upperFirst(segment.departureDate),
      num: all.length,
      total: index + 1,
    }),
    translate('CKI_SHARE_EXPERIENCE_FLIGHT_NUMBER', {
      flightnumber: `${segment.operatingCarrier} ${segment.operatingFlightCode}`,
    }),
    ...timesOf(segment),
    ...(isLast ? [] : ['', ...layover]),
  ];
}

/** The trip as a message to somebody who has no app. */
const textShareFlightDetail = ({ destination, name, origen, pnr, segments }: SharedTrip): string =>
  [
    translate('CKI_SHARE_EXPERIENCE_DETAIL_OD', { destination, origen }),
    '',
    translate('CKI_SHARE_EXPERIENCE_CONFIRMATION', { pnr }),
    translate('CKI_SHARE_EXPERIENCE_PASSENGER', { name }),
    '',
    translate('CKI_SHARE_EXPERIENCE_DEPARTURE'),
    ...segments.flatMap(linesOf),
  ].join('\n');

/**
 * The size of a shared boarding pass: in points on an iPhone, where a badge needs a line of its own, in pixels on
 * Android.
 */
const pictureSize = (hasBadge: boolean) =>
  isIOS ? { width: 595, height: hasBadge ? 790 : 760, scale: 1 } : { width: 3000, height: 3700, scale: 1 };

interface SharedFlight {
  airlineCode: string;
  flightnumber: string;
  /** The day in words, and as the link carries it. */
  date: string;
  dateLink: string;
  /** Cities. */
  origen: string;
  destination: string;
  languageCode: string;
}

/** The flight's page on the website. */
export const flightTrackerLink = ({
  airlineCode,
  dateLink,
  flightnumber,
  languageCode,
}: SharedFlight): string =>
  webPage('flightStatus', languageCode) +
  toQuery({ airlineCode, departureDate: dateLink, flight: flightnumber });

/** A flight of the tracker as a message, with the link by which anybody can follow it. */
function textShareFlightTracker(flight: SharedFlight): string {
  const { airlineCode, date, destination, flightnumber, origen } = flight;
  const words = { date, destination, origen, flightnumber: `${airlineCode} ${flightnumber}` };
  return `${translate('CKI_SHARE_EXPERIENCE_MESSAGE_TRIP_DETAILS', words)} ${flightTrackerLink(flight)}`;
}

/** Words a trip for sharing, and hands the words to the device. */
export const ShareManager = {
  textShareFlightDetail,
  textShareBP: (flight: Record<'date' | 'destination' | 'flightnumber' | 'origen', string>): string =>
    translate('CKI_SHARE_EXPERIENCE_MESSAGE_BP', flight),
  /** `view` is the pass on the screen, for a phone that cannot make a picture of the page. */
  shareHTMLtoImageBP: (base64: string, text: string, badge: string, view?: View | null) =>
    sharePass({ base64, htmlToImageConfig: pictureSize(badge !== ''), source: 'htmlImage', text }, view),
  shareWallet: (uri: string, text: string) => sharePass({ source: 'wallet', text, uri }),
  textShareFlightTracker,
  shareTextBP: (text: string, { uri }: { uri?: string } = {}) => openShareSheet({ text, uri }),
};
