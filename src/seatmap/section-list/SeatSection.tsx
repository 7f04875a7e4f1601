/*
 * Draws one section of the cabin as a heading, a line of column letters and a line of places for
 * each row. The seat map context supplies the state of each seat, while the section itself
 * supplies the rows, the currency and the letters that get a mark. The letter line and the seat
 * lines walk the same `columns` and `aisles`, which keeps a letter above its seats. A press on a
 * seat hands its state to the context's `onAddRemoveCartController`; nothing is kept here.
 */
import { Fragment } from 'react';
import styled from 'styled-components/native';
import type { ByLanguage } from '@/core/copy/languages';
import { inLanguage } from '@/core/copy/languages';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { formatPriceCurrency, pointsLabel } from '@/core/money/money';
import { plainSectionCode, SeatSectionCode } from '@/core/reservation/seatSections';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { sectionsData } from '@/design-system/components/lists/sectionsData';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ExitRowEn, ExitRowEs } from '@/icons/standalone/laterIcons';
import { columnsOf } from '../cabin/layouts/cabinLayouts';
import { noteOf, seatSpeaker } from '../cabin/seatWords';
import { useSectionData } from '../cabin/useSectionData';
import { lowestPriceOf } from '../model/SeatMapDetail';
import type { SeatmapSection } from '../model/seatMapResponse';
import { plainSeatCode, seatsOf } from '../model/seatMapResponse';
import { drawnSectionCode } from '../model/sections';
import { useSeatMap } from '../screen/SeatMapProvider';
import { positionOf } from '../select-seat/useSelectSeatModalController';
import { Place, Seat } from './Seat';

const { EXIT_ROW, FIRST_CLASS, SUMMIT_LIGHT } = SeatSectionCode;

/** The letters of a section's rows that have an aisle on their left. */
const aislesOf = (aircraftType: string, code: string): string[] =>
  columnsOf(aircraftType, code)
    .split('|')
    .slice(1)
    .map((group) => group.charAt(0));

