/*
 * Draws a card with one row for each kind of special request and its count, or a line saying that
 * none were added. Codes become copy through a lookup that other code can use too.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { SpecialRequestCounter } from '../../model/FlightDetail';
import { ChevronRightCard } from '../ChevronRightCard';
import { IconLabelWithExtraInfo } from '../IconLabelWithExtraInfo';

const NAMES = new Map<string, CopyId>([
  ['WCH', 'TH_SPECIAL_REQUEST_WCH'],
  ['OXGN', 'TH_SPECIAL_REQUEST_OXGN'],
  ['PETC', 'TH_SPECIAL_REQUEST_PETC'],
  ['ESAN', 'TH_SPECIAL_REQUEST_ESAN'],
  ['SVAN', 'TH_SPECIAL_REQUEST_SVAN'],
  ['STCR', 'TH_SPECIAL_REQUEST_STCR'],
  ['MEDA', 'TH_SPECIAL_REQUEST_MEDA'],
  ['DPNA', 'TH_SPECIAL_REQUEST_DPNA'],
]);

/**
 * "WCH" gives its copy ID; a code that the map lacks is shown as the bare code instead of being
 * dropped.
 */
export const specialRequestName = (code: string): Copy => NAMES.get(code) ?? asIs(code);

/**
 * Without requests `counterData` has to be undefined: an empty object counts as present, so
 * neither rows nor the text for none would show.
 */
interface SpecialRequestsProps {
  /** How many there are of each kind; nothing when there are none. */
  counterData?: SpecialRequestCounter;
  redirectToSpecialRequest?: () => void;
  testID?: string;
}

/** The help that the airline has been asked for. */
export const SpecialRequests = ({ counterData, redirectToSpecialRequest, testID }: SpecialRequestsProps) => (
  <ChevronRightCard onPress={redirectToSpecialRequest} testID={testID}>
    {Object.entries(counterData ?? {}).map(([code, count]) => (
      <IconLabelWithExtraInfo key={code} labelCopyID={specialRequestName(code)} extraInfoText={`x${count}`} />
    ))}
    {!counterData && <TextBase copyID="TH_SPECIALREQUESTS_NONE_ADDED" textType="callout1" />}
  </ChevronRightCard>
);
