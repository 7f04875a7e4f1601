/*
 * Lays out the modal for adding a trip: a header, then a scrolling area that makes room for the
 * keyboard. showControlIrops decides what stands above the form, either a line of advice or
 * document scanning with its results. The form gets the modal's props unchanged and runs its own
 * controller, apart from the one used here.
 */
import styled from 'styled-components/native';
import type { ModalProps } from '@/core/navigation/registry';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { useScrollEnd } from '@/design-system/components/containers/AboveBar';
import { Screen } from '@/design-system/components/containers/Screen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { AvoidKeyboard } from '@/design-system/components/keyboard/AvoidKeyboard';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { AddTripForm } from './AddTripForm';
import { AddTripScanning } from './scanning/AddTripScanning';
import { useAddTripModalController } from './useAddTripModalController';

/**
 * AddTripForm takes this type back with a type import, so the two modules do not load each other
 * in a circle.
 */
export type AddTripProps = ModalProps<'ADD_TRIP_MODAL'>;

/** Where a traveller adds a trip. */
export default function AddTripModalComponent(props: AddTripProps) {
  const { handleScanDocumnt, scanedDocumentPassport, scanedDocumentVisa, showControlIrops, thAddTripTitle } =
    useAddTripModalController(props);
  // useScrollEnd is a hook although it is called within the markup. It has to stay outside the
  // conditional parts, so that the order of hooks is the same on each render.
  return (
    <Screen>
      <CustomHeader
        isModal
        customHeaderTitle={{
          component: <HeaderTitle title={thAddTripTitle} />,
        }}
      />
      <AvoidKeyboard contentContainerStyle={[SIDES, useScrollEnd(0)]}>
        <Advice>{!showControlIrops && <TextBase copyID="TH_ADD_TRIP_DESC" textType="body1" />}</Advice>
        {showControlIrops && (
          <>
            <AddTripScanning onScaned={handleScanDocumnt} />
            <SpacerStyled spacing={4} />
            <TextBase isMasked>{scanedDocumentPassport}</TextBase>
            <SpacerStyled spacing={2} />
            <TextBase isMasked>{scanedDocumentVisa}</TextBase>
          </>
        )}
        <AddTripForm {...props} />
      </AvoidKeyboard>
    </Screen>
  );
}

/**
 * Rendered even without its text, so its padding also separates the header from the scanning part.
 */
const Advice = styled.View`
  padding: 20px 0;
`;

const SIDES = { paddingHorizontal: HORIZONTAL_PADDING };
