/*
 * Lays out one pass from top to bottom: a band in the fare's colour, the flight, a perforation,
 * then the boarding facts, the programme marks, the children and the holder's details. What
 * concerns the flight comes from `facts`, apart from the flight number, which is read from `pass`
 * like all that concerns the passenger. Flight builds each end of the journey once and places both
 * in one of two layouts, by the size of the letters. The card keeps no state of its own.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useAirports } from '@/core/cms/airports/useAirports';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { daysBetween } from '@/core/dates/airportTime';
import { formatDateReravoZoz, getDateOfDate, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { PassengerType } from '@/core/reservation/passengerType';
import { UNKNOWN } from '@/core/text/signs';
import { useBreakpoint, useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextColor } from '@/design-system/components/text/textColor';
import CustomIcon from '@/icons/CustomIcon';
import { LegStatusBadge } from '@/reservation/leg-card/badges/LegStatusBadge';
import { URGENT } from '@/reservation/leg-card/badges/statusLooks';
import { dayShiftOf } from '@/reservation/leg-card/legWords';
import type { FareFamilyLook } from '../../trip-card/fareFamilyLook';
import type { PassRecord } from '../passes';
import type { PassFacts } from '../passFacts';
import {
  Band,
  BPContainer,
  Dash,
  Dashes,
  End,
  Ends,
  Facts,
  Holder,
  Line,
  Notch,
  Perforation,
  Row,
  Stub,
  Track,
  Way,
} from './BoardingPassCard.styles';
import { BPCompositeBadget } from './BPCompositeBadget';
import { LoyaltyStatusPyramid } from './LoyaltyStatusPyramid';

/**
 * The fare's look arrives as functions, which the card calls while it draws: one gives the style
 * of the band, the other the copy for the fare's title.
 */
interface BoardingPassCardProps extends FareFamilyLook {
  pass: PassRecord;
  /**
   * Has to be worked out from the same `pass`, since the card sets its times beside that pass's
   * flight number and name without comparing them. `passFactsOf` can return undefined; the caller
   * has to deal with that before it draws a card.
   */
  facts: PassFacts;
  isCorporate: boolean;
}

/** Large figures would not fit side by side if they grew as far as text does. */
const LARGEST = 1.3;

/**
 * Serves as both the number of dashes and their keys, which may be plain indexes because the list
 * never changes. At 6px each, 28 dashes take 168px, and the styles spread the rest of the width
 * between them as gaps.
 */
const DASHES = Array.from({ length: 28 }, (_, index) => index);

/** One passenger's pass for one flight. Its children are the code, or what stands in its place. */
export function BoardingPassCard(props: PropsWithChildren<BoardingPassCardProps>) {
  const { children, facts, getFareFamilyColor, getFareFamilyTitle, isCorporate, pass } = props;
  const translate = useTranslate();
  const breakpointSize = useBreakpoint();
  // Either flag is enough, and a pass with both still gets one mark, not two.
  const isSkyCleared = pass.isSkycleared || pass.isZevOroruvoz;
  // Under the date of a flight just past midnight, the time alone would be read as a day later.
  const boards: Copy =
    facts.boardingTime && daysBetween(facts.boardingTime, facts.departure) > 0
      ? asIs(translate('CKI_BOARDINGPASS_BOARDS_ON', { day: getDateOfDate(facts.boardingTime) }))
      : 'CKI_BOARDINGPASS_BOARDS';
  // Parts that don't apply are false or empty here and are filtered out before the join, so no
  // separator is left hanging: an adult without a ticket number shows the fare's title alone.
  const fareAndTicket = [
    pass.type === PassengerType.INFANT && translate('CKI_BOARDINGPASS_INFANT'),
    translate(getFareFamilyTitle()),
    pass.eticket && translate('CKI_BOARDINGPASS_TICKET', { ticket: pass.eticket }),
  ];
  // The four facts stay in place even when one has no value, as Fact then shows a sign for the
  // unknown. A remote stand puts the word for the bus where the gate would be, even if a gate is
  // known. The row of marks is tested for as a whole, because an empty one would still take up its
  // height and the gap around it.
  return (
    <BPContainer>
      <Band style={getFareFamilyColor()} />
      <Flight facts={facts} flight={pass.flight} />
      <Perforation aria-hidden>
        <Notch />
        <Dashes>
          {DASHES.map((dash) => (
            <Dash key={dash} />
          ))}
        </Dashes>
        <Notch />
      </Perforation>
      <Stub>
        <Facts>
          <Fact
            label={boards}
            value={timeFormatReravoZoz(facts.boardingTime)}
            color={facts.boardingTime ? URGENT : undefined}
          />
          <Fact
            label="CKI_BOARDINGPASS_GATE"
            value={facts.isRemote ? translate('CKI_BOARDINGPASS_BUS') : facts.gate}
          />
          <Fact label="CKI_BOARDINGPASS_GROUP" value={facts.group} />
          <Fact label="CKI_BOARDINGPASS_SEAT" value={facts.seat} />
        </Facts>
        {(pass.isTSAPre || pass.isDeclared || isSkyCleared || isCorporate) && (
          <BPCompositeBadget
            breakpointSize={breakpointSize}
            useTSA={pass.isTSAPre}
            useDeclared={pass.isDeclared}
            useSkyCleared={isSkyCleared}
            useCorporatePartner={isCorporate}
          />
        )}
        {children}
        <Holder>
          <TextBase textType="title4" role="heading" isMasked>
            {pass.fullName}
          </TextBase>
          <TextBase fontColor="TextSeconday" isMasked>
            {fareAndTicket.filter(Boolean).join(' · ')}
          </TextBase>
          <LoyaltyStatusPyramid
            ffName={pass.ffName}
            ffNumber={pass.ffNumber}
            ffProgram={pass.ffProgram}
            ffTierLevel={pass.ffTierLevel}
          />
          {pass.isUnPaidCarryOnVDefined && (
            <TextBase copyID={pass.paidCarryOnVCopyId} fontColor="TextSeconday" />
          )}
        </Holder>
      </Stub>
    </BPContainer>
  );
}

