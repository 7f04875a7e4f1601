import styled from 'styled-components/native';

/** The two places of the co-brand cards: a section of the hub, under a title, or a screen of their own. */
export const CobrandBenefitsViewMode = { Hub: 'hub', Modal: 'modal' } as const;

export type CobrandBenefitsViewMode = (typeof CobrandBenefitsViewMode)[keyof typeof CobrandBenefitsViewMode];

interface Hideable {
  $isHidden?: boolean;
}

const shown = ({ $isHidden }: Hideable): string => ($isHidden ? 'none' : 'flex');

export const CobrandBenefitsContainer = styled.View<Hideable>`
  display: ${shown};
`;

export const HubTitleContainer = styled.View<Hideable>`
  display: ${shown};
  flex-direction: row;
  align-items: center;
  gap: 4px;
  padding: 16px 24px;
`;

export const ContentCobrandBenefits = styled.View`
  align-items: flex-start;
  width: 100%;
  height: auto;
`;

export const ViewContent = styled.View`
  width: 100%;
`;
