import { useEffect, useRef } from 'react';
import { FlatList } from 'react-native';
import styled from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { cardFrame } from '@/design-system/components/selection/chosen';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import { capitalize } from '@/reservation/model/vocabulary';
import type { PassengerEntry } from '../passengerEntries';

interface PassengerStatusListProps {
  paxInfoModal: readonly PassengerEntry[];
  /** The index of the passenger being edited. */
  selectedValue: number;
  onSelected: (passengerIndex: number) => void;
}

const WIDTH = 176;
const GAP = 8;

/** With the cards' places known beforehand, a scroll to one that is not drawn yet cannot fail. */
const getItemLayout = (_entries: unknown, index: number) => ({
  index,
  length: WIDTH,
  offset: HORIZONTAL_PADDING + index * (WIDTH + GAP),
});

/** A card for each passenger, which says whether anything is missing. */
export function PassengerStatusList({ onSelected, paxInfoModal, selectedValue }: PassengerStatusListProps) {
  const list = useRef<FlatList<PassengerEntry>>(null);
  const showSelected = (): void =>
    list.current?.scrollToIndex({ index: selectedValue - 1, viewOffset: HORIZONTAL_PADDING });
  useEffect(
    () => list.current?.scrollToIndex({ index: selectedValue - 1, viewOffset: HORIZONTAL_PADDING }),
    [selectedValue],
  );
  return (
    <FlatList
      ref={list}
      horizontal
      role="tablist"
      data={paxInfoModal}
      extraData={selectedValue}
      keyExtractor={({ passengerIndex }) => String(passengerIndex)}
      getItemLayout={getItemLayout}
      onLayout={showSelected}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={{ flexGrow: 0, flexShrink: 0 }}
      contentContainerStyle={{ gap: GAP, paddingHorizontal: HORIZONTAL_PADDING, paddingVertical: GAP }}
      renderItem={({ item }) => (
        <PassengerStatusCard
          item={item}
          isSelected={item.passengerIndex === selectedValue}
          onSelected={onSelected}
        />
      )}
    />
  );
}

const LARGEST = 1.2;

function PassengerStatusCard({
  isSelected,
  item,
  onSelected,
}: Pick<PassengerStatusListProps, 'onSelected'> & { item: PassengerEntry; isSelected: boolean }) {
  return (
    <Tile
      role="tab"
      aria-selected={isSelected}
      onPress={() => onSelected(item.passengerIndex)}
      $isSelected={isSelected}
    >
      <TextBase
        copyID={item.typeLabel}
        textType="caption1"
        fontColor="TextSeconday"
        maxFontScaling={LARGEST}
      />
      <TextBase textType="footnote" numberOfLines={1} maxFontScaling={LARGEST} isMasked>
        {capitalize(item.name)}
      </TextBase>
      <Status {...item} />
    </Tile>
  );
}

/** "Complete" or "Information missing", with its mark. */
export const Status = ({
  statusIconName,
  statusLabel,
}: Pick<PassengerEntry, 'statusIconName' | 'statusLabel'>) => (
  <Line>
    <CustomIcon name={statusIconName} />
    <Words copyID={statusLabel} textType="caption1" maxFontScaling={LARGEST} />
  </Line>
);

const Tile = styled(Touchable)<{ $isSelected: boolean }>`
  gap: 2px;
  width: ${WIDTH}px;
  padding: 8px 10px;
  border: 2px solid ${({ theme, $isSelected }) => cardFrame(theme, $isSelected)};
  ${cardGround}
`;

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
  margin-top: 2px;
`;

const Words = styled(TextBase)`
  flex-shrink: 1;
`;
