/*
 * Shows the loader small and without text, then at its default size with a description.
 */
import styled from 'styled-components/native';
import GeneralLoader from '@/design-system/components/loaders/GeneralLoader';

export function LoadersSection() {
  return (
    <Row>
      <GeneralLoader sizeFactor={0.2} />
      <GeneralLoader descriptionLoading="GENERAL_LOADER_LOADING" />
    </Row>
  );
}

/**
 * Views stack their children by default, so the direction is set to put the two side by side.
 */
const Row = styled.View`
  flex-direction: row;
  align-items: center;
`;
