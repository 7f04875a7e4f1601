import styled from 'styled-components/native';

/** The browser needs no root for gestures. */
export const GestureView = styled.View`
  flex: 1;
`;

/** The view below it. */
export const ContentContainer = styled.View`
  flex: 1;
  align-items: center;
`;
