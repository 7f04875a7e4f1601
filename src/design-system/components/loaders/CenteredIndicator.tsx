import { ActivityIndicator } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';

/** Holds the place of a list or a page that is on its way. */
export function CenteredIndicator() {
  const { colors } = useTheme();
  const translateNow = useTranslate();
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
  min-height: 160px;
`;
