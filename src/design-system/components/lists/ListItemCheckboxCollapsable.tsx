import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { routeLabel } from '@/core/text/signs';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { RowCard } from '@/design-system/components/sections/RowCard';
import { Marker } from '@/design-system/components/selection/marker.styles';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

interface ListItemProps {
  title: Copy;
  formatedDate: string;
  departure: string;
  arrival: string;
  formatedDepartureTime: string;
  formatedArrivalTime: string;
  /** Checked, or unfolded. */
  isSelected: boolean;
  onToggle: () => void;
  /** A check box; otherwise a chevron. */
  useCheckbox?: boolean;
  testID?: string;
}

/** A flight in one row, which can be checked or unfolded by the control at its start. */
export function ListItemCheckboxCollapsable(props: ListItemProps) {
  const { title, formatedDate, isSelected, onToggle, useCheckbox: isCheckbox = true, testID } = props;
  const translateNow = useTranslate();
  const isStacked = useIsStacked();
  const align = isStacked ? 'left' : 'right';
  const route = routeLabel(props.departure, props.arrival);
  const state = isCheckbox
    ? ({ role: 'checkbox', 'aria-checked': isSelected } as const)
    : { 'aria-expanded': isSelected };

  return (
    <RowCard testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <Control {...state} aria-label={`${translateNow(title)}, ${route}`} onPress={onToggle}>
        {isCheckbox ? (
          <Marker $state={{ isChecked: isSelected }}>
            {isSelected && <CustomIcon name="SystemControlsCheck24" forcedDarkColor />}
          </Marker>
        ) : (
          <CustomIcon name={isSelected ? 'SystemControlsChevronup24' : 'SystemControlsChevrondown24'} />
        )}
      </Control>
      <Columns $isStacked={isStacked}>
        <Column>
          <TextBase copyID={title} textType="footnote" fontColor="TextSeconday" />
          <TextBase>{formatedDate}</TextBase>
        </Column>
        <Column>
          <TextBase textType="footnote" fontColor="TextSeconday" align={align}>
            {route}
          </TextBase>
          <TextBase align={align} hasEqualFigures>
            {asIs(`${props.formatedDepartureTime} – ${props.formatedArrivalTime}`)}
          </TextBase>
        </Column>
      </Columns>
    </RowCard>
  );
}

// Large enough for a thumb, and takes no more room than what it shows.
const Control = styled(Touchable)`
  align-items: center;
  justify-content: center;
  margin: -10px;
`;

const Columns = styled.View<{ $isStacked: boolean }>`
  flex: 1;
  flex-flow: ${({ $isStacked }) => ($isStacked ? 'column nowrap' : 'row wrap')};
  justify-content: space-between;
  gap: 8px;
`;

const Column = styled.View`
  gap: 2px;
`;
