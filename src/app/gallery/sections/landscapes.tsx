/*
 * Draws one landscape for each kind that occurs among the airports, labelled with the kind and the
 * airport code.
 */
import { AIRPORTS } from '@/design-system/components/landscape/airports';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { GapView } from '@/design-system/components/layout/GapView';
import { Sample } from '../Sample';

/** The first airport of each kind. */
const samples = new Map([...AIRPORTS].reverse().map(([code, kind]) => [kind, code]));

/**
 * A Map keeps the last code set for a kind, so filling it from the reversed list leaves the first
 * airport. With A and C of kind x and B of kind y, in the order A, B, C, it holds x: A and y: B.
 * The second reversal then shows y before x, the order in which the kinds last occur.
 */
export const LandscapesSection = () => (
  <GapView verticalSpacing={2}>
    {[...samples].reverse().map(([kind, code]) => (
      <Sample key={kind} name={`${kind}: ${code}`}>
        <Landscape airport={code} width={342} height={152} />
      </Sample>
    ))}
  </GapView>
);
