import { useState } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { pointsLabel } from '@/core/money/money';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { ChoiceRow } from '@/design-system/components/flow/ChoiceRow';
import { Column, Texts } from '@/design-system/components/flow/cards';
import { DetailLine } from '@/design-system/components/flow/DetailLine';
import { CheckMarker } from '@/design-system/components/selection/CheckMarker';
import { TextBase } from '@/design-system/components/text/TextBase';
import { DISABLED_OPACITY } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { TicketRow } from './tickets';
import { POINTS, refundLabel, totalOf, unusedWays } from './tickets';

interface ItemProps extends Partial<TicketRow> {
  name: string;
  isChecked: boolean;
  isDisabled?: boolean;
  /** Chosen by the choice of somebody else, and not to be taken out of it. */
  isTied?: boolean;
  onPress: () => void;
}

/** A passenger to choose, and what their refund is made of. Without tickets it is a choice alone. */
export function PassengersTicketsToRefundItem(props: ItemProps) {
  const { infantName, isChecked, isDisabled = false, isRefunded, isTied, name, onPress, tickets } = props;
  const translate = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  const state: CopyId = isRefunded ? 'IROPS_REFUNDS_REFUNDED' : 'IROPS_REFUNDS_NOT_REFUNDABLE';
  const detail = isDisabled
    ? translate(state)
    : infantName && translate('IROPS_REFUNDS_WITH_INFANT', { name: infantName });
  if (!tickets || isDisabled)
    return (
      <ChoiceRow
        isMultiple
        isChosen={isChecked}
        isDisabled={isDisabled}
        isMasked={tickets !== undefined}
        title={asIs(name)}
        detail={detail ? asIs(detail) : undefined}
        onPress={onPress}
      />
    );
  return (
    <Column>
      <Line>
        <Box
          role="checkbox"
          aria-checked={isChecked}
          aria-label={name}
          disabled={isTied}
          onPress={onPress}
          $isTied={isTied}
        >
          <CheckMarker isChecked={isChecked} />
        </Box>
        <Opener aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
          <Words>
            <Name>
              <TextBase textType="body2" isMasked>
                {name}
              </TextBase>
              {!!detail && (
                <TextBase fontColor="TextSeconday" isMasked>
                  {detail}
                </TextBase>
              )}
            </Name>
            <Amount textType="body2" align="right" hasEqualFigures>
              {refundLabel(totalOf(tickets, 'total'), tickets[0]?.currency)}
            </Amount>
          </Words>
          <CustomIcon name={isOpen ? 'SystemControlsChevronup16' : 'SystemControlsChevrondown16'} />
        </Opener>
      </Line>
      {isOpen && <Details tickets={tickets} />}
    </Column>
  );
}

const LABELS = new Map<string, CopyId>([
  ['FARE', 'IROPS_REFUNDS_FARE'],
  ['TAXES', 'IROPS_REFUNDS_TAXES'],
  ['EXTRAS', 'IROPS_REFUNDS_EXTRAS'],
  [POINTS, 'IROPS_REFUNDS_PAID_WITH_POINTS'],
]);

function Details({ tickets }: Pick<TicketRow, 'tickets'>) {
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const routes = unusedWays(now, currentFlight).map(({ route }) => route);
  const details = tickets.flatMap((ticket) =>
    ticket.details.flatMap((row) => (row ? { ...row, currency: ticket.currency } : [])),
  );
  return (
    <Breakdown>
      {routes.length > 0 && <TextBase textType="footnote">{routes.join(', ')}</TextBase>}
      {[...LABELS].map(([label, copyID]) => {
        const rows = details.filter((row) => row.label === label);
        const total = rows.reduce((sum, { value }) => sum + value, 0);
        const amount = label === POINTS ? pointsLabel(total) : refundLabel(total, rows[0]?.currency);
        return rows.length > 0 && <DetailLine key={label} label={copyID} amount={asIs(amount)} />;
      })}
    </Breakdown>
  );
}

const Line = styled.View`
  flex-direction: row;
`;

/** As high as the row, and out to the card's edge. */
const Box = styled(Touchable)<{ $isTied?: boolean }>`
  opacity: ${({ $isTied }) => ($isTied ? DISABLED_OPACITY : 1)};
  justify-content: center;
  margin-left: -16px;
  padding: 0 12px 0 16px;
`;

const Opener = styled(Touchable)`
  flex: 1;
  flex-direction: row;
  align-items: center;
  gap: 8px;
  padding: 16px 0;
`;

// In large letters the amount goes below the name.
const Words = styled.View`
  flex: 1;
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: flex-end;
  row-gap: 2px;
  column-gap: 8px;
`;

const Name = styled(Texts)`
  min-width: 35%;
`;

const Amount = styled(TextBase)`
  max-width: 100%;
`;

const Breakdown = styled.View`
  gap: 8px;
  padding: 0 0 16px 32px;
`;
