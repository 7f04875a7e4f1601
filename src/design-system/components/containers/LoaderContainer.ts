import styled from 'styled-components/native';

/** Takes the place of a screen's body while its data loads: the loader stands a little above the middle. */
export const LoaderContainer = styled.View`
  flex: 12;
  align-items: center;
  justify-content: center;
  padding-bottom: 130px;
`;
