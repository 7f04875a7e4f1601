import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import type { FareFamilyLook } from './fareFamilyLook';

export const STATUS_IROPS = {
  CANCELLED: 'Cancelled',
  DELAYED: 'Delayed',
  EARLY: 'Early',
  DEFAULT: 'Default',
} as const;

export type IropsType = (typeof STATUS_IROPS)[keyof typeof STATUS_IROPS];

interface IropsLook {
  title: CopyId;
  description: CopyId;
  icon: IconName | '';
  isCancelled: boolean;
  /** The status takes the place of the date. */
  isIropsStatus: boolean;
}

const BY_STATUS = { title: 'IROPS_STATUS_LABEL', isCancelled: false, isIropsStatus: true } as const;
const BY_DATE = { title: 'CKI_BOARDINGPASS_DATE', isCancelled: false, isIropsStatus: false } as const;

const typeIropsMap: Record<IropsType, IropsLook> = {
  Cancelled: {
    ...BY_STATUS,
    description: 'CKI_FLIGHTSTATUS_CANCELLED',
    icon: 'SystemQRCodeCancelled32',
    isCancelled: true,
  },
  Delayed: { ...BY_STATUS, description: 'CKI_FLIGHTSTATUS_DELAYED', icon: 'SystemControlsSchedule32' },
  Early: { ...BY_DATE, description: 'CKI_FLIGHTSTATUS_EARLY', icon: 'SystemQRCodeDefault' },
  Default: { ...BY_DATE, description: 'CKI_FLIGHTSTATUS_CANCELLED', icon: '' },
};

/** The disruption that a flight status stands for. */
export const iropsTypeOf = (status = ''): IropsType =>
  Object.hasOwn(typeIropsMap, status) ? (status as IropsType) : STATUS_IROPS.DEFAULT;

export function useCheckinFlightInfoBoardingButton(type?: IropsType) {
  const look = typeIropsMap[type ?? STATUS_IROPS.DEFAULT];
  return {
    getTextCheckinFlightInfoBoardingButton: () => look,
    getTypeIrops: (other: IropsType) => typeIropsMap[other],
    getDescription: (description: Copy): Copy => (look.isIropsStatus ? look.description : description),
    getIcono: (hasBoardingPass: boolean): IconName =>
      (look.isIropsStatus && look.icon) ||
      (hasBoardingPass ? 'SystemQRCodeDefault' : 'SystemControlsWarning32'),
  };
}

interface BoardingButtonProps extends FareFamilyLook {
  date: string;
  /** The airports at which the passes begin and end. */
  legCodes: string[];
  paxSize: number;
  hasBoardingPass: boolean;
  isCancelled: boolean;
  typeIROPSDisclaimer?: IropsType;
  onPress: () => void;
  testID?: string;
}

/** The way to the passes of a leg. Behind the button of several passes a second card shows. */
export function CheckinFlightInfoBoardingButton(props: BoardingButtonProps) {
  const { date, getFareFamilyColor, getFareFamilyTitle, isCancelled, legCodes, onPress, paxSize } = props;
  const translate = useTranslate();
  const { getDescription, getIcono, getTextCheckinFlightInfoBoardingButton } =
    useCheckinFlightInfoBoardingButton(props.typeIROPSDisclaimer);
  const { isIropsStatus, title } = getTextCheckinFlightInfoBoardingButton();
  const isOutlined = isIropsStatus && !isCancelled;
  const label = translate(paxSize > 1 ? 'CKI_BOARDINGPASS_BUTTON_MANY' : 'CKI_BOARDINGPASS_TITLE', {
    paxSize,
  });
  const route = legCodes.join(' – ');
  const when = translate(getDescription(asIs(date)));
  const fare = translate(getFareFamilyTitle());
  return (
    <Pile $isMany={paxSize > 1}>
      {paxSize > 1 && <Behind />}
      <Front onPress={onPress} testID={props.testID}>
        <Words $isCancelled={isCancelled}>
          <TextBase textType="title4" fontColor="TextInverse">
            {label}
          </TextBase>
          <TextBase
            role="img"
            accessibilityLabel={`${route}, ${translate(title)}: ${when}`}
            textType="callout1"
            fontColor="TextInverse"
          >
            {[route, when].join(' · ')}
          </TextBase>
          {fare !== '' && (
            <Fare>
              <Dot style={getFareFamilyColor()} />
              <TextBase textType="caption2" fontColor="TextInverse">
                {fare}
              </TextBase>
            </Fare>
          )}
        </Words>
        <IconBox $isOutlined={isOutlined}>
          <CustomIcon name={getIcono(props.hasBoardingPass)} forcedDarkColor />
        </IconBox>
      </Front>
    </Pile>
  );
}

const Pile = styled.View<{ $isMany: boolean }>`
  padding-bottom: ${({ $isMany }) => ($isMany ? 9 : 0)}px;
`;

const Behind = styled.View`
  position: absolute;
  top: 9px;
  right: 5%;
  bottom: 0;
  left: 5%;
  opacity: 0.6;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.MAIN_TINTS.INNOVATION_BLUE};
`;

const Front = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 12px;
  padding: 12px 16px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.MAIN_TINTS.INNOVATION_BLUE};
`;

const Words = styled.View<{ $isCancelled: boolean }>`
  flex: 1;
  gap: 2px;
  opacity: ${({ $isCancelled }) => ($isCancelled ? 0.7 : 1)};
`;

const Fare = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 6px;
`;

const Dot = styled.View`
  width: 10px;
  height: 10px;
  border: 1px solid ${({ theme }) => theme.colors.Text.TextInverse};
  border-radius: 5px;
`;

const IconBox = styled.View<{ $isOutlined: boolean }>`
  align-items: center;
  justify-content: center;
  width: 56px;
  height: 56px;
  border: 1px solid ${({ theme }) => theme.colors.Text.TextInverse};
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme, $isOutlined }) => ($isOutlined ? 'transparent' : theme.colors.Text.TextInverse)};
`;