/** When and where the flight goes; in large letters one end stands above the other. */
function Flight({ facts, flight }: { facts: PassFacts; flight: string }) {
  const translate = useTranslate();
  const { city } = useAirports();
  const shift = dayShiftOf(facts.daysLater, translate);
  // Empty unless the departure was planned for another time. The test further down looks at the
  // formatted text, so it relies on an empty time being formatted as an empty string.
  const formerTime = timeFormatReravoZoz(facts.formerDeparture);
  const terminal = facts.terminal && translate('TH_LEG_TERMINAL', { terminal: facts.terminal });
  // Decides between the two layouts, and with them the alignment of the departure and how far the
  // airport codes may grow: not at all when stacked, up to 1.3 times otherwise.
  const isStacked = useIsStacked();
  // Beside the code, its city and time need the room; the letters are large enough as they are.
  const code = (airport: string) => (
    <TextBase textType="largeTitle2" maxFontScaling={isStacked ? 1 : LARGEST}>
      {airport}
    </TextBase>
  );
  // Made once as an element, since both layouts place the same one. Stacked, it stands to the
  // right of its code and is aligned right; otherwise it lies below the code on the left and is
  // aligned left. The struck-out former time has a label of its own, because a line through the
  // figures can't be heard.
  const departure = (
    <End $isAtRight={isStacked}>
      <TextBase fontColor="TextSeconday" align={isStacked ? 'right' : 'left'}>
        {city(facts.origin)}
      </TextBase>
      <Line>
        <Time dateTime={facts.departure} isOff={facts.isVoid} />
        {formerTime !== '' && (
          <TextBase
            role="img"
            accessibilityLabel={translate('TH_LEG_FORMER_TIME', { time: formerTime })}
            textType="caption1"
            fontColor="TextSeconday"
            textDecorationLine="line-through"
          >
            {formerTime}
          </TextBase>
        )}
      </Line>
    </End>
  );
  // Aligned right in both layouts, unlike the departure. A shift in days has a short text for the
  // eye and a spoken one for screen readers.
  const arrival = (
    <End $isAtRight>
      <TextBase fontColor="TextSeconday" align="right">
        {city(facts.destination)}
      </TextBase>
      <Line>
        <Time dateTime={facts.arrival} isOff={facts.isVoid} />
        {shift && (
          <TextBase role="img" accessibilityLabel={shift.spoken} textType="caption2">
            {shift.text}
          </TextBase>
        )}
      </Line>
    </End>
  );
  // Stacked, each code shares a line with its own city and time. Otherwise the codes share one
  // line with the plane between them, and the cities and times follow in a row below, so that long
  // city names don't squeeze the codes. An empty status draws no badge, and an empty terminal
  // leaves the flight number without a separator.
  return (
    <Stub $isTop>
      <Row>
        <View>
          <TextBase textType="headline">{formatDateReravoZoz(facts.departure)}</TextBase>
          <TextBase fontColor="TextSeconday">{[flight, terminal].filter(Boolean).join(' · ')}</TextBase>
        </View>
        {facts.status !== '' && <LegStatusBadge status={facts.status} movedBy={facts.movedBy} />}
      </Row>
      {isStacked ? (
        <Ends>
          <Way>
            {code(facts.origin)}
            {departure}
          </Way>
          <Way>
            {code(facts.destination)}
            {arrival}
          </Way>
        </Ends>
      ) : (
        <View>
          <Way>
            {code(facts.origin)}
            <Track />
            <CustomIcon name="SystemPlane24" />
            <Track />
            {code(facts.destination)}
          </Way>
          <Row>
            {departure}
            {arrival}
          </Row>
        </View>
      )}
    </Stub>
  );
}

/**
 * `isOff` strikes out the current time, on both ends, when the flight is void. That is separate
 * from the former departure, which is struck out because a newer time stands beside it.
 */
const Time = ({ dateTime, isOff }: { dateTime: string; isOff: boolean }) => (
  <TextBase textType="headline" textDecorationLine={isOff ? 'line-through' : 'none'} hasEqualFigures>
    {timeFormatReravoZoz(dateTime)}
  </TextBase>
);

/**
 * `accessible` joins label and value into one element, so a screen reader says "gate" together
 * with its number. The fallback uses `||` because a missing value comes as an empty string, which
 * `??` would let through as a blank.
 */
const Fact = ({ label, value, color }: { label: Copy; value: string; color?: TextColor }) => (
  <View accessible>
    <TextBase copyID={label} textType="caption1" fontColor="TextSeconday" />
    <TextBase textType="largeTitle4" fontColor={color} maxFontScaling={LARGEST} hasEqualFigures>
      {value || UNKNOWN}
    </TextBase>
  </View>
);
