/*
 * Shows a card with a title and, where the trip has a corporate type, a subtitle for bags or
 * seats. The controller hook takes the type from the current trip and the company from the shared
 * benefits hook, then picks the copy from a table by section. The storefront decides whether the
 * card is drawn at all.
 */
import styled from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { CopyId } from '@/core/copy/dictionary';
import { Card } from '@/design-system/components/flow/cards';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { CorporateType } from '@/reservation/model/vocabulary';
import { useBenefitsUnified } from './useBenefitsUnified';

/**
 * Section is derived from these keys, so a new section is added here. It needs all three entries,
 * because the controller reads them together.
 */
const SUBTITLES = {
  BAGGAGE: {
    employee: 'TH_MANAGE_BAGGAGE_EMPLOYEE',
    custom: 'TH_MANAGE_BAGGAGE_CORPORATE_CUSTOM',
    generic: 'TH_MANAGE_BAGGAGE_CORPORATE',
  },
  SEATS: {
    employee: 'TH_MANAGE_SEATS_EMPLOYEE',
    custom: 'TH_MANAGE_SEATS_CORPORATE_CUSTOM',
    generic: 'TH_MANAGE_SEATS_CORPORATE',
  },
} as const satisfies Record<string, Record<string, CopyId>>;

type Section = keyof typeof SUBTITLES;

interface CorporateBenefitBannerProps {
  nameIcon?: IconName;
  section?: Section;
  testID?: string;
}

/** Says that a company, or working for the airline, gives the trip its bags or seats. */
export function CorporateBenefitBanner({ nameIcon, section = 'SEATS', testID }: CorporateBenefitBannerProps) {
  const { showCorporateRedemption } = useStorefront();
  const { companyName, subtitle, title } = useCorporateBenefitBannerController(section);
  // This exit has to stay below the hooks, since React needs the same hooks called in every
  // render.
  if (!showCorporateRedemption) return null;
  return (
    <Banner testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <Heading>
        {nameIcon && <CustomIcon name={nameIcon} />}
        <Title copyID={title} textType="body2" numberOfLines={3} />
      </Heading>
      {subtitle && <TextBase copyID={subtitle} copyIDOptions={{ companyName }} fontColor="TextSeconday" />}
    </Banner>
  );
}

export function useCorporateBenefitBannerController(section: Section) {
  const { currentFlight } = useFlightDetail();
  // Called without a passenger, so it starts no request and gives the company only if that is
  // already known.
  const { dataBenefitsCorporate: company } = useBenefitsUnified();
  const type = currentFlight.getCorporateType();
  const isEmployee = type === CorporateType.EMPLOYEE;
  // An unknown company counts as not custom, which leads to the generic words until its record
  // arrives.
  const isCustom = company?.b2b2cCoBrandingC && !company.b2b2cGenericC;
  const { custom, employee, generic } = SUBTITLES[section];
  // An employee trip in BAGGAGE gets TH_EMPLOYEETRIP_TITLE with TH_MANAGE_BAGGAGE_EMPLOYEE,
  // whatever the company record says. Without a type the title is still TH_CORPORATE_TRIP, but
  // there is no subtitle.
  return {
    companyName: company?.customizedValueOneC ?? '',
    title: isEmployee ? ('TH_EMPLOYEETRIP_TITLE' as const) : ('TH_CORPORATE_TRIP' as const),
    subtitle: type && (isEmployee ? employee : isCustom ? custom : generic),
  };
}

const Banner = styled(Card)`
  gap: 4px;
`;

const Heading = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

/**
 * Takes the width left beside the icon, so that a long title wraps inside the card.
 */
const Title = styled(TextBase)`
  flex: 1;
`;
