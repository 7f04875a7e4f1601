import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import styled from 'styled-components/native';
import type { AirportRecord } from '@/core/cms/airports/record';
import type { Copy } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { isMexicanAirport } from './matchAirports';

export interface AirportSection {
  title: Copy;
  data: AirportRecord[];
}

interface AirportListProps {
  sections: readonly AirportSection[];
  onPress: (code: string) => void;
  /** In place of the usual line that nothing was found. */
  empty?: ReactElement;
}

const contentStyle = { paddingHorizontal: HORIZONTAL_PADDING, paddingBottom: VERTICAL_PADDING };

/** Airports under their headings; a section without any is not shown. */
export function AirportList({ sections, onPress, empty }: AirportListProps) {
  const rows = sections.flatMap(({ title, data }) =>
    data.map((airport, index) => ({ airport, title, isFirst: index === 0 })),
  );
  return (
    <FlatList
      data={rows}
      // By place: a letter then changes the words of the rows instead of making new ones.
      keyExtractor={(_row, index) => String(index)}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      // Few rows at a time, so that none of them holds up the next letter.
      initialNumToRender={10}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={16}
      windowSize={3}
      contentContainerStyle={contentStyle}
      ListEmptyComponent={
        empty ?? (
          <Heading
            copyID="CKI_FLIGHT_STATUS_NO_ATOS"
            textType="body1"
            fontColor="TextSeconday"
            role="alert"
          />
        )
      }
      renderItem={({ item: { airport, title, isFirst } }) => (
        <>
          {isFirst ? (
            <Heading copyID={title} textType="footnote" fontColor="TextSeconday" role="heading" />
          ) : (
            <Separator />
          )}
          <AirportRow airport={airport} onPress={onPress} />
        </>
      )}
    />
  );
}

function AirportRow({ airport, onPress }: { airport: AirportRecord; onPress: (code: string) => void }) {
  const { airportName, city, code, country = '' } = airport;
  return (
    <Row onPress={() => onPress(code)}>
      <Names>
        <TextBase textType="body2">
          {!country || isMexicanAirport(country) ? city : `${city}, ${country}`}
        </TextBase>
        <TextBase fontColor="TextSeconday" numberOfLines={1}>
          {airportName}
        </TextBase>
      </Names>
      <Code>
        <TextBase textType="footnote">{code}</TextBase>
      </Code>
    </Row>
  );
}

const Heading = styled(TextBase)`
  padding: 24px 0px 4px;
`;

// Wider than its line, so that the focus frame does not touch the words.
const Row = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  margin: 0px -8px;
  padding: 12px 8px;
`;

const Names = styled.View`
  flex: 1;
`;

const Code = styled.View`
  align-items: center;
  min-width: 56px;
  padding: 6px 8px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Separator = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;
