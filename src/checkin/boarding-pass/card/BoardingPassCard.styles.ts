import styled from 'styled-components/native';

const SIDE = 20;
const NOTCH = 24;

export const BPContainer = styled.View`
  overflow: hidden;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

/** The top of the card, in the colour of the fare. */
export const Band = styled.View`
  height: 6px;
`;

/** What lies above or below the perforation. */
export const Stub = styled.View<{ $isTop?: boolean }>`
  gap: 12px;
  padding: ${({ $isTop }) => ($isTop ? `16px ${SIDE}px 4px` : `4px ${SIDE}px ${SIDE}px`)};
`;

export const Row = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: flex-start;
  justify-content: space-between;
  gap: 8px;
`;

export const Way = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const Track = styled.View`
  flex: 1;
  margin: 0 3%;
  height: 1px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

export const Ends = styled.View`
  gap: 8px;
`;

/** The times of both ends stand in one line, also where only one city needs two. */
export const End = styled.View<{ $isAtRight?: boolean }>`
  flex: 1;
  align-self: stretch;
  justify-content: space-between;
  align-items: ${({ $isAtRight }) => ($isAtRight ? 'flex-end' : 'flex-start')};
`;

export const Line = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  column-gap: 6px;
`;

/** Its notches are half outside the card, which cuts them off. */
export const Perforation = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  margin: 0 ${-NOTCH / 2}px;
`;

export const Notch = styled.View`
  width: ${NOTCH}px;
  height: ${NOTCH}px;
  border-radius: ${NOTCH / 2}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

export const Dashes = styled.View`
  flex: 1;
  flex-direction: row;
  justify-content: space-between;
`;

export const Dash = styled.View`
  width: 6px;
  height: 2px;
  border-radius: 1px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

export const Facts = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: space-between;
  row-gap: 8px;
  column-gap: 12px;
`;

export const Holder = styled.View`
  gap: 2px;
`;
