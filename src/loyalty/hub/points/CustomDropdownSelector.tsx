/*
 * Offers options in a bottom sheet and reports the one pressed. The owner opens it through the
 * ref; a press on an option dismisses the sheet and then calls onSelect, while the cancel button
 * only dismisses. The choice is not remembered here, so the owner has to mark the current one in
 * the components it passes.
 */
import type { ReactNode, Ref } from 'react';
import { useImperativeHandle, useRef } from 'react';
import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';

interface Option {
  /**
   * Has to be unique in the list, as it serves as the React key and tells the owner what was
   * chosen. PointsBalanceRedeem gives its heading 1 and its kinds 2 and 3, so a press on the
   * qualifying points reports 3.
   */
  key: number | string;
  /**
   * Not drawn by the sheet, which shows component; it only goes back to the owner with the key.
   */
  label: string;
  /** A heading, which cannot be chosen. */
  section?: boolean;
  component: ReactNode;
}

export interface SelectorControls {
  open: () => void;
}

interface SelectorProps {
  ref?: Ref<SelectorControls>;
  data: readonly Option[];
  onSelect?: (chosen: Pick<Option, 'key' | 'label'>) => void;
}

/** A choice in a sheet at the bottom. It has no button of its own: its owner opens it. */
export function CustomDropdownSelector({ data, onSelect, ref }: SelectorProps) {
  const sheet = useRef<SheetModalControls>(null);
  // The owner gets open and none of the sheet's other controls. The sheet is looked up when open
  // is called, so a call while it is not mounted does nothing.
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.present() }));

  const choose = ({ key, label }: Option): void => {
    sheet.current?.dismiss();
    onSelect?.({ key, label });
  };
  // Headings are picked out first and so stand above the choices wherever they are in data; within
  // each group the order is kept.
  return (
    <CustomBottomSheetModal ref={sheet} enableDynamicSizing>
      <SheetBody>
        {data
          .filter(({ section }) => section)
          .map(({ component, key }) => (
            <Column key={key}>{component}</Column>
          ))}
        <CardList>
          {data
            .filter(({ section }) => !section)
            .map((option) => (
              <Choice key={option.key} onPress={() => choose(option)}>
                {option.component}
              </Choice>
            ))}
        </CardList>
        <AppButton
          appearance="outline"
          copyID="ZQR_TRAVEL_COMPANIONS_CANCEL"
          onPress={() => sheet.current?.dismiss()}
        />
      </SheetBody>
    </CustomBottomSheetModal>
  );
}

const Choice = styled(Touchable)`
  justify-content: center;
  min-height: 56px;
`;
