/*
 * Shows where the number stands on a visa, with one card for each of two sorts. The controller
 * turns the document type into cards and a title, and `AdviceSheet` pages through them. The size
 * of the pictures follows the breakpoint, the width of the cards the frame.
 */
import styled from 'styled-components/native';
import { closeScreen } from '@/core/navigation/leaveScreen';
import type { ModalProps } from '@/core/navigation/registry';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { AdviceSheet, Card, PictureBlock, useCardWidth } from './AdviceSheet';

type Props = ModalProps<'WHERE_IS_MY_TRAVEL_DOC_INFORMATION'>;

/**
 * The order is that of the cards. `as const` keeps the IDs and icon names as literal types instead
 * of plain strings, and `iconName` must stay unique because it is the React key.
 */
const VISA_ADVICE = [
  {
    title: 'CKI_WHERE_IS_MY_VISA_LASER_VISA',
    description: 'CKI_WHERE_IS_MY_VISA_DETAILS_LASER_VISA',
    iconName: 'LaserVisaWhereIsMyNumberInfographic',
  },
  {
    title: 'CKI_WHERE_IS_MY_VISA_EXPRESS_VISA',
    description: 'CKI_WHERE_IS_MY_VISA_DETAILS_EXPRESS_VISA',
    iconName: 'VisaInPassportWhereIsMyNumberInfographic',
  },
] as const;

/** Large letters leave the picture less room. */
const PICTURE_SIZES = {
  default: { height: 210, width: 327, wrapperHeight: undefined },
  medium: { height: 195, width: 250, wrapperHeight: 180 },
  high: { height: 180, width: 240, wrapperHeight: 160 },
};

/** Where on a document its number stands. There is advice for visas only. */
export default function WhereIsMyInformationModal(props: Props) {
  const { allAdvices, handleClose, headerTitle } = useWhereIsMyInformationModalController(props);
  return <AdviceSheet title={headerTitle} cards={allAdvices} onClose={handleClose} />;
}

function useWhereIsMyInformationModalController({ documentType, navigation }: Props) {
  const widthScreen = useCardWidth();
  const isVisa = documentType === 'VISA';
  // For a passport or a residence card this gives no cards and no title, so the sheet opens empty
  // and can still be closed. An opener should offer it for visas only.
  return {
    allAdvices: (isVisa ? VISA_ADVICE : []).map((advice) => (
      <AdviceCard key={advice.iconName} {...advice} widthScreen={widthScreen} />
    )),
    handleClose: (): void => closeScreen(navigation),
    headerTitle: isVisa ? ('CKI_WHERE_IS_MY_VISA_ACTIONABLE' as const) : undefined,
  };
}

function AdviceCard(props: (typeof VISA_ADVICE)[number] & { widthScreen: number }) {
  // A wrapper lower than its picture saves height: at `medium` 195 stand in 180. By default
  // `wrapperHeight` is undefined and the box is as high as its content.
  const { height, width, wrapperHeight } = PICTURE_SIZES[useBreakpoint()];
  return (
    <Card $width={props.widthScreen}>
      <PictureBlock>
        <Box style={{ height: wrapperHeight }}>
          <CustomIcon name={props.iconName} width={width} height={height} />
        </Box>
        <TextBase copyID={props.title} textType="body2" align="center" />
      </PictureBlock>
      <TextBase copyID={props.description} align="center" />
    </Card>
  );
}

/**
 * Centring spreads the surplus over both edges: 7.5 above and below at `medium`, 10 at `high`.
 */
const Box = styled.View`
  justify-content: center;
`;
