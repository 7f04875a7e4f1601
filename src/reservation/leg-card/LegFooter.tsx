/*
 * Draws the bottom line of a leg card: flight numbers and boarding place joined into one text, the
 * gate beside it, and a link to the details. Without boarding words only the flight numbers
 * remain, and without a handler the link is not drawn. The card passes null for boarding when it
 * shows basic information only.
 */
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { BoardingWords } from './legWords';

interface LegFooterProps {
  flightNumbers: string;
  /**
   * Null leaves out both the place and the gate.
   */
  boarding: BoardingWords | null;
  openDetails?: () => void;
  isUnderlined?: boolean;
}

/** What to look for on the boards, and the way to the rest. */
export function LegFooter({ boarding, flightNumbers, isUnderlined = false, openDetails }: LegFooterProps) {
  // "Terminal 1" stays whole.
  const parts = boarding?.place.map((part) => part.replaceAll(' ', '\u00a0')) ?? [];
  // Empty parts are dropped first, so no separator is left dangling: an empty flight number with
  // "Terminal 1" gives just "Terminal 1".
  const place = [flightNumbers, ...parts].filter(Boolean).join(' · ');
  return (
    <Row>
      <Place>
        <TextBase copyID={asIs(place)} fontColor="TextSeconday" />
        {boarding?.gate && <TextBase copyID={asIs(boarding.gate)} textType="footnote" hasEqualFigures />}
      </Place>
      {openDetails && (
        <Link role="link" onPress={openDetails}>
          <TextBase
            copyID="TH_TRAVEL_HUB_DETAILS"
            textType="footnote"
            fontColor="CTATextLinks"
            textDecorationLine={isUnderlined ? 'underline' : 'none'}
          />
        </Link>
      )}
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: ${GAP_SIZE}px;
`;

/**
 * Takes the width that the link leaves over. When the place and the gate don't fit side by side,
 * the gate wraps below.
 */
const Place = styled.View`
  flex: 1;
  flex-direction: row;
  flex-wrap: wrap;
  column-gap: ${GAP_SIZE}px;
`;

// Reaches into the card's padding, so that a thumb finds it and the line stays low.
const Link = styled(Touchable)`
  align-items: flex-end;
  justify-content: center;
  margin: -12px 0;
`;
