import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import type { issuerOf } from '@/member/card/DigitalCard';
import { openAddress } from '@/platform/links';

type Issuer = ReturnType<typeof issuerOf>;

const LINES = {
  Amex: {
    phone: process.env.EXPO_PUBLIC_CARD_ASSISTANCE_AMEX,
    copyID: 'ZQR_COBRAND_SUB_CALL_CC_AMEX',
  },
  Santander: {
    phone: process.env.EXPO_PUBLIC_CARD_ASSISTANCE_SANTANDER,
    copyID: 'ZQR_COBRAND_SUB_CALL_CC_SANTANDER',
  },
} as const satisfies Record<Issuer, unknown>;

/** The bank that answers for a card, and its number. */
export function CobrandAsistance({ issuer }: { issuer: Issuer }) {
  const translateNow = useTranslate();
  const { TextPrimary } = useTheme().theme.colors.Text;
  const { copyID, phone } = LINES[issuer];
  if (!phone) return null;
  // The editors' texts may hold a place for the number, which stands by itself here.
  const text = translateNow(copyID)
    .replace(/\{\{.*?\}\}/g, '')
    .trim();
  return (
    <CardList>
      <FlowRow
        icon={
          <IconContainer>
            <CustomIcon name="SystemControlsPhone" color={TextPrimary} />
          </IconContainer>
        }
        title={asIs(phone)}
        detail={asIs(text)}
        onPress={() => openAddress(`tel:${phone.replace(/\s/g, '')}`)}
      />
    </CardList>
  );
}

/** As wide as the icons of the rows above. */
const IconContainer = styled.View`
  align-items: center;
  width: 24px;
`;
