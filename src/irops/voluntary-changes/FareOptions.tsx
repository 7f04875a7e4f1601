import { useState } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { DetailLine } from '@/design-system/components/flow/DetailLine';
import DividerGeneral from '@/design-system/components/sections/DividerGeneral';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import type { FareBenefits } from '@/reservation/fares/fareFamilyBenefits';
import { FareBenefitsList } from './FareBenefitsList';
import { FareOptionsOriginalFare } from './FareOptionsOriginalFare';
import type { Charge } from './fareOffers';

interface FareOptionsProps {
  title: Copy;
  subtitle: Copy | '';
  buttonTitle: Copy | '';
  currency: string;
  fareId: string;
  /** What the traveller pays for the change with this fare. */
  total?: number;
  /** Nothing until they were asked for, or when that has failed. */
  brandedFaresBenefits?: FareBenefits;
  breakdownOfCharges: Charge[];
  /** The traveller flies in this fare already. */
  isFareOptionsOriginalFare: boolean;
  isLoadingBenefits: boolean;
  iconLeft: IconName;
  onPressItem: () => void;
  /** Told the id of the fare. */
  onPressSelect: (fareId: string) => void;
}

export function useFareOptionsController(onToggle: () => void = () => undefined) {
  const [isOpen, setIsOpen] = useState(false);
  return {
    isOpen,
    handleOpenFareOptions: (): void => {
      setIsOpen(!isOpen);
      onToggle();
    },
  };
}

/** One fare, closed until it is pressed: then with what it includes, what it costs and the button that takes it. */
export function FareOptions({
  brandedFaresBenefits,
  breakdownOfCharges,
  buttonTitle,
  currency,
  fareId,
  iconLeft,
  isFareOptionsOriginalFare,
  isLoadingBenefits,
  onPressItem,
  onPressSelect,
  subtitle,
  title,
  total,
}: FareOptionsProps) {
  const { handleOpenFareOptions, isOpen } = useFareOptionsController(onPressItem);
  const testID = `fare_${fareId}`;
  return (
    <FareOptionsOriginalFare isFareOptionsOriginalFare={isFareOptionsOriginalFare} testID={testID}>
      <Card>
        <Head aria-expanded={isOpen} onPress={handleOpenFareOptions} $isOpen={isOpen}>
          <CustomIcon name={iconLeft} />
          <Names>
            <TextBase copyID={title} textType="headline" />
            {subtitle !== '' && <TextBase copyID={subtitle} fontColor="TextSeconday" />}
            {total !== undefined && (
              <TextBase
                copyID={asIs(formatPriceCurrency(total, currency))}
                textType="body2"
                hasEqualFigures
              />
            )}
          </Names>
          <CustomIcon name={isOpen ? 'SystemControlsChevronup24' : 'SystemControlsChevrondown24'} />
        </Head>
        {isOpen && (
          <Body>
            <FareBenefitsList benefits={brandedFaresBenefits} isLoading={isLoadingBenefits} />
            {breakdownOfCharges.length > 0 && <DividerGeneral />}
            {breakdownOfCharges.map(({ amount, copyID }) => (
              <DetailLine key={copyID} label={copyID} amount={asIs(formatPriceCurrency(amount, currency))} />
            ))}
            {buttonTitle !== '' && (
              <AppButton
                copyID={buttonTitle}
                onPress={() => onPressSelect(fareId)}
                testID={`${testID}_select`}
              />
            )}
          </Body>
        )}
      </Card>
    </FareOptionsOriginalFare>
  );
}

const Card = styled.View`
  width: 100%;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Head = styled(Touchable)<{ $isOpen: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 16px 16px ${({ $isOpen }) => ($isOpen ? 6 : 16)}px;
`;

const Names = styled.View`
  flex: 1;
  gap: 2px;
`;

const Body = styled.View`
  gap: 16px;
  padding: 10px 16px 16px;
`;
