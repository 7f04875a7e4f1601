/*
 * Passes its children through until there is an error, then covers their place with a message. The
 * children are still laid out, unseen, so that they give the box its size where no width or height
 * is set. The message lies over them out of the flow, and so cannot change that size.
 */
import type { PropsWithChildren } from 'react';
import type { DimensionValue } from 'react-native';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { untouched } from '@/design-system/components/skeletons/untouched';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { SectionNotLoaded } from './SectionNotLoaded';

interface ErrorWrapperProps extends PropsWithChildren {
  isError?: boolean;
  /**
   * Required even while all is well, but only drawn on an error, like the icon and the badge.
   */
  copyID: Copy;
  showAlertIcon?: boolean;
  badgetCopyID?: Copy;
  /** Without them it is as large as the content that it stands for. */
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
  testID?: string;
}

/** A `SectionNotLoaded` exactly as large as the block that it stands for. */
export function ErrorWrapper({
  badgetCopyID,
  borderRadius = CORNER_RADIUS,
  children,
  copyID,
  height,
  isError = false,
  showAlertIcon = false,
  testID,
  width,
}: ErrorWrapperProps) {
  // No box is added here, so its styles and `testID` exist only on an error. Switching either way
  // mounts the children anew, and they lose their state.
  if (!isError) return children;
  return (
    <Base style={{ borderRadius, height, width }} testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <Invisible style={untouched} aria-hidden>
        {children}
      </Invisible>
      <Absolute>
        <SectionNotLoaded
          text={copyID}
          look={{
            box: { backgroundColor: 'transparent' },
            row: { padding: 0, width: 'auto' },
            icon: showAlertIcon ? <CustomIcon name="SystemControlsAlertGray16" /> : null,
          }}
        />
        {badgetCopyID && (
          <BadgetContainer>
            <TextBase copyID={badgetCopyID} textType="caption2" fontColor="INVERSE" />
          </BadgetContainer>
        )}
      </Absolute>
    </Base>
  );
}

/**
 * `flex-start` keeps the box from stretching across its parent, and what outgrows it is cut off.
 */
const Base = styled.View`
  align-self: flex-start;
  justify-content: center;
  overflow: hidden;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

/**
 * Transparent rather than removed, since `display: none` would take the size away as well.
 */
const Invisible = styled.View`
  opacity: 0;
`;

/**
 * It sets no `top`, so the `justify-content` of `Base` centres it vertically.
 */
const Absolute = styled.View`
  position: absolute;
  align-items: center;
  gap: 16px;
  width: 100%;
  padding: 0 16px;
`;

const BadgetContainer = styled.View`
  max-width: 100%;
  padding: 3px 12px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Elements.ControlsDefault};
`;
