/*
 * Issues boarding passes for the Apple and Google wallets to passengers who are checked in for the
 * flight. The Apple endpoint stores the pass in the world under a random id and answers with an
 * address; the file endpoint later builds the pass file from what is stored there. The Google
 * endpoint stores nothing and answers with the address of a page.
 */
import type { ApplePayload, GooglePayload } from '@/checkin/boarding-pass/wallet/walletPayloads';
import { isCheckedIn } from '../checkin/state';
import { pageUrl } from '../content/pages';
import { reservationOf } from '../reservations/reservations';
import type { Endpoint } from '../service';
import { answer, fieldsOf, refuse } from '../service';
import type { World } from '../world';
import { passFile } from './passFile';

/** The passes that were made, by the secret part of their address. */
const made = () => new Map<string, object>();

interface Holder {
  passengerNameNumber?: string;
  segmentCode?: string;
}

function holdsPass(
  code: string | undefined,
  { passengerNameNumber, segmentCode = '' }: Holder,
  world: World,
): boolean {
  // An unknown reservation or passenger ends as `undefined` and so counts as not checked in;
  // callers need no check of their own.
  const passenger = reservationOf(code ?? '', world)?.passengers.find(
    (each) => each.passengerNameNumber === passengerNameNumber,
  );
  return passenger !== undefined && isCheckedIn(passenger, segmentCode);
}

const notCheckedIn = () => refuse(409, 'ERR.RB.WALLET.NOT_CHECKED_IN');

const apple: Endpoint = {
  service: 'appleWallet',
  family: 'CHECKIN',
  method: 'POST',
  path: 'rb/wallet/apple',
  handle: (call) => {
    // The first two come back from the address that the pass was issued with.
    const pass = fieldsOf<{ barcode: string; pnr: string } & ApplePayload>(call);
    if (!pass.barcode || !holdsPass(pass.pnr, pass, call.world)) return notCheckedIn();
    // Each key doubles as the name of the request field that its value is read from.
    const fields = (...keys: (keyof typeof pass)[]) => keys.map((key) => ({ key, value: pass[key] }));
    const id = crypto.randomUUID();
    // The function `made` itself is the key of this state, so the file endpoint must pass the same
    // one to find the pass.
    call.world.of(made).set(id, {
      description: 'Zenqora',
      serialNumber: id,
      barcodes: [{ format: 'PKBarcodeFormatQR', message: pass.barcode, messageEncoding: 'iso-8859-1' }],
      boardingPass: {
        transitType: 'PKTransitTypeAir',
        primaryFields: fields('departure-city', 'arrival-city'),
        secondaryFields: fields('passenger'),
        auxiliaryFields: fields('departure-time', 'departure-gate', 'seat-assignment'),
      },
    });
    // Resolving against the request's address replaces its last part: `rb/wallet/apple` becomes
    // `rb/wallet/passes/` and the id, which is the path that `file` answers.
    return answer({ data: new URL(`passes/${id}`, call.request.url).href });
  },
};

const file: Endpoint = {
  service: 'walletPassFile',
  family: 'CHECKIN',
  method: 'GET',
  path: 'rb/wallet/passes/:id',
  handle: ({ params, world }) => {
    // A reset of the world empties the map, after which addresses issued earlier get the 404.
    const pass = world.of(made).get(params.id ?? '');
    return pass ? passFile(pass) : refuse(404, 'FILE_NOT_FOUND');
  },
};

const google: Endpoint = {
  service: 'googleWallet',
  family: 'CHECKIN',
  method: 'POST',
  path: 'rb/wallet/google',
  handle: (call) => {
    const pass = fieldsOf<GooglePayload>(call);
    if (!pass.googleWalletPass || !holdsPass(pass.reservationCode, pass, call.world)) return notCheckedIn();
    return answer({ data: pageUrl(new URL(call.request.url).origin, 'wallet/boarding-pass') });
  },
};

export const boardingPassWalletEndpoints = [apple, file, google];
