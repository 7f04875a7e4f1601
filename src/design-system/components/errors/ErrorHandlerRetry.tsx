import { Image } from 'react-native';
import styled from 'styled-components/native';
import { images } from '@/core/cms/images/images';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';

interface ErrorHandlerRetryProps {
  onRefresh: () => void;
  testID?: string;
}

/** Takes the place of a list that did not load. */
export function ErrorHandlerRetry({ onRefresh, testID }: ErrorHandlerRetryProps) {
  return (
    <Container testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <Image source={images.STANDBY_UPGRADE_ERROR} style={{ width: 164, height: 164 }} aria-hidden />
      <SpacerStyled spacing={4} />
      <Message copyID="TH_ERROR_MESSAGE_REFRESH" textType="body2" bold align="center" />
      <SpacerStyled spacing={4} />
      <AppButton copyID="TH_ERROR_REFRESH" onPress={onRefresh} />
    </Container>
  );
}

const Container = styled.View`
  flex-grow: 1;
  align-items: center;
  margin-top: 40px;
  padding: 10px;
`;

const Message = styled(TextBase)`
  width: 100%;
`;
