/*
 * Shows fare descriptions in a bottom sheet and lets the reader step through them. The sheet is
 * presented through its ref with the fares; the content hands its data to the controller hook and
 * draws the one fare at the current index. The arrows and the close button call back into that
 * hook, which owns the index, so the content keeps no state itself.
 */
import type { Ref } from 'react';
import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls, StackBehavior } from '@/design-system/components/sheets/sheet';
import { BrandedFareItemComponet } from './BrandedFareItemComponet';
import { FareStepper } from './FareStepper';
import type { BrandedFareData } from './fareItem';
import { useNewBrandedFareModalController } from './useNewBrandedFareModalController';

interface NewBrandedFareModalProps {
  /** Presented with `BrandedFareData`. */
  ref: Ref<SheetModalControls>;
  stackBehavior?: StackBehavior;
  /** What a screen reader calls the sheet. */
  accessibilityLabel?: string;
}

/** The sheet that explains the fare of a flight, or the fares of a leg one after the other. */
export const NewBrandedFareModal = ({ stackBehavior = 'replace', ...sheet }: NewBrandedFareModalProps) => (
  <CustomBottomSheetModal
    {...sheet}
    enableDynamicSizing
    stackBehavior={stackBehavior}
    renderChildren={<NewBrandedFareModalComponent />}
  />
);

interface ContentProps {
  data?: BrandedFareData;
  testID?: string;
}

/**
 * Used while the content has no data. The list must be an empty array and not an empty string,
 * since the controller turns a string into one item; with no items, neither a fare nor arrows
 * appear and the close button remains.
 */
const NO_FARES: BrandedFareData = { fareFamilies: [], isNewBF: false };

export function NewBrandedFareModalComponent({ data = NO_FARES, testID }: ContentProps) {
  const { currentFareIndex, fares, hideModal, nextFare, previousFare } =
    useNewBrandedFareModalController(data);
  // Undefined for an empty list, hence the check before the fare is drawn.
  const fare = fares[currentFareIndex];
  // The kind of icon is read from the fare and not from the data's isNewBF, because a fare that
  // the CMS lacks gets an icon of the app even under the newer fares.
  return (
    <Content testID={testID}>
      {fare && <BrandedFareItemComponet item={fare} isNewBF={fare.isCMSIcon === true} />}
      <SpacerStyled spacing={2} />
      {fares.length > 1 && (
        <>
          <FareStepper
            elements={fares}
            elementSelected={currentFareIndex}
            onPressLeft={previousFare}
            onPressRight={nextFare}
          />
          <SpacerStyled spacing={2} />
        </>
      )}
      <AppButton appearance="outline" copyID="GENERAL_CLOSE" onPress={hideModal} />
      <SpacerStyled spacing={5} />
    </Content>
  );
}

/**
 * No padding at the bottom, where the last spacer already leaves room.
 */
const Content = styled.View`
  padding: ${HORIZONTAL_PADDING / 3}px ${HORIZONTAL_PADDING}px 0;
`;
