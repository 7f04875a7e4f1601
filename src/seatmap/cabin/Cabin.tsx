import { useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useTheme } from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { SeatSectionCode } from '@/core/reservation/seatSections';
import { useFrame } from '@/platform/frame';
import type { SeatMapResponse } from '../model/seatMapResponse';
import type { SeatState, SeatStates } from '../model/seatStates';
import { drawnSectionCode } from '../model/sections';
import type { SeatMark } from './CabinRow';
import { CabinRow } from './CabinRow';
import { CabinScroll } from './CabinScroll';
import { Facilities } from './Facilities';
import { Fuselage } from './Fuselage';
import { Legend } from './Legend';
import { lookOf, paintsOf } from './paints';
import type { Block, CabinPlan, RowBlock } from './planCabin';
import { planCabin } from './planCabin';
import { largestTextScale, SectionDivider } from './SectionDivider';
import { SeatFloor } from './seatButtons';
import { noteOf, seatSpeaker } from './seatWords';
import { UNIT } from './shapes';
import { useMountedStretch } from './useMountedStretch';
import { useSectionsOf } from './useSectionData';

interface CabinProps {
  /** The seat map as the service sent it. Pass the same record while it is the same: another draws every row anew. */
  answer?: SeatMapResponse | null;
  /** What `seatMapStates` makes of that answer. */
  seats: SeatStates;
  /** Called only for a seat that has an `action`. */
  onSeatPress: (seat: SeatState) => void;
  /** The sections whose seats cost the passenger nothing, whatever their price. */
  coveredSections?: readonly string[];
  isNewBF?: boolean;
  /** Headings show the price in points too. */
  showPointsAvailable?: boolean;
}

/** The aircraft of a seat map from nose to tail; it fills its parent and scrolls. Nothing for an unknown one. */
export function Cabin({ answer, ...props }: CabinProps) {
  const { fontScale, width } = useFrame();
  const textScale = Math.min(Math.max(1, fontScale), largestTextScale(width * UNIT));
  const plan = useMemo(() => planCabin(answer, textScale), [answer, textScale]);
  if (!plan) return null;
  // The key gives each flight a cabin of its own, which opens at the seats of that flight.
  return (
    <Aircraft
      key={`${plan.aircraftType} ${answer?.seatMap[0]?.segment.segmentCode}`}
      plan={plan}
      {...props}
    />
  );
}

/** Where the cabin opens: at the passenger's seat, else at the party's, else at the first that is free and no upgrade. */
function entryOf(seats: SeatStates): string | undefined {
  const all = [...seats.values()];
  const seat = all.find(({ isOwn }) => isOwn) ?? all.find(({ holder }) => holder);
  const free = all.filter(({ status }) => status === 'free');
  return (seat ?? free.find(({ sectionCode }) => sectionCode !== SeatSectionCode.FIRST_CLASS) ?? free[0])
    ?.code;
}

/** A press handler that stays the same function for as long as the cabin stands, so that it never has a row drawn again. */
function useSeatPress(seats: SeatStates, onSeatPress: CabinProps['onSeatPress']) {
  const latest = useRef({ seats, onSeatPress });
  useLayoutEffect(() => {
    latest.current = { seats, onSeatPress };
  });
  return useCallback((code: string) => {
    const seat = latest.current.seats.get(code);
    if (seat?.action) latest.current.onSeatPress(seat);
  }, []);
}

function Aircraft({
  coveredSections = [],
  isNewBF,
  onSeatPress,
  plan,
  seats,
  showPointsAvailable = true,
}: Omit<CabinProps, 'answer'> & { plan: CabinPlan }) {
  const { aircraftType, blocks, hull } = plan;
  const { height, width } = useFrame();
  const unit = width * UNIT;
  const theme = useTheme();
  const paints = useMemo(() => paintsOf(theme), [theme]);
  const speak = seatSpeaker(useTranslate());
  const sectionOf = useSectionsOf(aircraftType, isNewBF);
  const pressSeat = useSeatPress(seats, onSeatPress);

  const [start] = useState(() => {
    const entry = entryOf(seats);
    const row = blocks.find(
      (block) => block.kind === 'row' && block.seats.some(({ code }) => code === entry),
    );
    return { entry, y: Math.max(0, (row?.y ?? hull.top) * unit - height / 4) };
  });
  const { from, onScroll, to } = useMountedStretch(start.y, height);

  const describe = (sectionCode: string) => {
    const { color, title } = sectionOf(drawnSectionCode(aircraftType, sectionCode));
    return { title, color: color || paints.quiet };
  };

  const marksOf = (row: RowBlock): SeatMark[] =>
    row.seats.map(({ code, position, seat, sectionCode }) => {
      const state = seats.get(code) ?? {
        code,
        seat,
        sectionCode,
        status: 'taken',
        isOwn: false,
        textInSeat: '',
      };
      const { color, title } = describe(sectionCode);
      const label = speak(state, position, title, coveredSections.includes(sectionCode));
      return { look: lookOf(state), color, initials: state.textInSeat, label, isDisabled: !state.action };
    });

  const isNear = (block: Block): boolean =>
    block.y * unit <= to && (block.kind === 'heading' ? block.end : block.y) * unit >= from;

  function draw(block: Block) {
    const shared = { paints, unit };
    if (block.kind === 'facilities')
      return <Facilities key={block.y} block={block} hull={hull} {...shared} />;
    if (block.kind === 'row')
      return (
        <CabinRow
          key={`row ${block.number}`}
          block={block}
          marks={JSON.stringify(marksOf(block))}
          onSeatPress={pressSeat}
          {...shared}
        />
      );
    return (
      <SectionDivider
        key={block.y}
        block={block}
        title={describe(block.sectionCode).title}
        note={noteOf(seats, block.sectionCode)}
        isCovered={coveredSections.includes(block.sectionCode)}
        showsPoints={showPointsAvailable}
        {...shared}
      />
    );
  }

  return (
    <CabinScroll testID={`cabin_${aircraftType}`} startOffset={start.y} onScroll={onScroll}>
      <SeatFloor width={width} height={hull.length * unit} entry={start.entry}>
        <Fuselage hull={hull} paints={paints} unit={unit} />
        <Legend
          bottom={hull.top}
          freeColor={describe(SeatSectionCode.COACH).color}
          paints={paints}
          unit={unit}
        />
        {blocks.filter(isNear).map(draw)}
      </SeatFloor>
    </CabinScroll>
  );
}
