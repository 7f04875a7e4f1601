import { Fragment } from 'react';
import { Image, ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { goBack } from '@/core/navigation/leaveScreen';
import type { ModalProps } from '@/core/navigation/registry';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { useScrollEnd } from '@/design-system/components/containers/AboveBar';
import { Screen } from '@/design-system/components/containers/Screen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useOperatingCarrierOptionsController } from './useOperatingCarrierOptions';

/** The full-screen list from which an airline, or its frequent-flyer programme, is chosen. */
export default function OperatingCarrierOptionsModal(props: ModalProps<'OPERATING_CARRIER_OPTIONS'>) {
  const { isFlightTracker, navigation, onCarrierPress } = props;
  const { operatingCarriersList, shouldShowCarrierImage, shouldShowPartnerHeaderByIndex } =
    useOperatingCarrierOptionsController(props);
  const none = isFlightTracker ? 'CKI_FLIGHTSTATUS_ANY_AIRLINE' : 'GENERAL_CARRIERS_NONE';

  const choose = (code: string): void => {
    // The second of two quick presses would close the form below too.
    if (!navigation.isFocused()) return;
    goBack(navigation);
    onCarrierPress(code);
  };

  return (
    <Screen>
      <CustomHeader
        isModal
        showBackButton={false}
        showCross
        customHeaderTitle={{
          component: <HeaderTitle title="CKI_FLIGHTSTATUS_AIRLINE" />,
        }}
      />
      <ScrollView contentContainerStyle={[BODY, useScrollEnd(VERTICAL_PADDING)]}>
        {operatingCarriersList.map((option, index) => (
          <Fragment key={`${option.code} ${option.airline}`}>
            {shouldShowPartnerHeaderByIndex(index) ? (
              <Partners
                copyID="GENERAL_CARRIERS_PARTNERS"
                textType="footnote"
                fontColor="TextSeconday"
                role="heading"
              />
            ) : (
              index > 0 && <Separator />
            )}
            <ItemContainer onPress={() => choose(option.code)}>
              {option.icon !== '' && (
                <CarrierLogo source={option.icon} aria-hidden $showLogo={shouldShowCarrierImage(option)} />
              )}
              <CarrierInfo copyID={option.code ? asIs(option.airline) : none} textType="body2" />
              <TextBase fontColor="TextSeconday">{option.code}</TextBase>
            </ItemContainer>
          </Fragment>
        ))}
      </ScrollView>
    </Screen>
  );
}

const BODY = { paddingHorizontal: HORIZONTAL_PADDING, paddingTop: 8 };

const Partners = styled(TextBase)`
  padding: 24px 0px 4px;
`;

// Wider than its line, so that the focus frame does not touch the words.
const ItemContainer = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  min-height: 64px;
  margin: 0px -8px;
  padding: 16px 8px;
`;

/** A logo that may not be shown keeps its place, so that the names stay in line. */
const CarrierLogo = styled(Image).attrs({ resizeMode: 'contain' })<{ $showLogo: boolean }>`
  width: 32px;
  height: 32px;
  opacity: ${({ $showLogo }) => ($showLogo ? 1 : 0)};
`;

const CarrierInfo = styled(TextBase)`
  flex: 1;
`;

const Separator = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;
