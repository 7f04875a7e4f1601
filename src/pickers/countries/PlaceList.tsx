/*
 * Draws a search field above a scrolling list of places, or a message where the list is empty. It
 * does no filtering: the search text goes into the enclosing form, whose owner watches it and
 * passes back the places that match. Rows are keyed by isoCode where there is one, because
 * countries can share a calling code, as with +1, and equal keys would confuse the list. A press
 * on a row counts even while the keyboard is up.
 */
import { FlatList } from 'react-native';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { News } from '@/design-system/components/alerts/News';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Input } from '@/design-system/components/forms/Input';
import { asWideAs, useLetterSize } from '@/design-system/components/layout/beside';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { leastWidthOf } from '@/design-system/components/text/leastWidth';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { canDrawFlags } from './canDrawFlags';
import type { Place } from './places';

interface PlaceListProps {
  /** The field of the enclosing form that holds the search text. */
  searchName: string;
  /**
   * The places that already match the search text.
   */
  places: Place[];
  /**
   * Draws each value as "+52" at the end of its row, so the values must be calling codes.
   */
  showsCallingCode?: boolean;
  onPressItem: (item: Place) => void;
}

/**
 * Drawn in the first pass, so that the list does not open half empty; further rows follow as it
 * scrolls.
 */
const ROWS_ON_A_SCREEN = 16;

/** A search field over the rows of countries, calling codes or states. */
export function PlaceList({ searchName, places, showsCallingCode = false, onPressItem }: PlaceListProps) {
  // Set when exactly one place is left, as after "guatem". The keyboard's search key then chooses
  // it; with none or several it does nothing.
  const [only] = places.length === 1 ? places : [];
  const letterSize = useLetterSize()('body1');
  return (
    <>
      <ModalSearch>
        <Input
          name={searchName}
          copyID="GENERAL_PICKER_SEARCH"
          icon="search"
          iconPosition="left"
          autoCorrect={false}
          autoComplete="off"
          enterKeyHint="search"
          handleOnBlur={false}
          onSubmitEditing={() => only && onPressItem(only)}
        />
      </ModalSearch>
      <FlatList
        data={places}
        keyExtractor={({ isoCode, value }) => isoCode ?? value}
        initialNumToRender={ROWS_ON_A_SCREEN}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={PADDED}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={
          <News role="status">
            <Nothing copyID="GENERAL_PICKER_NO_MATCH" textType="body1" fontColor="TextSeconday" />
          </News>
        }
        renderItem={({ item }) => (
          <CountryRow onPress={() => onPressItem(item)}>
            {item.icon && <Flag {...item} />}
            <TextBase textType="body1" style={asWideAs(leastWidthOf(item.label) * letterSize)}>
              {item.label}
            </TextBase>
            {showsCallingCode && (
              <TextBase
                copyID={asIs(`+${item.value}`)}
                textType="body2"
                fontColor="TextSeconday"
                hasEqualFigures
              />
            )}
          </CountryRow>
        )}
      />
    </>
  );
}

/** Where there is no picture of the flag, the country's code stands for it. */
const Flag = ({ icon, isoCode }: Place) =>
  canDrawFlags() ? (
    <TextBase textType="title2" aria-hidden>
      {icon}
    </TextBase>
  ) : (
    <CountryCode textType="caption2" align="center" aria-hidden>
      {isoCode}
    </CountryCode>
  );

/**
 * Kept outside the component, so that the list gets the same object on each render.
 */
const PADDED = { paddingHorizontal: HORIZONTAL_PADDING, paddingBottom: 4 * GAP_SIZE };

/**
 * Stands outside the list and therefore stays in place while the rows scroll.
 */
const ModalSearch = styled.View`
  padding: ${2 * GAP_SIZE}px ${HORIZONTAL_PADDING}px ${GAP_SIZE}px;
`;

/**
 * Wraps, so that a long name in large letters pushes the calling code onto a second line instead
 * of squeezing it. Aligned to the end, the code stays at the right edge there too.
 */
const CountryRow = styled(Touchable)`
  flex-flow: row wrap;
  align-items: center;
  justify-content: flex-end;
  column-gap: ${1.5 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px 0px;
`;

/**
 * The least width lets the names begin at the same place although the letters of the codes differ
 * in width.
 */
const CountryCode = styled(TextBase)`
  min-width: 32px;
  padding: 3px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

/**
 * Drawn between rows, not after the last one.
 */
const Line = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Separator = () => <Line />;

/**
 * Has the vertical padding of a row, so the message stands where the first name would.
 */
const Nothing = styled(TextBase)`
  padding: ${2 * GAP_SIZE}px 0px;
`;
