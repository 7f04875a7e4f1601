import { ActivityIndicator } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';

/** Takes the place of a body while the airline is asked. */
export function Waiting() {
  const translateNow = useTranslate();
  const { colors } = useTheme();
  return (
    <Middle>
      <ActivityIndicator
        size="large"
        color={colors.Text.TextSeconday}
        aria-label={translateNow('GENERAL_LOADER_LOADING')}
      />
    </Middle>
  );
}

const Middle = styled.View`
  flex: 1;
  justify-content: center;
`;
