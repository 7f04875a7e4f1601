import styled from 'styled-components/native';

/** For the content of a `GestureView`: fills it, with everything in the middle. */
// Kept, though nothing uses it yet.
export const ContentContainer = styled.View`
  flex: 1;
  align-items: center;
`;
