/*
 * Draws a bottom sheet with two steps, both fed by one controller hook. The first shows notices
 * and a yes/no question: yes leads to the second step, with the licences, a checkbox and the
 * search button, while no goes straight on to the results. BottomInfoCuba calls the hook once and
 * spreads its result into the step on show and into the header. The steps keep no answers of their
 * own, so these survive the swap from one to the other.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card, Column } from '@/design-system/components/flow/cards';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { AppCheckBox } from '@/design-system/components/selection/AppCheckBox';
import { RadioInput } from '@/design-system/components/selection/RadioInput';
import { CustomBottomSheet } from '@/design-system/components/sheets/CustomBottomSheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { useFrame } from '@/platform/frame';
import { HAVANA } from '../../model/searchForm';
import { useBottomInfoCubaController } from './useBottomInfoCubaController';

/**
 * The tuple is const so that each number keeps its literal type and the result is a union of exact
 * copy keys; plain numbers would lose that check.
 */
const BULLET_POINTS = ([1, 2, 3, 4] as const).map(
  (number) => `BKN_CUBA_MODAL_NOTICE_BULLET${number}` as const,
);

const LICENSES = ([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const).map(
  (number) => `BKN_CUBA_MODAL_LICENSES${number}` as const,
);

const BELOW_HEADER = { paddingTop: 16 };

type Controller = ReturnType<typeof useBottomInfoCubaController>;

/** What a traveller has to know, and perhaps to declare, before flights to Havana are shown. */
export function BottomInfoCuba() {
  const controller = useBottomInfoCubaController();
  const { isContinue, isOpen, onDraggedAway } = controller;
  const [hasOpened, setHasOpened] = useState(false);
  // Latches on the first opening. Setting state during render makes React run the component again
  // at once, and the hasOpened test keeps that from repeating without end. The latch is not set
  // back, so once isOpen turns false the sheet stays mounted and can slide away.
  if (isOpen && !hasOpened) setHasOpened(true);
  if (!hasOpened) return null;
  return (
    <CustomBottomSheet
      isOpen={isOpen}
      onClose={onDraggedAway}
      height={0}
      padding={0}
      customHeader={isContinue && <Header {...controller} />}
    >
      {isContinue ? <NoticeCuba {...controller} /> : <InfoCuba {...controller} />}
    </CustomBottomSheet>
  );
}

/**
 * Stands above the second step only. Going back returns to the question with its answer kept but
 * the tick and the unfolded list reset; closing clears the answer as well and hides the sheet.
 */
function Header({ onCloseModal, onGoBack }: Controller) {
  const translateNow = useTranslate();
  const title = (
    <TextBase
      copyID="BKN_CUBA_MODAL_IMPORTANT_TITLE"
      textType="body2"
      role="heading"
      testID="bknNoticesuba_lbl_title"
    />
  );
  const close = (
    <Close aria-label={translateNow('GENERAL_CLOSE')} onPress={onCloseModal} testID="bknNoticeCuba_icn_close">
      <CustomIcon name="SystemControlsClose32" />
    </Close>
  );
  return (
    <CustomHeader
      isModal
      setHeaderColorWithTheme
      customGoBack={onGoBack}
      customHeaderTitle={{ component: title }}
      customRight={{ component: close }}
    />
  );
}

const Picture = () => (
  <Frame>
    <Landscape airport={HAVANA} width={useFrame().width - 2 * HORIZONTAL_PADDING} height={136} />
  </Frame>
);

/**
 * The answer starts as null, and the strict comparisons with true and false then leave both radio
 * buttons unselected.
 */
const InfoCuba = ({ handleContinue, setValue, value }: Controller) => (
  <SheetBody testID="bknInfoCuba_pnl_infoCubaContainer">
    <Picture />
    <TextBase copyID="BKN_CUBA_MODAL_NOTICE_TITLE" textType="title3" role="heading" />
    <Column $gap={8} role="list">
      {BULLET_POINTS.map((point) => (
        <Entry key={point} role="listitem">
          <Dot />
          <Words copyID={point} />
        </Entry>
      ))}
    </Column>
    <Column>
      <TextBase copyID="BKN_CUBA_MODAL_QUESTION" textType="body2" />
      <Answers role="radiogroup">
        <RadioInput
          isCircle
          copyID="BKN_CUBA_MODAL_YES"
          checked={value === true}
          handlePress={() => setValue(true)}
        />
        <RadioInput
          isCircle
          copyID="BKN_CUBA_MODAL_NO"
          checked={value === false}
          handlePress={() => setValue(false)}
        />
      </Answers>
    </Column>
    <AppButton copyID="BKN_CUBA_MODAL_CONTINUE" onPress={handleContinue} />
  </SheetBody>
);

/**
 * Unfolding the licences takes the picture away, which leaves its height to the list. The tick
 * enables the button, and handleSearch tests it once more before it resets the notice and moves
 * on.
 */
function NoticeCuba({
  checked,
  handleSearch,
  handleToggleDropdown,
  isToggleDropdown,
  toggleChecked,
}: Controller) {
  const translateNow = useTranslate();
  return (
    <SheetBody testID="bknNoticeCuba_pnl_noticeCubaContainer" style={BELOW_HEADER}>
      {!isToggleDropdown && <Picture />}
      <TextBase copyID="BKN_CUBA_MODAL_LICENSES_DESC" textType="body1" />
      <Fold>
        <Opener
          aria-expanded={isToggleDropdown}
          onPress={handleToggleDropdown}
          testID="bknNoticeCuba_btn_toogle"
        >
          <Words copyID="BKN_CUBA_MODAL_LICENSES_TITLE" textType="body2" />
          <CustomIcon name={isToggleDropdown ? 'SystemControlsChevronup16' : 'SystemControlsChevrondown16'} />
        </Opener>
        {isToggleDropdown && (
          <Licenses role="list">
            {LICENSES.map((license, index) => (
              <Entry key={license} role="listitem">
                <Figure
                  align="right"
                  fontColor="TextSeconday"
                  hasEqualFigures
                  copyID={asIs(`${index + 1}.`)}
                />
                <Words copyID={license} />
              </Entry>
            ))}
          </Licenses>
        )}
      </Fold>
      <AppCheckBox
        initialChecked={checked}
        isRightLabel
        label={translateNow('BKN_CUBA_MODAL_CONFIRM')}
        onCheckedChange={toggleChecked}
      />
      <AppButton copyID="BKN_SEARCHFLIGHTS_CTA_SEARCH" isDisabled={!checked} onPress={handleSearch} />
    </SheetBody>
  );
}

const Close = styled(Touchable)`
  align-items: center;
  justify-content: center;
`;

const Frame = styled.View`
  overflow: hidden;
  border-radius: ${CORNER_RADIUS}px;
`;

const Entry = styled.View`
  flex-direction: row;
  gap: 8px;
`;

/**
 * The side margins make the dot's column 8px wide, and its centre sits 9 + 2 = 11px below the top
 * of the row, beside the first line of a longer text.
 */
const Dot = styled.View`
  width: 4px;
  height: 4px;
  margin: 9px 2px 0px;
  border-radius: 2px;
  background-color: ${({ theme }) => theme.colors.Text.TextSeconday};
`;

/**
 * The least width and the right alignment let "1." and "12." end at the same edge, so the texts
 * beside them line up.
 */
const Figure = styled(TextBase)`
  min-width: 22px;
`;

/**
 * Takes the width left in the row, so long texts wrap there; in the opener it also pushes the
 * chevron to the far edge.
 */
const Words = styled(TextBase)`
  flex: 1;
`;

const Answers = styled.View`
  flex-direction: row;
`;

const Fold = styled(Card)`
  padding: 0px 16px;
`;

const Opener = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  padding: 16px 0px;
`;

const Licenses = styled.View`
  gap: 8px;
  padding-bottom: 16px;
`;
