import styled from 'styled-components/native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { canScan } from '@/pickers/scan/openScanner';
import { Card } from '../frame/blocks';
import { ProfileScreen } from '../frame/ProfileScreen';
import type { ProfileDataParams } from '../routes';
import { RowIcon } from '../rows/SectionItem';
import { useOpenPage } from '../rows/useOpenPage';
import { DOCUMENT_KINDS } from './kinds';

/** Asks whether a new document is scanned or typed. */
export function AddDocument({ route }: ScreenProps<ProfileDataParams, 'AddDocument'>) {
  const open = useOpenPage();
  const { documentType, travelerId } = route.params;
  const { formOf, icon, texts } = DOCUMENT_KINDS[documentType];
  const params = { previousScreen: 'AddDocument', travelerId } as const;

  const scan = {
    copyID: texts.scan,
    onPress: () => open(formOf({ ...params, openScanner: true })),
  };
  const type = {
    copyID: 'ZQR_DOCUMENTS_ENTER_MANUALLY',
    onPress: () => open(formOf(params)),
  } as const;

  return (
    <ProfileScreen screen="AddDocument" title={texts.title} travelerId={travelerId} showsName>
      {() => (
        <FlowScreen
          heading={texts.addHeading}
          detail="ZQR_DOCUMENTS_ADD_INTRO"
          footer={<AppButton {...(canScan ? scan : type)} />}
        >
          <Stage testID="pro_elm_adddocumentcomponent_adddocumentview_testid">
            <Sheet aria-hidden>
              <Holder>
                <Photo>
                  <RowIcon name={icon} />
                </Photo>
                <Strokes>
                  <Stroke $width={90} />
                  <Stroke $width={55} />
                  <Stroke $width={70} />
                </Strokes>
              </Holder>
              <Stroke $width={100} />
              <Stroke $width={100} />
            </Sheet>
            {canScan && <TextBase copyID="ZQR_DOCUMENTS_SCAN_HINT" fontColor="TextSeconday" align="center" />}
          </Stage>
          {canScan && <AppButton appearance="outline" {...type} />}
        </FlowScreen>
      )}
    </ProfileScreen>
  );
}

const Stage = styled(Card)`
  align-items: center;
  gap: ${3 * GAP_SIZE}px;
  padding: ${3 * GAP_SIZE}px;
`;

/** The page of a document, as the scanner wants to see it. */
const Sheet = styled.View`
  gap: ${GAP_SIZE}px;
  width: 216px;
  padding: ${2 * GAP_SIZE}px;
  border: 1.5px solid ${({ theme }) => theme.colors.IconsNew.IconPrimary};
  border-radius: ${2 * CORNER_RADIUS}px;
`;

const Holder = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
  margin-bottom: ${GAP_SIZE}px;
`;

const Photo = styled.View`
  align-items: center;
  justify-content: center;
  width: 52px;
  height: 64px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Strokes = styled.View`
  flex: 1;
  gap: ${GAP_SIZE}px;
`;

const Stroke = styled.View<{ $width: number }>`
  width: ${({ $width }) => $width}%;
  height: 6px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;
