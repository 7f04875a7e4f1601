import styled, { css } from 'styled-components/native';
import { GapView } from '@/design-system/components/layout/GapView';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { Button } from '@/design-system/components/legacy-buttons/Button';
import { ButtonColor, ButtonSize, ButtonType } from '@/design-system/components/legacy-buttons/buttonTypes';
import { Colors } from '@/design-system/components/legacy-buttons/colors';
import { SearchIcon } from '@/icons/standalone/IconComponents';
import { Sample } from '../Sample';

export function OlderButtonsSection() {
  return (
    <GapView verticalSpacing={2}>
      {Object.values(ButtonType).map((type) => (
        <Sample key={type} name={type}>
          <LayoutRowContainer gap={1} hasFlexWrap>
            {Object.values(ButtonColor).map((color) => (
              <Ground key={color} $isPicture={color === ButtonColor.blurred}>
                <Button copyID="TH_ERROR_REFRESH" size="small" {...{ type, color }} />
              </Ground>
            ))}
          </LayoutRowContainer>
        </Sample>
      ))}
      <Sample name="Sizes with an icon, disabled, full width">
        <LayoutRowContainer gap={1} hasFlexWrap alignItems="center">
          {Object.values(ButtonSize).map((size) => (
            <Button key={size} copyID="GENERAL_CLOSE" color="blue" size={size} leftIcon={SearchIcon} />
          ))}
        </LayoutRowContainer>
        <Button copyID="TH_ERROR_REFRESH" disabled fullWidth />
      </Sample>
    </GapView>
  );
}

/** The blurred buttons are made for pictures, which are dark in both themes. */
const Ground = styled.View<{ $isPicture: boolean }>`
  ${({ $isPicture }) => $isPicture && css`margin: -4px; padding: 4px; background-color: ${Colors.darkBlue};`}
`;
