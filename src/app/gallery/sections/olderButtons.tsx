import { GapView } from '@/design-system/components/layout/GapView';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { Button } from '@/design-system/components/legacy-buttons/Button';
import { ButtonColor, ButtonSize, ButtonType } from '@/design-system/components/legacy-buttons/buttonTypes';
import { SearchIcon } from '@/icons/standalone/IconComponents';
import { Sample } from '../Sample';

export function OlderButtonsSection() {
  return (
    <GapView verticalSpacing={2}>
      {Object.values(ButtonType).map((type) => (
        <Sample key={type} name={type}>
          <LayoutRowContainer gap={1} hasFlexWrap>
            {Object.values(ButtonColor).map((color) => (
              <Button key={color} copyID="TH_ERROR_REFRESH" size="small" {...{ type, color }} />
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
