import { Image } from 'react-native';
import styled from 'styled-components/native';
import { images } from '@/core/cms/images/images';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { ScreenNotLoaded } from './ScreenNotLoaded';

interface ErrorHandlerRetryProps {
  onRefresh: () => void;
  testID?: string;
}

/** A `ScreenNotLoaded` with a picture, below what stays of its screen; new code takes that one. */
export const ErrorHandlerRetry = ({ onRefresh, testID }: ErrorHandlerRetryProps) => (
  <Container testID={testID} accessibilityLabel={getTextLabel(testID)}>
    <ScreenNotLoaded picture={PICTURE} retry={onRefresh} />
  </Container>
);

const PICTURE = (
  <Image source={images.STANDBY_UPGRADE_ERROR} style={{ width: 164, height: 164 }} aria-hidden />
);

/** A row, in which the rest grows only in width and so stands at the top. */
const Container = styled.View`
  flex-flow: row;
  flex-grow: 1;
  align-items: flex-start;
  margin-top: 40px;
  padding: 10px;
`;
