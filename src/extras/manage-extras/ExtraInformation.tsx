/*
 * Fills the sheet that explains one extra: its picture, name, trip, description and the passengers
 * who hold it. `legsOf` turns the extra's legs into options that carry their own passenger groups.
 * The chosen leg lives in the form field `legs`, which the pills write for two legs and the
 * dropdown for more. Watching that field renders the sheet again with the groups of the new leg.
 */
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs, useTranslate } from '@/core/copy/translate';
import { ExtrasCodes } from '@/core/reservation/extrasNames';
import { TripType } from '@/core/reservation/tripType';
import { routeLabel } from '@/core/text/signs';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CardList, Row, Texts } from '@/design-system/components/flow/cards';
import { PassengerRow } from '@/design-system/components/flow/rows';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import { SegmentPillToggles } from '@/design-system/components/selection/SegmentPillToggles';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { lookOf } from '@/reservation/cards/extras/extrasCodes';
import type { ExtraOfReservation } from '@/reservation/cards/extras/ManageExtras';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';

const PICTURES: Record<string, IconName | undefined> = {
  SVI: 'SVIIcon60',
  SXC: 'SXCIcon60',
  SXP: 'SXPIcon60',
  SEP: 'SEPIconPlus60',
  SDE: 'SEPIcon60',
  '029': 'CrossBorderIcon60',
  '09T': 'HopLeaf60',
  ZQK: 'Concierge60',
  DPM: 'DMPIcon60',
  DPI: 'DMPIcon60',
  KEN: 'KENIcon60',
  KEI: 'KENIcon60',
};

/**
 * An extra without a picture of its own gets the insurance one, so a new code needs an entry in
 * `PICTURES` to look different.
 */
const getNameIconAncillary = (code: string): IconName => PICTURES[code] ?? 'TravelerInsurance60';

/**
 * Codes that aren't listed get the general text `TH_MANAGE_EXTRAS_TRIP_DESC`.
 */
const DESCRIPTIONS: Record<string, CopyId | undefined> = {
  '029': 'TH_MANAGE_EXTRAS_029_DESC',
  '09T': 'TH_MANAGE_EXTRAS_09T_DESC',
};

/**
 * Any other trip type is shown as one way.
 */
const TRIP_TYPES: Record<string, CopyId | undefined> = {
  [TripType.MULTI_CITY]: 'TH_RERAVOZOZ_MULTICITY',
  [TripType.ROUND_TRIP]: 'TH_RERAVOZOZ_ROUND_TRIP',
};

interface Ends {
  departureAirport: string;
  arrivalAirport: string;
}

/**
 * Names only the two ends, so the flights must be in order of travel: MEX to CUN and CUN to JFK
 * give MEX and JFK. An empty list gives a label made of two empty codes instead of an error.
 */
const routeOf = (flights: readonly Ends[]): string =>
  routeLabel(flights[0]?.departureAirport ?? '', flights.at(-1)?.arrivalAirport ?? '');

/** The legs that an extra was bought for, each with the groups of passengers to list. */
function legsOf(trip: FlightDetail, { code, legs = [] }: ExtraOfReservation) {
  return legs.map(({ legCode, passengers = [], segments }) => {
    const route = routeOf(trip.getSegmentsByLegCode(legCode));
    // Stays undefined when the leg has no `segments`, and only then do the leg's own passengers
    // form a single group below. An empty list of segments gives no groups. Returning `[]` makes
    // `flatMap` drop a segment that the trip doesn't know.
    const byFlight = segments?.flatMap(({ segmentCode, passengers }) => {
      const segment = trip.getSegmentBySegmentCode(segmentCode);
      return segment ? { heading: routeOf([segment]), passengers } : [];
    });
    // The bridge has an airport code of its own, on the far side of the border.
    const label = code === ExtrasCodes._029 ? route.replaceAll('TIJ', 'TJX') : route;
    // `value` and `label` are what the dropdown and the pills show and select by. With several
    // legs the selector already names the route, so the heading stays blank; a single leg has no
    // selector and needs it.
    return {
      value: legCode,
      label,
      groups: byFlight ?? [{ heading: legs.length > 1 ? '' : label, passengers }],
    };
  });
}

/** What an extra is, and who holds it where. */
export function ExtraInformation({ extra, close }: { extra: ExtraOfReservation; close: () => void }) {
  const translate = useTranslate();
  const { currentFlight } = useFlightDetail();
  const legs = legsOf(currentFlight, extra);
  // The form takes its default only when it is mounted. To start on another extra's first leg, the
  // component has to be mounted anew, which the caller does with a `key`.
  const form = useForm({ defaultValues: { legs: legs[0]?.value ?? '' } });
  const selectedLeg = useWatch({ control: form.control, name: 'legs' });

  const tripType = translate(TRIP_TYPES[currentFlight.tripType] ?? 'TH_RERAVOZOZ_ONE_WAY');
  const { legCollection } = currentFlight;
  // A round trip goes by its way out: from end to end it would name one airport twice.
  const way = currentFlight.tripType === TripType.ROUND_TRIP ? legCollection.slice(0, 1) : legCollection;
  // An extra without legs finds no match here, and the passengers listed on the extra itself are
  // shown in one group without a heading.
  const groups = legs.find(({ value }) => value === selectedLeg)?.groups ?? [
    { heading: '', passengers: extra.passengers ?? [] },
  ];

  return (
    <SheetBody>
      <Title>
        <CustomIcon name={getNameIconAncillary(extra.code)} />
        <Texts>
          <TextBase copyID={lookOf(extra).labelCopyID} textType="title3" role="heading" />
          <TextBase fontColor="TextSeconday">
            {[tripType, routeOf(way.flatMap(({ segments }) => segments))].join(' · ')}
          </TextBase>
        </Texts>
      </Title>
      <TextBase copyID={DESCRIPTIONS[extra.code] ?? 'TH_MANAGE_EXTRAS_TRIP_DESC'} textType="body1" />
      {legs.length === 2 && (
        <SegmentPillToggles
          tabs={legs.map(({ label, value }) => ({
            pillText: label,
            isActive: value === selectedLeg,
            // The pills know nothing of the form and write the field directly, whereas the
            // dropdown finds it by name through `FormProvider`.
            handlePress: () => form.setValue('legs', value),
          }))}
        />
      )}
      {legs.length > 2 && (
        <FormProvider {...form}>
          <Dropdown name="legs" items={legs} copyID="TH_MANAGE_EXTRAS_FLIGHT" />
        </FormProvider>
      )}
      {groups.map(({ heading, passengers }) => (
        <CardList key={heading} heading={heading ? asIs(heading) : undefined}>
          {passengers.map((nameNumber) => {
            // A name number that the reservation doesn't have still gets a row, with an empty
            // name.
            const passenger = currentFlight.getPaxByNameNumber2(nameNumber);
            return (
              <PassengerRow
                key={nameNumber}
                name={passenger?.getDisplayName() ?? ''}
                initials={passenger?.getDisplayNameInitialsWithOutInfant()}
              />
            );
          })}
        </CardList>
      ))}
      <AppButton appearance="outline" copyID="GENERAL_CLOSE" onPress={close} />
    </SheetBody>
  );
}

/**
 * This constant may stand below the component because it is read on rendering, after the whole
 * module has run.
 */
const Title = styled(Row)`
  padding: 0;
`;