/** One section: its name and lowest price, then its rows of square seats. */
export function SeatSection({ section }: { section: SeatmapSection }) {
  const translateNow = useTranslate();
  const {
    aircraftType,
    coveredSections,
    isNewBF,
    map,
    onAddRemoveCartController,
    showPointsAvailable,
    states,
  } = useSeatMap();
  // Two codes are in play from here on. `code` is matched against the seat states, the covered
  // sections and the exit row, while `drawn` picks the name, the colour and the price fields.
  // Swapping them would break those lookups wherever the two differ.
  const code = plainSectionCode(section.code);
  const drawn = drawnSectionCode(aircraftType, code);
  const data = sectionsData[drawn];
  const name = data ? translateNow(data.text) : code;
  const { color } = useSectionData({ aircraftType, isNewBF, sectionCode: drawn });
  const speak = seatSpeaker(translateNow);
  const note = noteOf(states, code);
  const seats = seatsOf(section);
  // Every row has the columns of its whole cabin, and so keeps a place where it has no seat: in the middle of Summit
  // Light, or at the galley of an exit row.
  const alike = [...states.values()].filter(
    ({ sectionCode }) => (sectionCode === FIRST_CLASS) === (code === FIRST_CLASS),
  );
  // Repeated letters collapse and are sorted, so seats in C, A, C and D give A, C, D. Summit Light
  // has its six letters fixed, since a column without any seat could not be found from the states.
  const columns =
    drawn === SUMMIT_LIGHT ? [...'ABCDEF'] : [...new Set(alike.map(({ seat }) => seat.column))].sort();
  // A layout of 'ABC|DEF' gives ['D']: the first group has no aisle on its left. The gap is drawn
  // only when its letter is also in `columns`.
  const aisles = aislesOf(aircraftType, code);

  const summary = map?.seatMap[0]?.seatSummary;
  // A missing summary or field counts as 0, and the checks in `prices` leave a 0 out.
  const lowestPrice = summary?.[data?.lowestPriceField ?? ''] ?? 0;
  const lowestPoints = summary?.[data?.lowestPointsField ?? ''] ?? 0;
  // The currency comes from the section's own seats; without one, the money price is left out even
  // when the summary has an amount.
  const currencyCode = lowestPriceOf(seats)?.currencyCode;
  const isCovered = coveredSections.includes(code);
  // `filter(Boolean)` drops the parts that do not apply, so the separator stands only between two
  // real prices. A covered section shows the free text instead, whatever is in this list.
  const prices = [
    currencyCode && lowestPrice > 0 && formatPriceCurrency(lowestPrice, currencyCode),
    showPointsAvailable && lowestPoints > 0 && pointsLabel(lowestPoints),
  ].filter(Boolean);

  return (
    <Block>
      <Heading>
        {code === EXIT_ROW && <ExitIcon side="left" />}
        <Titles>
          <TextBase copyID={asIs(name)} textType="body2" align="center" maxFontScaling={1.5} role="heading" />
          {(isCovered || prices.length > 0) && (
            <TextBase
              copyID={isCovered ? 'TH_SEATMAP_FREE' : 'TH_SEATMAP_PRICE_FROM'}
              copyIDOptions={{ price: prices.join(' · ') }}
              textType="callout1"
              fontColor="TextSeconday"
              align="center"
              maxFontScaling={1.5}
            />
          )}
          {note && (
            <TextBase
              copyID={note}
              textType="callout1"
              fontColor="TextSeconday"
              align="center"
              maxFontScaling={1.5}
            />
          )}
        </Titles>
        {code === EXIT_ROW && <ExitIcon side="right" />}
      </Heading>
      <Line aria-hidden>
        {columns.map((column) => (
          <Fragment key={column}>
            {aisles.includes(column) && <Aisle />}
            <Letter>{seats.some((seat) => seat.column === column) && <Mark text={column} />}</Letter>
          </Fragment>
        ))}
      </Line>
      {[...new Set(seats.map(({ row }) => row))].map((row) => (
        <Line key={row}>
          {columns.map((column) => {
            // Row 12 and column C are looked up as the plain form of "12C". Where no state is
            // found, a `Place` fills the width, or the seats after it would slide under the wrong
            // letters.
            const state = states.get(plainSeatCode(`${row}${column}`));
            return (
              <Fragment key={column}>
                {aisles.includes(column) && (
                  <Aisle aria-hidden>
                    <Mark text={row} />
                  </Aisle>
                )}
                {state ? (
                  <Seat
                    state={state}
                    color={color}
                    label={speak(state, positionOf(state), name, isCovered)}
                    onPress={onAddRemoveCartController}
                  />
                ) : (
                  <Place />
                )}
              </Fragment>
            );
          })}
        </Line>
      ))}
    </Block>
  );
}

/**
 * Font scaling is held at 1 because the aisle that holds a row number stays 22 wide and cannot
 * grow with larger text.
 */
const Mark = ({ text }: { text: string }) => (
  <TextBase copyID={asIs(text)} textType="caption1" fontColor="TextSeconday" maxFontScaling={1} />
);

const EXIT_SIGNS: ByLanguage<typeof ExitRowEn> = { en: ExitRowEn, es: ExitRowEs };

/**
 * One drawing serves both ends of the heading, turned a quarter to the left or to the right.
 */
function ExitIcon({ side }: { side: 'left' | 'right' }) {
  const Sign = inLanguage(useLanguageCode(), EXIT_SIGNS);
  return (
    <ExitRowIcon aria-hidden style={{ transform: [{ rotate: side === 'left' ? '270deg' : '90deg' }] }}>
      <Sign />
    </ExitRowIcon>
  );
}

const Block = styled.View`
  gap: ${GAP_SIZE}px;
`;

const Heading = styled.View`
  flex-direction: row;
  align-items: center;
`;

const Titles = styled.View`
  flex: 1;
`;

const ExitRowIcon = styled.View``;

/**
 * Shared by the letters and the seats. Six full places and one aisle take 6 × 40 + 22 + 6 × 4 =
 * 286.
 */
const Line = styled.View`
  flex-direction: row;
  justify-content: center;
  gap: 4px;
`;

/**
 * Shrinks and stops at 40 just as a `Place` does; change both together, or the letters drift away
 * from their seats.
 */
const Letter = styled.View`
  flex: 1;
  align-items: center;
  max-width: 40px;
`;

const Aisle = styled.View`
  align-items: center;
  justify-content: center;
  width: 22px;
`;
