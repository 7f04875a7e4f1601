/*
 * Draws a wrapping row of coloured marks, one for each programme flag that is set. The controller
 * first turns the breakpoint's name into a logo size and a row height; the row takes the height as
 * its minimum, and the TSA logo takes the size. BPBadget then gives each mark its ground and,
 * where a name is passed, a spoken label. With no flag set the row is still drawn, empty but at
 * its minimum height, so a caller that wants no gap has to leave it out.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ColorPalette } from '@/design-system/theme/ColorPalette';
import CustomIcon from '@/icons/CustomIcon';

interface BPCompositeBadgetProps {
  breakpointSize?: string;
  useTSA?: boolean;
  useDeclared?: boolean;
  useSkyCleared?: boolean;
  useCorporatePartner?: boolean;
  testID?: string;
}

/**
 * Used for a missing breakpoint or one without an entry in SIZES. Its row height is also the least
 * height of a badge in the styles below, so changing it moves both.
 */
const PLAIN = { tsaLogo: { width: 58, height: 10 }, rowHeight: 21 };

const SIZES: Partial<Record<string, typeof PLAIN>> = {
  medium: { tsaLogo: { width: 82, height: 14 }, rowHeight: 24 },
  high: { tsaLogo: { width: 94, height: 16 }, rowHeight: 32 },
};

/** The sizes of the marks; only the one that security looks for grows with the device's letters. */
export function BPCompositeBadgetController(props: BPCompositeBadgetProps) {
  const { tsaLogo, rowHeight } = SIZES[props.breakpointSize ?? ''] ?? PLAIN;
  // At `high`, a pass with the TSA mark gets a row of 32 and a logo of 94 by 16; without that mark
  // the row stays at 21, whatever the breakpoint.
  return { tsaLogo, rowHeight: props.useTSA ? rowHeight : PLAIN.rowHeight };
}

/** The programmes that a pass is marked for, side by side as far as they fit. */
export function BPCompositeBadget(props: BPCompositeBadgetProps) {
  const { rowHeight, tsaLogo } = BPCompositeBadgetController(props);
  const translate = useTranslate();
  return (
    <Row testID={props.testID} style={{ minHeight: rowHeight }}>
      {props.useTSA && (
        <BPBadget
          name="TSA PreCheck"
          bgColor={ColorPalette.tsaPre}
          logo={<CustomIcon name="TsaPrecheckBadge" {...tsaLogo} />}
        />
      )}
      {props.useDeclared && (
        <BPBadget
          name={translate('CKI_BOARDINGPASS_DECLARED')}
          bgColor={ColorPalette.declared}
          logo={<CustomIcon name="DeclaredBadge" />}
        />
      )}
      {props.useSkyCleared && (
        <BPBadget
          name="ZevOroruvoz"
          bgColor={ColorPalette.skyCleared}
          logo={<CustomIcon name="ZevOroruvozBadge" />}
        />
      )}
      {props.useCorporatePartner && (
        <BPBadget
          bgColor={ColorPalette.Silver___100_}
          logo={
            <>
              <CustomIcon name="CorporateFare" forcedLightColor />
              <TextBase
                copyID="TH_MY_TRIPS_CORPO_TAG"
                textType="caption2"
                reverseColor
                maxFontScaling={1.2}
              />
            </>
          }
        />
      )}
    </Row>
  );
}

/** One programme's mark on a pass; `name` is how a logo without words is read out. */
export const BPBadget = ({ logo, bgColor, name }: { logo: ReactNode; bgColor: string; name?: string }) => (
  <Badge
    accessible={!!name}
    role={name ? 'img' : undefined}
    aria-label={name}
    style={{ backgroundColor: bgColor }}
  >
    {logo}
  </Badge>
);

const Row = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-content: stretch;
  align-self: stretch;
  gap: 4px;
`;

/**
 * Growing lets the marks on one line share the width left over, so a single mark fills the whole
 * row.
 */
const Badge = styled.View`
  flex-grow: 1;
  min-height: ${PLAIN.rowHeight}px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 4px;
  padding: 2px 6px;
  border-radius: 2px;
`;
