import { useState } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card, Column, Divider, Texts } from '@/design-system/components/flow/cards';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { CMSPicture } from '@/reservation/flight-details/CMSPicture';
import type { BenefitRowData, Cell } from './benefitRows';
import { getCopyID, Icons, isAlike } from './benefitRows';
import { useUpsellController } from './useUpsellController';

const COLLAPSED_ROWS = 4;
const PICTURE = { width: 88, height: 64 };
/** So that "Classic" and "documentadas" stay whole in their columns. */
const LARGEST = 1.4;
const LARGEST_LABEL = 1.1;

const MEANINGS: Record<Cell['icon'], CopyId> = {
  [Icons.check]: 'BKN_UPSELL_INCLUDED',
  [Icons.extraCost]: 'BKN_UPSELL_EXTRA_COST',
  [Icons.notAvailable]: 'BKN_UPSELL_NOT_OFFERED',
};

interface FareColumn {
  name: string;
  /** There is no record of the fare's benefits, or none yet. */
  isError: boolean;
  isLoading: boolean;
  refetch: () => unknown;
}

function HeadCell({ fare, testID }: { fare: FareColumn; testID: string }) {
  return (
    <Place role="columnheader">
      <TextBase textType="caption2" align="center" maxFontScaling={LARGEST} idTest={testID}>
        {fare.name}
      </TextBase>
      {fare.isError && !fare.isLoading && (
        <AppButton appearance="text" isSmall copyID="TH_ERROR_REFRESH" onPress={() => fare.refetch()} />
      )}
    </Place>
  );
}

function BenefitCell({ cell, fare, name }: { cell: Cell; fare: FareColumn; name: BenefitRowData['name'] }) {
  const translate = useTranslate();
  const { description, discount, icon, title } = cell;
  if (fare.isError)
    return (
      <Place
        role="cell"
        aria-label={translate(fare.isLoading ? 'GENERAL_LOADER_LOADING' : 'TH_ERROR_UNABLE_TO_LOAD_INFO')}
      >
        <Waiting />
      </Place>
    );
  if (!title && !discount) {
    return (
      <Place role="cell" aria-label={translate(MEANINGS[icon])}>
        <CustomIcon name={icon} />
      </Place>
    );
  }
  return (
    <Place role="cell">
      <TextBase
        copyID={getCopyID(name, cell)}
        copyIDOptions={{ discount, quantity: title }}
        textType="caption2"
        align="center"
        maxFontScaling={LARGEST}
      />
      {!!description && (
        <TextBase
          copyID="BKN_REVIEW_AND_PAY_CHECKED_BAGS_WEIGHT"
          copyIDOptions={{ weight: description }}
          textType="caption1"
          fontColor="TextSeconday"
          maxFontScaling={LARGEST}
        />
      )}
    </Place>
  );
}

/** The chosen fare beside the next better one. */
export function Upsell() {
  const translate = useTranslate();
  const offer = useUpsellController();
  const isStacked = useIsStacked();
  const [showsAll, setShowsAll] = useState(false);
  if (!offer) return null;
  const { actual, isAdded, photo, rows, upsell } = offer;
  return (
    <Frame $isAdded={isAdded}>
      <Head>
        <Texts>
          <TextBase
            copyID={isAdded ? 'BKN_UPSELL_ADDED_TITLE' : 'BKN_UPSELL_TITLE'}
            copyIDOptions={{ fare: upsell.name }}
            textType="title4"
            role="heading"
          />
          <TextBase
            copyID="BKN_UPSELL_PRICE"
            copyIDOptions={{ price: offer.price }}
            fontColor="TextSeconday"
          />
        </Texts>
        {!isStacked && (
          <Picture>
            {photo ? (
              <CMSPicture uri={photo} {...PICTURE} />
            ) : (
              <Landscape airport={offer.destination} {...PICTURE} />
            )}
          </Picture>
        )}
      </Head>
      <Column role="table" aria-label={translate('BKN_UPSELL_VIEW_ALL_BENEFITS')}>
        {/* A button in it would be lost to an iPhone. */}
        <Line accessible={!actual.isError && !upsell.isError} role="row">
          <Label role="cell" />
          <HeadCell fare={actual} testID="bknReviewItinerary_lbl_tableHeaderActualFare" />
          <HeadCell fare={upsell} testID="bknReviewItinerary_lbl_tableHeaderUpsellFare" />
        </Line>
        {rows.slice(0, showsAll ? undefined : COLLAPSED_ROWS).map((row) => (
          <Ruled key={row.name} accessible role="row">
            <Label role="rowheader">
              <TextBase
                copyID={row.label}
                // What stays as it is steps back behind what the better fare gives.
                fontColor={isAlike(row) ? 'TextSeconday' : 'TextPrimary'}
                maxFontScaling={LARGEST_LABEL}
                idTest={`bknReviewItinerary_lbl_tableRowBenefit${row.name}`}
              />
            </Label>
            <BenefitCell cell={row.current} fare={actual} name={row.name} />
            <BenefitCell cell={row.upsell} fare={upsell} name={row.name} />
          </Ruled>
        ))}
        <Divider />
      </Column>
      {rows.length > COLLAPSED_ROWS && (
        <AppButton
          appearance="text"
          isSmall
          copyID={showsAll ? 'BKN_UPSELL_VIEW_FEWER_BENEFITS' : 'BKN_UPSELL_VIEW_ALL_BENEFITS'}
          iconRight={
            <CustomIcon
              name={showsAll ? 'SystemControlsChevronup24' : 'SystemControlsChevrondown24'}
              testID="bknReviewItinerary_icn_upsellChevrondown"
            />
          }
          idTest="bknReviewItinerary_lnkr_viewAllBenefits"
          onPress={() => setShowsAll(!showsAll)}
        />
      )}
      <AppButton
        appearance="outline"
        copyID={isAdded ? 'BKN_UPSELL_UNDO' : 'BKN_UPSELL_TAKE'}
        copyIDOptions={{ fare: isAdded ? actual.name : upsell.name }}
        isLoading={offer.isSaving}
        onPress={offer.toggle}
      />
    </Frame>
  );
}

const Frame = styled(Card)<{ $isAdded: boolean }>`
  gap: 12px;
  border: 1px solid ${({ theme, $isAdded }) => ($isAdded ? theme.colors.Lines.LineGreen : 'transparent')};
`;

const Head = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
`;

const Picture = styled.View`
  overflow: hidden;
  border-radius: ${CORNER_RADIUS}px;
`;

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: 32px;
`;

const Ruled = styled(Line)`
  min-height: 44px;
  padding: 4px 0;
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Label = styled.View`
  flex: 5.6;
`;

const Place = styled.View`
  flex: 3;
  align-items: center;
`;

const Waiting = styled.View`
  width: 50px;
  height: 20px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;
