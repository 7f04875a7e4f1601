import styled from 'styled-components/native';

/** The ground of a screen, as high as the room that it gets. */
export const Screen = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
