import styled from 'styled-components/native';

/** The browser needs no root for gestures. */
export const GestureView = styled.View`
  flex: 1;
`;

/** For the content of a `GestureView`: fills it, with everything in the middle. */
export const ContentContainer = styled.View`
  flex: 1;
  align-items: center;
`;
