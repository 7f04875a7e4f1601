import { useRef, useState } from 'react';
import { Image } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { formatNumberWithComma } from '@/core/money/money';
import { useNavigation } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { ProfileScreens } from '@/core/navigation/routes';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card, CardList, Divider } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { SheetHeading } from '@/design-system/components/flow/SheetHeading';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { useRedemptionsViewModel } from '@/loyalty/redeem/useRedemptionsViewModel';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import type { SelectorControls } from './CustomDropdownSelector';
import { CustomDropdownSelector } from './CustomDropdownSelector';

/** The two kinds of points. */
const TypeItemBalance = { REDEEM: 'REEDEM', QUALIFYING: 'QUALIFIYING' } as const;

type Kind = (typeof TypeItemBalance)[keyof typeof TypeItemBalance];

interface Information {
  icon: IconName;
  title: CopyId;
  content: CopyId;
}

const KINDS: Record<Kind, { key: number; label: string; copyID: CopyId; information: Information[] }> = {
  [TypeItemBalance.REDEEM]: {
    key: 2,
    label: 'Redeemable',
    copyID: 'ZQR_REVAMP_REDEEMABLE',
    information: [
      {
        icon: 'SystemRedeemPoints24',
        title: 'ZQR_MY_ACTIVITY_REDEEMABLE_INFO',
        content: 'ZQR_MY_ACTIVITY_DESCRIP_REDEEM',
      },
    ],
  },
  [TypeItemBalance.QUALIFYING]: {
    key: 3,
    label: 'Qualifying',
    copyID: 'ZQR_REVAMP_QUALIFYING',
    information: [
      {
        icon: 'SystemQualifyingPoints24',
        title: 'ZQR_MY_ACTIVITY_QUALIFYING_INFO',
        content: 'ZQR_MY_ACTIVITY_DESCRIP_QUALIF',
      },
      {
        icon: 'SystemQualifyingPoints24',
        title: 'ZQR_MY_ACTIVITY_QUALIFYING_FLIGHT',
        content: 'ZQR_MY_ACTIVITY_DESC_QUA_FLIGH',
      },
    ],
  },
};

const ORDER = [TypeItemBalance.REDEEM, TypeItemBalance.QUALIFYING];

function usePointsBalanceController() {
  const navigation = useNavigation<ProfileParams>();
  const { isError, isProfileTrackerCacheData } = useRedemptionsViewModel();
  const { colorTier, profileTrackerUiModel: tracker } = useProfileTrackerViewModel();
  const [kind, setKind] = useState<Kind>(TypeItemBalance.REDEEM);
  return {
    boxTier: tracker?.getBoxByTier(),
    colorTier,
    handleNavigate: () => navigation.navigate(ProfileScreens.RedeemableRewards),
    kind,
    openActivity: () => navigation.navigate(ProfileScreens.RewardsActivity),
    openProgram: () => navigation.navigate(ProfileScreens.RewardsProgram),
    /** What the member has of the kind; nothing until the tracker is there. */
    points: kind === TypeItemBalance.REDEEM ? tracker?.accountBalance : tracker?.qualifyingTierPoints,
    select: (key: number | string) => setKind(ORDER.find((each) => KINDS[each].key === key) ?? kind),
    showTrackActivityButton: !isError || isProfileTrackerCacheData,
  };
}

/** The member's points of either kind, and the ways to use them. */
export function PointsBalanceRedeem() {
  const controller = usePointsBalanceController();
  const { boxTier, colorTier, kind, points } = controller;
  const { TextPrimary } = useTheme().colors.Text;
  const selector = useRef<SelectorControls>(null);
  const information = useRef<SheetModalControls>(null);

  return (
    <Section $hasBox={points !== undefined}>
      {points !== undefined && (
        <Balance>
          <Figures>
            <Opener onPress={() => selector.current?.open()}>
              <TextBase copyID={KINDS[kind].copyID} textType="body2" />
              <CustomIcon name="SystemControlsChevrondown16" />
            </Opener>
            <TextBase textType="largeTitle3" hasEqualFigures isMasked>
              {formatNumberWithComma(points)}
            </TextBase>
            <Opener onPress={() => information.current?.present()}>
              <TextBase copyID="ZQR_REVAMP_INFO_POINTS" textType="footnote" fontColor="TextLinks" />
            </Opener>
          </Figures>
          {boxTier && <GiftImage source={boxTier} aria-hidden />}
        </Balance>
      )}
      <CardList>
        <FlowRow
          icon={<CustomIcon name="SystemRedeemPoints24" color={TextPrimary} />}
          title="ZQR_HUB_USE_POINTS"
          detail="ZQR_HUB_USE_POINTS_HINT"
          onPress={controller.handleNavigate}
        />
        {controller.showTrackActivityButton && (
          <FlowRow
            icon={<CustomIcon name="SystemQualifyingPoints24" color={TextPrimary} />}
            title="ZQR_REWARDS_TRACK_ACTIVITY_TITLE"
            detail="ZQR_REWARDS_TRACK_ACTIVITY_SUBTITLE"
            onPress={controller.openActivity}
          />
        )}
        <FlowRow
          icon={<CustomIcon name="LoyaltyMedal24" color={TextPrimary} />}
          title="ZQR_ACCOUNT_REV_REWARDS_PROGRAM"
          detail="ZQR_HUB_PROGRAM_HINT"
          onPress={controller.openProgram}
        />
      </CardList>
      <CustomDropdownSelector
        ref={selector}
        data={[
          {
            key: 1,
            label: 'Title',
            section: true,
            component: (
              <>
                <TextBase
                  copyID="ZQR_REWARDS_POINTS_BALANCE"
                  textType="title4"
                  align="center"
                  role="heading"
                />
                <TextBase copyID="ZQR_REVAMP_CHOSE_TO_REVIEW" fontColor="TextSeconday" align="center" />
              </>
            ),
          },
          ...ORDER.map((each) => ({
            key: KINDS[each].key,
            label: KINDS[each].label,
            component: (
              <TextBase
                copyID={KINDS[each].copyID}
                textType={each === kind ? 'body2' : 'body1'}
                fontColor={each === kind ? 'TextPrimary' : 'TextSeconday'}
                align="center"
              />
            ),
          })),
        ]}
        onSelect={({ key }) => controller.select(key)}
      />
      <CustomBottomSheetModal ref={information} enableDynamicSizing>
        <SheetBody>
          <SheetHeading title="ZQR_REVAMP_INFO_POINTS" onClose={() => information.current?.dismiss()} />
          {KINDS[kind].information.map(({ content, icon, title }, index) => (
            <Item key={title}>
              {index > 0 && <Divider />}
              <FlowRow icon={<CustomIcon name={icon} color={colorTier} />} title={title} detail={content} />
            </Item>
          ))}
        </SheetBody>
      </CustomBottomSheetModal>
    </Section>
  );
}

const BOX = 96;

/** So far the gift stands out of its card. */
const LIFT = 40;

const Section = styled.View<{ $hasBox: boolean }>`
  gap: 8px;
  padding-top: ${({ $hasBox }) => ($hasBox ? LIFT - 16 : 0)}px;
`;

const Balance = styled(Card)`
  flex-direction: row;
  gap: 16px;
  padding-bottom: 4px;
`;

const Figures = styled.View`
  flex: 1;
  align-items: flex-start;
`;

const Opener = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

const GiftImage = styled(Image)`
  width: ${BOX}px;
  height: ${BOX}px;
  margin-top: -${LIFT + 16}px;
`;

const Item = styled.View``;
