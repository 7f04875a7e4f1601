/*
 * Has wallet passes made for Apple and Google and delivers them to the device, or just returns
 * their address for sharing. Both senders follow the same path: the gate is looked up, a
 * transformer builds the body, the service answers with an address, and only then is the wallet
 * involved. They share one signature, so the controller can pick either by platform. A failed step
 * rejects the promise and leaves the message to the caller.
 */
import { useAirports } from '@/core/cms/airports/useAirports';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { service } from '@/core/requests/service';
import { REMOTES_GATES } from '@/core/reservation/flightStatus';
import { aRecord, aText } from '@/core/validation/expected';
import { openAddress } from '@/platform/links';
import { addPassToWallet } from '@/platform/walletPass';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { gateOf } from '@/reservation/model/legFacts';
import { fetchFile } from '@/reservation/services/fetchFile';
import type { CheckinStep } from '../../models/CheckinStep';
import { checkinPost, checkinRequestEvent } from '../../services/checkinRequest';
import type { PassRecord } from '../passes';
import { androidWalletTransformer, appleWalletTransformer } from './walletPayloads';

/** Body and answer would each let somebody board: monitoring learns neither. */
const walletService = (name: string, path: string) =>
  service<{ body: object; transactionId: string }, { data: string }>({
    name,
    path,
    ...checkinPost,
    expects: aRecord({ data: aText }),
    event: { ...checkinRequestEvent, bodyRQ: () => ({}), response: () => ({}) },
  });

/**
 * Both services are made once, at module level, and differ only in name and path, so their
 * validation and their reduced monitoring stay the same.
 */
const makeApplePass = walletService('appleWallet', 'rb/wallet/apple');
const makeGooglePass = walletService('googleWallet', 'rb/wallet/google');

/** Has a wallet pass made, and puts it into the wallet unless it is for somebody else. `data` is its address. */
export type WalletSender = (pass: {
  passenger: PassRecord;
  segmentCode: string;
  /**
   * When true, the sender stops after obtaining the address and leaves this device's wallet alone.
   */
  isForSharing?: boolean;
}) => Promise<{ data?: string }>;

export function useWalletSenders(trip: FlightDetail, result: CheckinStep, legCode: string) {
  const { city } = useAirports();
  const language = useLanguageCode();
  const { transactionId } = trip;
  const { codeShare } = result.selectedLeg;
  // A wallet pass names the gate that the trip does.
  const statusOf = (segmentCode: string) => {
    // An unknown segment gives undefined instead of a status, and the request is still made with
    // it.
    const segment = trip.getSegmentByCode(legCode, segmentCode);
    if (!segment) return undefined;
    const { gate, isRemote } = gateOf(segment);
    // For a remote stand the first entry of REMOTES_GATES takes the place of the gate's own value.
    return { boardingGate: isRemote ? REMOTES_GATES[0] : gate };
  };

  const onAppleWalletPress: WalletSender = async ({ isForSharing, passenger, segmentCode }) => {
    // The arguments go by position, so their order must match the transformer's. The third is
    // negated: it is true when the leg is not domestic. The language is in upper case here, while
    // the Google body takes it unchanged.
    const body = appleWalletTransformer(
      passenger,
      city,
      !trip.isAdomesticReserveByLeg(legCode),
      language.toUpperCase(),
      trip,
      legCode,
      segmentCode,
      result,
      statusOf(segmentCode),
      codeShare,
    );
    const { data } = await makeApplePass({ body, transactionId });
    // Apple's pass is a file, so it is downloaded from the address and handed over as bytes. The
    // await keeps the promise open until the wallet call has settled, so its failure reaches the
    // caller.
    if (!isForSharing) await addPassToWallet(new Uint8Array(await fetchFile(data)));
    return { data };
  };

  const onAndroidWalletPress: WalletSender = async ({ isForSharing, passenger, segmentCode }) => {
    const status = statusOf(segmentCode);
    const body = androidWalletTransformer(
      result,
      undefined,
      passenger,
      segmentCode,
      trip,
      legCode,
      language,
      status,
      codeShare,
    );
    const { data } = await makeGooglePass({ body, transactionId });
    // Google's pass is added by opening its address. openAddress reports failure by its result,
    // which is turned into an error here so that the caller learns of it as a rejection.
    if (!isForSharing && !(await openAddress(data))) throw new Error('The wallet did not open');
    return { data };
  };

  return { onAndroidWalletPress, onAppleWalletPress };
}
