import { useState } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { CardList, Row, Texts } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { LegBags } from '../flights';

interface BaggageDetailProps {
  /** Empty while the new bags are not known: nothing is shown then. */
  bags: readonly LegBags[];
  /** Before the payment the list is closed, and this tells what is in it. */
  summary?: CopyId;
  isConfirmation?: boolean;
}

/** The free bags that come with the new cabin, leg by leg. */
export function BaggageDetail({ bags, isConfirmation = false, summary }: BaggageDetailProps) {
  const [showBaggage, setShowBaggage] = useState(false);
  if (bags.length === 0) return null;
  const rows = bags.map(({ legCode, options, route, text }) => (
    <FlowRow key={legCode} title={asIs(route)} detail={text} detailOptions={options} />
  ));
  if (isConfirmation) return <CardList heading="TH_BAGS_RNP_CART_TITLE">{rows}</CardList>;
  return (
    <CardList>
      <Touchable aria-expanded={showBaggage} onPress={() => setShowBaggage(!showBaggage)}>
        <Row>
          <Texts>
            <TextBase copyID="TH_BAGS_RNP_CART_TITLE" textType="body2" />
            {summary && <TextBase copyID={summary} fontColor="TextSeconday" />}
          </Texts>
          <CustomIcon name={showBaggage ? 'SystemControlsChevronup24' : 'SystemControlsChevrondown24'} />
        </Row>
      </Touchable>
      {showBaggage && rows}
    </CardList>
  );
}
