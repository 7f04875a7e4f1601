/*
 * Lays out an alert icon, an explanation, a prompt in the colour of links and a refresh icon as
 * one row, which calls `onRefresh` wherever it is pressed.
 */
import styled from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

/** Says that a part of the screen could not be loaded; a press tries again. */
export const ErrorLoadSomeBenefit = ({ onRefresh }: { onRefresh: () => void }) => (
  <Row onPress={onRefresh}>
    <CustomIcon name="SystemControlsAlert16" />
    <Words copyID="TH_ERROR_REFRESH_PAGE_DESC" fontColor="TextSeconday" />
    <TextBase copyID="TH_ERROR_REFRESH_PAGE" textType="footnote" fontColor="TextLinks" />
    <CustomIcon name="SystemControlsRefresh16" />
  </Row>
);

const Row = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
`;

/**
 * Takes the width that the others leave, which keeps the prompt and the refresh icon at the end of
 * the row.
 */
const Words = styled(TextBase)`
  flex: 1;
`;
