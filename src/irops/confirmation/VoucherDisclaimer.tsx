import styled from 'styled-components/native';
import { images } from '@/core/cms/images/images';
import { Card, Texts } from '@/design-system/components/flow/cards';
import { Picture } from '@/design-system/components/images/Picture';
import { TextBase } from '@/design-system/components/text/TextBase';

/** In its own size the picture would leave no room for the words. */
const PICTURE = { width: 96, height: 64 };

/** Where to get something to eat while waiting for the new flight. */
export const VoucherDisclaimer = () => (
  <Line testID="mealVoucher">
    <Texts>
      <TextBase copyID="IROPS_CONFIRMATION_MEAL_VOUCHER" textType="body2" />
      <TextBase copyID="IROPS_CONFIRMATION_MEAL_VOUCHER_TWO" fontColor="TextSeconday" />
    </Texts>
    <Picture source={images.CONFIRMATION_MEAL_VOUCHER} resizeMode="contain" style={PICTURE} aria-hidden />
  </Line>
);

const Line = styled(Card)`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  overflow: hidden;
`;
