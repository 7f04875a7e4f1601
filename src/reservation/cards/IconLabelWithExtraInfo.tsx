import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { Breakpoint, useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';

interface IconLabelWithExtraInfoProps {
  icon?: ReactNode;
  labelCopyID: Copy;
  labelCopyIDOptions?: CopyOptions;
  /** Stands behind the label; either a copy id or a text. */
  extraInfoCopyID?: Copy;
  extraInfoCopyIDOptions?: CopyOptions;
  extraInfoText?: string;
  testID?: string;
}

/** "x2" */
const COUNT = /^x\d+$/;

/** One thing that is bought or asked for, and how much of it. */
export const IconLabelWithExtraInfo = ({
  extraInfoCopyID,
  extraInfoCopyIDOptions,
  extraInfoText = '',
  icon,
  labelCopyID,
  labelCopyIDOptions,
  testID,
}: IconLabelWithExtraInfoProps) => (
  <Row testID={testID} accessibilityLabel={getTextLabel(testID)}>
    {icon}
    <Words $wraps={useBreakpoint() === Breakpoint.high || !COUNT.test(extraInfoText)}>
      <Label copyID={labelCopyID} copyIDOptions={labelCopyIDOptions} textType="footnote" />
      <TextBase
        copyID={extraInfoCopyID ?? asIs(extraInfoText)}
        copyIDOptions={extraInfoCopyIDOptions}
        textType="callout1"
        fontColor="TextSeconday"
      />
    </Words>
  </Row>
);

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
`;

/** What has no room behind the label stands below it; a count stays beside it but in large letters. */
const Words = styled.View<{ $wraps: boolean }>`
  flex: 1;
  flex-flow: row ${({ $wraps }) => ($wraps ? 'wrap' : 'nowrap')};
  align-items: center;
  column-gap: ${GAP_SIZE}px;
`;

const Label = styled(TextBase)`
  flex-shrink: 1;
`;
