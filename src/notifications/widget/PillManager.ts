/*
 * Draws the boarding pass pill through the native widgets and keeps a separate stored record of
 * whether it is active and for which reservation. Drawing goes through `drawOutside` and storage
 * through `logged`, so a rejection in either is logged and does not reach the caller.
 * `validatePill` alone joins the two: it reads the record, then hides the pill and clears the
 * record.
 */
import { storage } from '@/platform/storage';
import { ZqWidgets } from '@/platform/widgets';
import { labelsOf } from './labels';
import { drawOutside } from './WidgetManager';

const PILL_ACTIVE = 'pillActive';

const labels = () =>
  labelsOf({
    CKI_PILL_NOTIFICATION_DESCRIPTION: 'CKI_PILL_NOTIFICATION_DESCRIPTION',
    CKI_PILL_NOTIFICATION_TITLE: 'CKI_PILL_NOTIFICATION_TITLE',
    CKI_PILL_TIME_TO_DEPARTURE: 'CKI_PILL_TIME_TO_DEPARTURE',
    TH_PILL_BACK_TO: 'CKI_PILL_BACK_TO_APP',
    TH_PILL_CONFIRMATION: 'CKI_PILL_CONFRIMATION',
    TH_PILL_DATE: 'CKI_PILL_DATE',
    TH_PILL_FLIGHT: 'CKI_PILL_FLIGHT',
    TH_PILL_REMOVE_PIN: 'CKI_PILL_REMOVE',
    TH_PILL_SKY_PRIORITY: 'CKI_PILL_SKY_PRIORITY',
  });

/**
 * Nothing stored parses to null. Text that is not JSON rejects, which callers leave to `logged`.
 */
const read = async (): Promise<{ pnr?: string; value?: unknown } | null> =>
  JSON.parse((await storage.getItem(PILL_ACTIVE)) ?? 'null');

const write = (value: boolean, lastName: string, pnr: string): Promise<void> =>
  storage.setItem(PILL_ACTIVE, JSON.stringify({ lastName, pnr, value }));

/**
 * After a failure the result is undefined, so `isPillActive` can give true, false or undefined;
 * the last means the record could not be read.
 */
const logged = <Result>(name: string, work: Promise<Result>): Promise<Result | undefined> =>
  work.catch((error) => void console.error(`Error ${name}:`, error));

const hide = (): Promise<void> => drawOutside(() => ZqWidgets.hideBoardingPassPill());

async function dropPillOf(pnr: string): Promise<void> {
  const stored = await read();
  // Another reservation's pill must survive, so both the flag and the code have to match before
  // anything is touched.
  if (stored?.value !== true || stored.pnr !== pnr) return;
  // Not awaited: the record is cleared even if the native call is slow or fails, and `drawOutside`
  // catches its rejection.
  hide();
  await write(false, '', '');
}

/** The boarding pass pinned outside the app. Showing and hiding do not touch what is stored: callers do both. */
export const PillManager = {
  show: (listBoardingPassSegment: readonly object[]): Promise<void> =>
    drawOutside(() => ZqWidgets.showBoardingPassPill({ listBoardingPassSegment }, labels())),
  hide,
  listenerDeleted: hide,
  statusPill: (): Promise<void> => drawOutside(() => ZqWidgets.getStatusBoardingPassPill()),
  /** With a code, only whether it shows that reservation. */
  isPillActive: (pnr?: string) =>
    logged(
      'isPillActive',
      read().then((stored) => stored?.value === true && (pnr === undefined || stored.pnr === pnr)),
    ),
  setPillActive: (value: boolean, lastName: string, pnr: string) =>
    logged('setPillActive', write(value, lastName, pnr)),
  /** Can only switch it off. */
  setPillActiveInitialCharge: async (value: boolean, lastName: string, pnr: string) =>
    value ? undefined : logged('setPillActiveInitialCharge', write(value, lastName, pnr)),
  /** Takes the pill away if it shows this reservation, which is gone. */
  validatePill: ({ pnr }: { pnr: string }) => logged('validatePill', dropPillOf(pnr)),
};
