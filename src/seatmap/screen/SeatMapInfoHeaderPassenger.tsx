import { useContext, useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { chipFill } from '@/design-system/components/selection/chosen';
import { TextBase } from '@/design-system/components/text/TextBase';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { useSeatMap } from './SeatMapProvider';

/** How much of the chips before the chosen one stays in sight. */
const PEEK = 140;

/** Whoever has no name yet is called by a number ("Passenger 2"), which belongs to it. */
const firstNameOf = (name: string): string => (/\d$/.test(name) ? name : (name.split(' ')[0] ?? ''));

/** Who sits where, and whose seat a tap changes. */
export function SeatMapInfoHeaderPassenger() {
  const translateNow = useTranslate();
  const { openSeatMapInfoModal, passengerNameNumber, selectPassenger, travellers } = useSeatMap();
  const { isDarkTheme } = useContext(GlobalThemeContext);
  const chips = useRef<ScrollView>(null);
  const lefts = useRef(new Map<string, number>());
  // Brings the chip of the chosen passenger into sight: a footer can move on to somebody far down the row.
  useEffect(() => {
    chips.current?.scrollTo({ x: (lefts.current.get(passengerNameNumber) ?? 0) - PEEK });
  }, [passengerNameNumber]);
  const labelOf = (name: string): string =>
    travellers.filter((other) => firstNameOf(other.name) === firstNameOf(name)).length > 1
      ? name
      : firstNameOf(name);
  return (
    <Bar>
      <SeatMapInfoButton onPress={openSeatMapInfoModal} />
      <ScrollView ref={chips} horizontal showsHorizontalScrollIndicator={false}>
        <Chips role="radiogroup" aria-label={translateNow('TH_SEATMAP_SELECT_PASSENGER')}>
          {travellers.map(({ name, passengerNameNumber: own, seatCode }) => {
            const isSelected = own === passengerNameNumber;
            return (
              <ContainerItem
                key={own}
                // A large party opens with the one who chooses in sight.
                onLayout={({ nativeEvent: { layout } }) => {
                  lefts.current.set(own, layout.x);
                  if (isSelected) chips.current?.scrollTo({ x: layout.x - PEEK, animated: false });
                }}
                role="radio"
                aria-checked={isSelected}
                onPress={() => selectPassenger(own)}
                $isSelected={isSelected}
              >
                <TextBase
                  textType="footnote"
                  fontColor={isSelected ? 'TextInverse' : undefined}
                  reverseColor={isSelected && isDarkTheme}
                  maxFontScaling={1.5}
                  hasEqualFigures
                  isMasked
                  copyID={asIs(`${labelOf(name)} · ${seatCode || translateNow('TH_SEATMAP_NO_SEAT')}`)}
                />
              </ContainerItem>
            );
          })}
        </Chips>
      </ScrollView>
    </Bar>
  );
}

function SeatMapInfoButton({ onPress }: { onPress: () => void }) {
  const translateNow = useTranslate();
  return (
    <SeatInfoButton aria-label={translateNow('TH_SEATMAP_LEGEND')} onPress={onPress}>
      <CustomIcon name="SystemControlsInfo24" />
    </SeatInfoButton>
  );
}

const Bar = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
  padding: ${GAP_SIZE}px 0 ${GAP_SIZE}px ${3 * GAP_SIZE}px;
`;

const Chips = styled.View`
  flex-direction: row;
  gap: ${GAP_SIZE}px;
  padding: 4px ${2 * GAP_SIZE}px 4px 4px;
`;

const ContainerItem = styled(Touchable)<{ $isSelected: boolean }>`
  justify-content: center;
  padding: 0 16px;
  border-radius: 22px;
  background-color: ${({ theme, $isSelected }) => chipFill(theme, $isSelected)};
`;

const SeatInfoButton = styled(Touchable)`
  align-items: center;
  justify-content: center;
  width: 44px;
  height: 44px;
  border: 1px solid ${({ theme }) => theme.colors.Elements.DivideInPage};
  border-radius: 4px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
