/*
 * Shows list rows with each kind of control at their left, and the seat labels on their own. Two
 * pieces of state make the rows respond: one flag for the check box and the switch, and one title
 * for the choices.
 */
import { useState } from 'react';
import { asIs } from '@/core/copy/translate';
import { GapView } from '@/design-system/components/layout/GapView';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { GeneralListItem } from '@/design-system/components/lists/GeneralListItem';
import { SeatNumberItem } from '@/design-system/components/lists/SeatNumberItem';
import CustomIcon from '@/icons/CustomIcon';
import { Sample } from '../Sample';

/**
 * The title is label, key and stored value of a choice in one, so titles must differ. The last
 * entry has no description, which shows a row of one line.
 */
const orders = [
  { title: 'Departure', description: 'Earliest to latest' },
  { title: 'Departure time of the whole journey with all its stops', description: 'Latest to earliest' },
  { title: 'Duration' },
];

/**
 * The position gives the seat number, from "1A" for the first code to "5A" for the fifth.
 */
const sections = ['FIRST_CLASS', 'SUMMIT_LIGHT', 'ZQ_PLUS', 'PREFERRED', 'COACH'];

export function ListsSection() {
  // Shared by the first check box and the switch, so turning one off turns off the other too. The
  // disabled check box has a fixed value and does not follow it.
  const [isOn, setIsOn] = useState(true);
  // Must equal one of the titles above, or no choice would be selected at the start.
  const [order, setOrder] = useState('Departure');
  // Every choice gets the selected title as its value and its own title as the static value; the
  // row where the two are equal is the selected one. Pressing "Duration" stores that title, and
  // the match moves to the third row. Among the seats, "NA" stands for having none.
  return (
    <GapView verticalSpacing={3}>
      <Sample name="Check boxes, the last one disabled">
        <GeneralListItem
          typeLeftComponent="Checkbox"
          title={asIs('All airports')}
          value={isOn}
          onChangeActionLeft={setIsOn}
        />
        <GeneralListItem
          typeLeftComponent="Checkbox"
          title={asIs('Mexico City (MEX)')}
          value
          onChangeActionLeft={setIsOn}
          disabled
        />
      </Sample>
      <Sample name="Choices">
        {orders.map(({ title, description }) => (
          <GeneralListItem
            key={title}
            typeLeftComponent="Radio"
            title={asIs(title)}
            description={description ? asIs(description) : undefined}
            value={order}
            staticValue={title}
            onChangeActionLeft={setOrder}
          />
        ))}
      </Sample>
      <Sample name="Switch, seat, icon">
        <GeneralListItem
          typeLeftComponent="Switch"
          title={asIs('Window seats only')}
          value={isOn}
          onChangeActionLeft={setIsOn}
        />
        <GeneralListItem typeLeftComponent="SeatNumberItem" title={asIs('Ana García')} value="12A" />
        <GeneralListItem
          typeLeftComponent="IconPlaceholder"
          title={asIs('One carry-on bag')}
          value={<CustomIcon name="SystemControlsInfo24" />}
        />
      </Sample>
      <Sample name="Seats by section, without a section, none, disabled">
        <LayoutRowContainer gap={1} hasFlexWrap>
          {sections.map((sectionCode, index) => (
            <SeatNumberItem key={sectionCode} seatNumber={`${index + 1}A`} sectionCode={sectionCode} />
          ))}
          <SeatNumberItem seatNumber="21F" />
          <SeatNumberItem seatNumber="NA" />
          <SeatNumberItem seatNumber="30C" sectionCode="COACH" isDisabled />
        </LayoutRowContainer>
      </Sample>
    </GapView>
  );
}
